import type { UpcomingStoryVoteChoice } from '@corvane/contract/vote';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { VoteStampLottie } from '@/artwork/animations';
import { CharacterInfoSvg } from '@/artwork/drawings';
import { LottiePlayer } from '@/artwork/lottie-player';
import { screenWidth } from '@/foundation/constants';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { getSpaceKeyProps } from '@/ui/buttons/space-key';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';

import { PortraitWindow } from './portrait-window';

type BallotProps = {
  choices: UpcomingStoryVoteChoice[];
  selectedChoiceId?: number;
  /** Empty where nobody knows it. */
  voteEndDate: string;
  didCastBallot: boolean;
  onVote: (choiceId: number) => void;
  onCharacterInfoPress: () => void;
};

const TEXTS = PAGES_STRINGS['bv.VoteNextStoryPage'];

/** The paper with the names of the candidates, one of which can be stamped. */
export function Ballot({
  choices,
  selectedChoiceId,
  voteEndDate,
  didCastBallot,
  onVote,
  onCharacterInfoPress,
}: BallotProps) {
  const title = `${voteEndDate} ${TEXTS.ballot}`.trim();
  return (
    <View style={styles.place}>
      <View style={styles.paper}>
        <View style={styles.heading}>
          <CorvaneText type="subtext-14-allcaps" {...LIMITED_GROWTH} style={styles.title}>
            {title}
          </CorvaneText>
          <PressableScale accessibilityLabel={TEXTS.whoAreThey} hitSlop={10} onPress={onCharacterInfoPress}>
            <CharacterInfoSvg />
          </PressableScale>
        </View>
        <View role="radiogroup" aria-label={title} style={styles.entries}>
          {choices.map((choice) => (
            <Entry
              key={choice.id}
              choice={choice}
              isSelected={choice.id === selectedChoiceId}
              onPress={() => onVote(choice.id)}
            />
          ))}
        </View>
      </View>
      {selectedChoiceId !== undefined && !didCastBallot && (
        <Animated.View entering={FadeIn.delay(1800)} exiting={FadeOut} style={styles.hint}>
          <CorvaneText type="subtext-14-semi-bold" {...LIMITED_GROWTH} style={styles.hintText}>
            {TEXTS.dragHint}
          </CorvaneText>
        </Animated.View>
      )}
    </View>
  );
}

type EntryProps = { choice: UpcomingStoryVoteChoice; isSelected: boolean; onPress: () => void };

function Entry({ choice: { upcoming_story }, isSelected, onPress }: EntryProps) {
  const { main_character: character, time_period } = upcoming_story;
  if (!character) return null;
  return (
    <PressableScale role="radio" aria-checked={isSelected} onPress={onPress} {...getSpaceKeyProps(onPress)}>
      <View style={styles.entry}>
        <PortraitWindow imageUrl={character.image_url} />
        <View style={styles.texts}>
          <CorvaneText type="heading-16-semi-bold" {...LIMITED_GROWTH} style={styles.name}>
            {character.name}
          </CorvaneText>
          <CorvaneText type="subtext-12-semi-bold" {...LIMITED_GROWTH} style={styles.period}>
            {time_period}
          </CorvaneText>
        </View>
        <CorvaneText type="subtext-14-allcaps" {...LIMITED_GROWTH} aria-hidden style={styles.vote}>
          {COMMON_STRINGS.vote}
        </CorvaneText>
        {isSelected && <LottiePlayer autoPlay source={VoteStampLottie} speed={1.5} style={styles.stamp} />}
      </View>
    </PressableScale>
  );
}

const { brand, surfaces, text } = commonColor.light;

const styles = StyleSheet.create({
  place: { width: screenWidth - 2 * spacing.m, alignSelf: 'center' },
  paper: {
    gap: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: 12,
    backgroundColor: surfaces.top,
  },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: text.primary },
  entries: { gap: spacing.xxs },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    padding: spacing.xxs,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: surfaces.underground,
  },
  texts: { flex: 1 },
  name: { color: text.primary },
  period: { color: text.secondary },
  vote: { paddingRight: spacing.xs, color: brand.primary },
  stamp: { position: 'absolute', top: -64, right: -24, width: 80, height: 120, pointerEvents: 'none' },
  hint: { position: 'absolute', top: '100%', left: 0, right: 0, paddingTop: spacing.xxs, pointerEvents: 'none' },
  hintText: { textAlign: 'center', color: commonColor.white },
});
