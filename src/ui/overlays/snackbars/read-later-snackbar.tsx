import { View } from 'react-native';

import { ReadLaterSvg } from '@/artwork/drawings';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { ProgressiveSnackbar, type SnackbarKindProps } from './progressive-snackbar';
import { SeeMoreChip } from './see-more-chip';

const { title, subtitleStart } = COMMON_STRINGS.snackbar.readLater;

export function ReadLaterSnackbar(props: SnackbarKindProps) {
  const { colorScheme } = useStyles();
  const { text } = commonColor[colorScheme];
  return (
    <ProgressiveSnackbar
      {...props}
      disableVibrations
      title={`${title}. ${subtitleStart}`}
      middleContentContainerStyle={{ paddingTop: spacing.s }}
      titleComponent={
        <View>
          <CorvaneText type="body-16-semi-bold" style={{ color: text.primary }}>
            {title}
          </CorvaneText>
          <CorvaneText style={{ color: text.secondary }}>{subtitleStart}</CorvaneText>
        </View>
      }
      leftComponent={<ReadLaterSvg width={48} height={48} active={false} fill={text.primary} />}
      rightComponent={<SeeMoreChip title={ACTIONS_STRINGS.viewAll} onPress={() => props.onAnimationFinished?.()} />}
    />
  );
}
