import { CopySvg, UrlSvg } from '@/artwork/drawings';
import type { ToastRequest } from '@/foundation/overlay-requests';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { BaselineToast, type ToastTouches } from './baseline-toast';
import { ToastLine } from './toast-line';

const { text, url, clipboard } = COMMON_STRINGS.snackbar.copiedToClipboard;

export function CopiedToClipboardToast({ type, ...touches }: ToastTouches & { type?: ToastRequest['textType'] }) {
  const isUrl = type === 'url';
  const icon = isUrl ? (
    <UrlSvg width={20} height={20} fill="#4493EF" />
  ) : (
    <CopySvg width={18} height={18} fill={commonColor.light.success.primary} />
  );
  return (
    <BaselineToast {...touches}>
      <ToastLine icon={icon} indent={spacing.xs} gap={spacing.xs} text={isUrl ? url : text} boldText={clipboard} />
    </BaselineToast>
  );
}
