import { CheckSvg, ErrorSvg, WarningSvg } from '@/artwork/drawings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { useStyles } from '@/ui/use-styles';

import { BaselineToast, type ToastTouches } from './baseline-toast';
import { ToastLine } from './toast-line';

const ICON_SIZE = { width: 22, height: 22 };
const END_MARGIN = { marginRight: spacing.m };

export const SuccessToast = ({ successText, ...touches }: ToastTouches & { successText?: string }) => (
  <BaselineToast {...touches}>
    <ToastLine
      icon={<CheckSvg {...ICON_SIZE} fill={commonColor.light.success.primary} />}
      gap={spacing.xxs}
      text={successText}
    />
  </BaselineToast>
);

export const ErrorToast = ({
  errorText = COMMON_STRINGS.defaultErrorMsg,
  ...touches
}: ToastTouches & { errorText?: string }) => (
  <BaselineToast {...touches}>
    <ToastLine
      icon={<ErrorSvg {...ICON_SIZE} fill={commonColor.light.error.primary} />}
      gap={spacing.xxs}
      textStyle={END_MARGIN}
      text={errorText}
    />
  </BaselineToast>
);

export function WarningToast({ warningText, ...touches }: ToastTouches & { warningText?: string }) {
  const { colorScheme } = useStyles();
  return (
    <BaselineToast {...touches}>
      <ToastLine
        icon={<WarningSvg {...ICON_SIZE} fill={commonColor[colorScheme].warning.primary} />}
        gap={spacing.xxs}
        textStyle={END_MARGIN}
        text={warningText}
      />
    </BaselineToast>
  );
}
