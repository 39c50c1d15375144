import type { UpcomingStoryVoteChoice } from '@corvane/contract/vote';
import { StyleSheet, View } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { PressableScale } from '@/ui/buttons/pressable-scale';

import { StageFade } from './stage-fade';
import { getLeftOfThird, THIRD } from './thirds';
import { VoteAnimatedCharacter } from './vote-animated-character';

type CharactersRowProps = {
  choices: UpcomingStoryVoteChoice[];
  /** Who stands in the light. */
  selectedChoiceId?: number;
  onVote: (choiceId: number) => void;
};

/** The candidates side by side. A tap on one does what a tap on the name does. */
export function CharactersRow({ choices, selectedChoiceId, onVote }: CharactersRowProps) {
  const candidates = choices.flatMap(({ id, upcoming_story: { main_character: character } }, index) =>
    character ? { id, index, character } : [],
  );
  return (
    <View style={styles.place}>
      <View style={styles.row}>
        {candidates.map(({ id, ...candidate }) => (
          <VoteAnimatedCharacter key={id} choiceId={id} selectedChoiceId={selectedChoiceId} {...candidate} />
        ))}
        {/* Keyboard and screen reader have the names on the ballot. */}
        <View aria-hidden style={styles.columns}>
          {candidates.map(({ id, index }) => (
            <PressableScale
              key={id}
              testID={`vote-column-${id}`}
              accessible={false}
              tabIndex={-1}
              onPress={() => onVote(id)}
              containerStyle={[styles.column, { left: getLeftOfThird(index) }]}
              style={styles.touchArea}
            />
          ))}
        </View>
      </View>
      <StageFade />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: screenWidth, alignSelf: 'center' },
  row: { width: screenWidth, height: screenWidth, overflow: 'hidden' },
  columns: { ...StyleSheet.absoluteFill },
  column: { position: 'absolute', top: 0, bottom: 0, width: THIRD },
  touchArea: { flex: 1 },
});
