import type { CharacterPickerQuiz } from '@corvane/contract/quiz';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { PressableScale } from '@/ui/buttons/pressable-scale';

import { CharacterFace, characterCardStyles } from '../character-picker/character-face';
import type { QuizCharacter } from '../quiz-types';
import { CharacterVerdict } from './character-verdict';

const TURN_DURATION = 500;
const PERSPECTIVE = 1000;

type QuizCharacterPickerCardProps = {
  quiz: CharacterPickerQuiz;
  character: QuizCharacter;
  isPicked: boolean;
  disabled: boolean;
  onPress: () => void;
};

export function QuizCharacterPickerCard({
  quiz,
  character,
  isPicked,
  disabled,
  onPress,
}: QuizCharacterPickerCardProps) {
  const flip = useSharedValue(0);
  useEffect(() => {
    if (isPicked) flip.set(withTiming(1, { duration: TURN_DURATION }));
  }, [isPicked, flip]);

  const frontStyle = useAnimatedStyle(() => ({
    transform: [{ perspective: PERSPECTIVE }, { rotateY: `${flip.value * 180}deg` }],
  }));
  const backStyle = useAnimatedStyle(() => ({
    transform: [{ perspective: PERSPECTIVE }, { rotateY: `${180 + flip.value * 180}deg` }],
  }));

  return (
    <View style={characterCardStyles.size}>
      <Animated.View style={[styles.side, frontStyle]} aria-hidden={isPicked}>
        <PressableScale accessibilityLabel={character.name} disabled={disabled} onPress={onPress}>
          <CharacterFace character={character} />
        </PressableScale>
      </Animated.View>
      {isPicked && (
        <Animated.View style={[styles.side, styles.back, backStyle]}>
          <CharacterVerdict quiz={quiz} isCorrect={character.id === quiz.data.correct_answer} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  side: { backfaceVisibility: 'hidden' },
  back: { position: 'absolute' },
});
