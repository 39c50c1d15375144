import type { BinaryChoiceAnswer } from '@corvane/contract/slide';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { Easing } from 'react-native-reanimated';

import { BlinkBlinkSvg } from '@/artwork/drawings';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { Entrance } from '@/ui/entrance';

import { TutorialSwipeLeftAnimation } from '@/scenes/shared/tutorial-swipe-left-animation';
import { AnswerFace, ChoiceFace, ChosenFace } from './choice-face';
import type { useChoiceCard } from './use-choice-card';

type ChoiceCardProps = {
  card: ReturnType<typeof useChoiceCard>;
  answers: BinaryChoiceAnswer[];
  showTutorial: boolean;
};

const SIDES = [
  { side: -1, colors: ['#FFA96A', '#F76359'] },
  { side: 1, colors: ['#9E5CF1', '#766AFF'] },
] as const;

export function ChoiceCard({ card, answers, showTutorial }: ChoiceCardProps) {
  const { answerIndex, animationValueSv, hasChosenSv, gesture, cardStyle } = card;
  const hasChosen = answerIndex !== undefined;
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View style={[styles.card, cardStyle]}>
        <ChoiceFace colors={['#FFA96A', '#766AFF']}>
          <CorvaneText type="heading-32-extra-bold" {...LIMITED_GROWTH} style={styles.prompt}>
            {PAGES_STRINGS['bv.StoryPage'].slideBinaryChoiceScene.prompt}
          </CorvaneText>
        </ChoiceFace>
        {answers.length > 1 &&
          SIDES.map(({ side, colors }, index) => (
            <AnswerFace key={side} answer={answers[index]} swipe={animationValueSv} {...{ side, colors }} />
          ))}
        <ChosenFace answer={hasChosen ? answers[answerIndex] : undefined} hasChosen={hasChosenSv} />
        {showTutorial && (
          <TutorialSwipeLeftAnimation animationValueSv={animationValueSv} containerStyle={styles.hint} />
        )}
        {hasChosen && (
          <>
            <Entrance {...POP} style={[styles.sparkle, styles.upperSparkle]}>
              <BlinkBlinkSvg />
            </Entrance>
            <Entrance {...POP} style={[styles.sparkle, styles.lowerSparkle]}>
              <BlinkBlinkSvg />
            </Entrance>
          </>
        )}
        {!hasChosen && <AnswerButtons card={card} answers={answers} />}
      </Animated.View>
    </GestureDetector>
  );
}

/** Out of sight: the same choice for a keyboard or a screen reader. The card shows the answer that has the focus. */
const AnswerButtons = ({ card, answers }: Pick<ChoiceCardProps, 'card' | 'answers'>) => (
  <View style={styles.buttons}>
    {SIDES.map(({ side }, index) => (
      <PressableScale
        key={side}
        accessibilityLabel={answers[index]?.title}
        onFocus={() => card.lean(side / 2)}
        onBlur={() => card.lean(0)}
        onPress={() => card.choose(index)}
        style={styles.button}
      />
    ))}
  </View>
);

const POP = { from: { scale: 0 }, delay: 300, easing: Easing.bezier(0.98, 0.03, 0.83, 1.79) };
const SPARKLE_OVERHANG = -25;

const styles = StyleSheet.create({
  card: {
    flex: 1,
    width: SCREEN_DIMENSIONS_CONTROLLER.width - 2 * spacing.xxxl,
    borderWidth: 8,
    borderRadius: 24,
    borderColor: commonColor.white,
    backgroundColor: commonColor.white,
    shadowColor: commonColor.black,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.4,
    shadowRadius: 5,
    elevation: 6,
  },
  prompt: { textAlign: 'center', color: commonColor.white },
  hint: { position: 'absolute', bottom: 0, left: 25, pointerEvents: 'none' },
  sparkle: { position: 'absolute', pointerEvents: 'none' },
  upperSparkle: { top: 0, left: SPARKLE_OVERHANG },
  lowerSparkle: { bottom: 0, right: SPARKLE_OVERHANG },
  buttons: { position: 'absolute', bottom: 0, opacity: 0 },
  button: { width: 1, height: 1 },
});
