/*
 * Draws one character as a pressable face for the match; the parent decides whether it is picked
 * or disabled, and the character's name serves as its accessibility label.
 */
import { PressableScale } from '@/ui/buttons/pressable-scale';

import { CharacterFace } from '../character-picker/character-face';
import type { QuizCharacter } from '../quiz-types';

type MatchCharacterPickerCardProps = {
  character: QuizCharacter;
  isPicked: boolean;
  disabled: boolean;
  onPress: () => void;
};

export const MatchCharacterPickerCard = ({ character, isPicked, disabled, onPress }: MatchCharacterPickerCardProps) => (
  <PressableScale accessibilityLabel={character.name} disabled={disabled} onPress={onPress}>
    <CharacterFace character={character} isPicked={isPicked} />
  </PressableScale>
);
