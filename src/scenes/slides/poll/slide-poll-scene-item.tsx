import type { PollAnswer } from '@corvane/contract/slide';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

type SlidePollSceneItemProps = {
  item: PollAnswer;
  index: number;
  selectedIndex?: number;
  /** How much of the result shows, from 0 to 1. */
  animationSv: SharedValue<number>;
  onPress: () => void;
};

const OWN_COLORS = ['#F1805C', '#F1805C'] as const;
const OTHER_COLORS = ['#12B6CC', '#1292DB'] as const;

/** An answer that turns into the bar of its votes. */
export function SlidePollSceneItem({ item, index, selectedIndex, animationSv, onPress }: SlidePollSceneItemProps) {
  const { styles } = useStyles(createStyleSheet);
  const { title, vote_percentage: votes } = item;
  const votesText = PAGES_STRINGS['bv.StoryPage'].slidePollScene.votes(votes);
  const isAnswered = selectedIndex !== undefined;
  const isSelected = index === selectedIndex;

  const barStyle = useAnimatedStyle(() => ({ width: `${votes * animationSv.value}%` }));
  const titleStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -12 * animationSv.value }] }));
  const votesStyle = useAnimatedStyle(() => ({
    opacity: animationSv.value,
    transform: [{ translateY: interpolate(animationSv.value, [0, 1], [-16, 4]) }],
  }));

  return (
    <PressableScale
      disabled={isAnswered}
      onPress={onPress}
      accessibilityLabel={isAnswered ? `${title}, ${votesText}` : title}
      aria-selected={isSelected}
      containerStyle={styles.card}
      style={[styles.body, isAnswered && styles.answeredBody]}
    >
      <Animated.View style={[styles.bar, barStyle]}>
        <LinearGradient
          colors={isSelected ? OWN_COLORS : OTHER_COLORS}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Animated.View style={titleStyle}>
        <CorvaneText type="heading-16-semi-bold" style={[styles.title, isAnswered && styles.answeredText]}>
          {title}
        </CorvaneText>
      </Animated.View>
      <Animated.View style={[styles.votes, votesStyle]}>
        <CorvaneText type="body-16-regular" style={styles.answeredText}>
          {votesText}
        </CorvaneText>
      </Animated.View>
    </PressableScale>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    card: {
      marginBottom: spacing.m,
      borderRadius: borderRadius.large,
      shadowColor: commonColor.black,
      shadowOffset: { width: 0, height: 2 },
      shadowOpacity: 0.2,
      shadowRadius: 2,
      elevation: 2,
    },
    body: {
      minHeight: 60,
      justifyContent: 'center',
      padding: spacing.xl,
      borderWidth: 4,
      borderColor: commonColor.white,
      borderRadius: borderRadius.large,
      backgroundColor: surfaces.top,
      overflow: 'hidden',
    },
    answeredBody: { backgroundColor: text.primary },
    bar: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: 0,
      borderTopRightRadius: borderRadius.large,
      borderBottomRightRadius: borderRadius.large,
      overflow: 'hidden',
    },
    title: { color: text.primary },
    answeredText: { color: text.inverted },
    votes: { position: 'absolute', left: spacing.xl, bottom: spacing.s },
  });
};
