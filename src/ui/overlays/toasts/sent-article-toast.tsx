import { CheckSvg } from '@/artwork/drawings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { BaselineToast, type ToastTouches } from './baseline-toast';
import { ToastLine } from './toast-line';

const { text, boldText } = COMMON_STRINGS.snackbar.articleSent;

export const SentArticleToast = (touches: ToastTouches) => (
  <BaselineToast {...touches}>
    <ToastLine
      icon={<CheckSvg width={18} height={18} fill={commonColor.light.success.primary} />}
      indent={spacing.s}
      gap={spacing.xs}
      text={`${text} `}
      boldText={boldText}
    />
  </BaselineToast>
);
