/*
 * Draws one character as a pressable face; whether it is picked or disabled, and what a press
 * does, is up to the parent, and its accessibility label is the character's name.
 */
import { PressableScale } from '@/ui/buttons/pressable-scale';

import { CharacterFace } from '../character-picker/character-face';
import type { QuizCharacter } from '../quiz-types';

type QuizCharacterPickerCardProps = {
  character: QuizCharacter;
  isPicked: boolean;
  disabled: boolean;
  onPress: () => void;
};

export const QuizCharacterPickerCard = ({ character, isPicked, disabled, onPress }: QuizCharacterPickerCardProps) => (
  <PressableScale accessibilityLabel={character.name} disabled={disabled} onPress={onPress}>
    <CharacterFace character={character} isPicked={isPicked} />
  </PressableScale>
);
