import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CheckSvg } from '@/artwork/drawings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { getSpaceKeyProps } from '../buttons/space-key';
import { type ChipColors, type ChipState, CorvaneChip } from '../corvane-chip';
import { useStyles } from '../use-styles';
import { TOPIC_CARD_HEIGHT } from './content/topics';

export const CHIP_META_TOPIC_OPTION_SIZE = 24;

type ChipTopicProps = {
  topic: string;
  title?: string;
  state?: ChipState;
  isCategory?: boolean;
  activeColors: ChipColors;
  inactiveColors: ChipColors;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
};

export function ChipTopic({
  topic,
  title = topic,
  state = 'inactive',
  isCategory = false,
  containerStyle,
  onPress,
  ...colors
}: ChipTopicProps) {
  const isActive = state === 'active';
  return (
    <View style={containerStyle}>
      <CorvaneChip
        role="checkbox"
        aria-checked={isActive}
        title={title}
        titleTextSize={isCategory ? 'body-16-semi-bold' : 'subtext-14-regular'}
        leftComponent={isCategory && <Mark isFilled={isActive} />}
        state={state}
        onPress={onPress}
        {...getSpaceKeyProps(onPress)}
        containerStyle={isCategory ? styles.category : styles.topic}
        {...colors}
      />
    </View>
  );
}

function Mark({ isFilled }: { isFilled: boolean }) {
  const { styles: marks } = useStyles(createMarkStyles);
  return (
    <View style={[styles.mark, isFilled ? marks.disc : marks.ring]}>
      {isFilled && (
        <CheckSvg
          width={0.6 * CHIP_META_TOPIC_OPTION_SIZE}
          height={0.6 * CHIP_META_TOPIC_OPTION_SIZE}
          fill={marks.check.color}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  category: { height: TOPIC_CARD_HEIGHT, paddingHorizontal: spacing.m },
  topic: { borderWidth: 1.5, justifyContent: 'center' },
  mark: {
    width: CHIP_META_TOPIC_OPTION_SIZE,
    height: CHIP_META_TOPIC_OPTION_SIZE,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: CHIP_META_TOPIC_OPTION_SIZE / 2,
  },
});

const createMarkStyles = (colorScheme: ColorScheme) => {
  const { text, success } = commonColor[colorScheme];
  return StyleSheet.create({
    ring: { borderWidth: 2, borderColor: text.primary },
    disc: { backgroundColor: text.inverted },
    check: { color: success.primary },
  });
};
