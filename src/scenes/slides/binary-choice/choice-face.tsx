import type { BinaryChoiceAnswer } from '@corvane/contract/slide';
import { useLiveMessage } from '@corvane/platform/use-live-message';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { SCREEN_DIMENSION_SIZE_TYPE } from '@/ui/buttons/page-paddings';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';

type Colors = readonly [string, string];

/** A small screen leaves the card little height. */
const DESCRIPTION_TYPE = SCREEN_DIMENSION_SIZE_TYPE === 'small' ? 'subtext-14-regular' : 'body-16-regular';

/** One side of the card. The last one drawn covers the others. */
export const ChoiceFace = ({ colors, children }: { colors: Colors; children: ReactNode }) => (
  <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.face}>
    {children}
  </LinearGradient>
);

type AnswerFaceProps = {
  answer: BinaryChoiceAnswer;
  colors: Colors;
  swipe: SharedValue<number>;
  /** The end of the swipe at which it shows: -1 is left, 1 is right. */
  side: -1 | 1;
};

/** What a swipe to this side would choose. */
export function AnswerFace({ answer, colors, swipe, side }: AnswerFaceProps) {
  const fadeStyle = useAnimatedStyle(() => ({
    opacity: interpolate(swipe.value * side, [0, 0.1], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, fadeStyle]}>
      <ChoiceFace colors={colors}>
        <CorvaneText type="heading-24-extra-bold" {...LIMITED_GROWTH} style={styles.title}>
          {answer.title.toLocaleUpperCase()}
        </CorvaneText>
        {answer.pre_description ? (
          <CorvaneText type={DESCRIPTION_TYPE} {...LIMITED_GROWTH} style={[styles.title, styles.description]}>
            {answer.pre_description}
          </CorvaneText>
        ) : null}
      </ChoiceFace>
    </Animated.View>
  );
}

type ChosenFaceProps = { answer?: BinaryChoiceAnswer; hasChosen: SharedValue<boolean> };

/** What became of the choice. */
export function ChosenFace({ answer, hasChosen }: ChosenFaceProps) {
  const live = useLiveMessage(answer && `${answer.title}. ${answer.post_description}`, 'status');
  const shownStyle = useAnimatedStyle(() => ({ opacity: hasChosen.value ? 1 : 0 }));
  return (
    <Animated.View style={[styles.face, styles.chosenFace, shownStyle]} {...live}>
      {answer && (
        <>
          <CorvaneText type="heading-24-extra-bold" {...LIMITED_GROWTH} style={styles.chosenText}>
            {answer.title.toLocaleUpperCase()}
          </CorvaneText>
          <CorvaneText type={DESCRIPTION_TYPE} {...LIMITED_GROWTH} style={[styles.chosenText, styles.description]}>
            {answer.post_description}
          </CorvaneText>
        </>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  face: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xl,
    borderRadius: borderRadius.medium,
    overflow: 'hidden',
  },
  title: { textAlign: 'center', color: commonColor.white },
  description: { marginTop: spacing.m },
  // A little larger, or the colours beneath would shine through at its corners.
  chosenFace: { margin: -1, alignItems: 'flex-start', backgroundColor: commonColor.white },
  chosenText: { color: commonColor.light.text.primary },
});
