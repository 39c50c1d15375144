import { StashedFullSvg } from '@/artwork/drawings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { CorvaneChip } from '@/ui/corvane-chip';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { ProgressiveSnackbar, type SnackbarKindProps } from './progressive-snackbar';

export function StashedSnackbar({
  onMoveToStashPress,
  ...props
}: SnackbarKindProps & { onMoveToStashPress?: () => void }) {
  const { colorScheme } = useStyles();
  const color = commonColor[colorScheme].text.primary;
  return (
    <ProgressiveSnackbar
      {...props}
      disableVibrations
      title={COMMON_STRINGS.saved}
      titleComponent={
        <CorvaneText type="body-16-regular" style={{ color, textTransform: 'uppercase' }}>
          {COMMON_STRINGS.saved}
        </CorvaneText>
      }
      leftComponent={<StashedFullSvg fill={color} />}
      rightComponent={
        <CorvaneChip
          title={COMMON_STRINGS.snackbar.stashed.moveToStash}
          onPress={() => {
            props.onAnimationFinished?.();
            onMoveToStashPress?.();
          }}
        />
      }
    />
  );
}
