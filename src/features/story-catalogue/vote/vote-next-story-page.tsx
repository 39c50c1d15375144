import type { UpcomingStoryVoteChoice, UpcomingStoryVote } from '@corvane/contract/vote';
import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { describeDay, readLocalDay } from '@/foundation/texts/date-functions';
import { commonColor } from '@/theme/common-color';
import { useRiveFile } from '@/ui/rive/use-rive-file';
import { ScreenTemplate } from '@/ui/screen-template';
import { StatusIdentityTemplate } from '@/ui/templates/status-identity-template';
import { useBackHandler } from '@/ui/use-back-handler';
import { useClosePage } from '@/ui/use-close-page';
import { useFailureToast } from '@/ui/use-failure-toast';
import { useStatusBarStyle } from '@/ui/use-status-bar-style';

import { Ballot } from './ballot';
import { BALLOT_BOX_SIZE, BallotBox } from './ballot-box';
import { canCast } from './ballot-rules';
import { CharacterInfoBottomSheet } from './character-info-bottom-sheet';
import { CharactersRow } from './characters-row';
import { useFetchUpcomingVote } from './use-fetch-upcoming-vote';
import { useVoting } from './use-voting';
import { CURTAINS_URL, VoteCurtains } from './vote-curtains';
import { VoteNextStoryHeader } from './vote-next-story-header';
import { VotedCharactersLeaderboard } from './voted-characters-leaderboard';

type VoteNextStoryPageProps = { voteId: number };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.VoteNextStoryPage': VoteNextStoryPageProps;
  }
}

const NO_CHOICES: UpcomingStoryVoteChoice[] = [];

/** The vote on the next story, as a small ceremony: stamp a name, drop the ballot, and see how the vote stands. */
export function VoteNextStoryPage({ voteId }: VoteNextStoryPageProps) {
  const { upcomingVoteData, requestStatus } = useFetchUpcomingVote({ voteId });
  const { label = '', end_date, choices = NO_CHOICES } = upcomingVoteData?.upcoming_story_vote ?? {};
  const endDay = readLocalDay(end_date);
  const voteEndDate = endDay ? describeDay(endDay) : '';

  const { ballot, motion, stamp, clear, cast, areCurtainsShown, removeCurtains } = useVoting(choices);
  const [haveCurtainsClosed, setHaveCurtainsClosed] = useState(false);
  const firstScene = getFirstScene(upcomingVoteData);
  const scene = haveCurtainsClosed ? 'standings' : firstScene;
  const { file: curtains } = useRiveFile(firstScene === 'ballot' ? CURTAINS_URL : undefined);

  const sheet = useRef<BottomSheet>(null);
  const [highlightedCharacterId, setHighlightedCharacterId] = useState<number>();
  const isSheetOpen = highlightedCharacterId !== undefined;
  const onCharacterInfoBottomSheetClose = () => setHighlightedCharacterId(undefined);

  const { closePage } = useClosePage();
  useStatusBarStyle('light');
  useFailureToast(requestStatus === 'failure');
  useBackHandler(onHeaderButtonPress);

  function onHeaderButtonPress() {
    if (!isSheetOpen) return closePage();
    sheet.current?.close();
    onCharacterInfoBottomSheetClose();
  }

  const onVote = (choiceId: number) => (isSheetOpen ? setHighlightedCharacterId(choiceId) : stamp(choiceId));

  function onCharacterInfoPress() {
    const choiceId = ballot.choiceId ?? choices.at(0)?.id;
    if (ballot.stage !== 'open' || choiceId === undefined) return;
    sheet.current?.expand();
    setHighlightedCharacterId(choiceId);
    clear();
  }

  return (
    <ScreenTemplate testID="bv.VoteNextStoryPage" containerStyle={styles.page}>
      <StatusIdentityTemplate requestStatus={requestStatus} loadingComponent={null}>
        <VoteNextStoryHeader
          onClose={onHeaderButtonPress}
          didDecideLeaderboard={scene === 'standings'}
          title={label}
          isCharacterInfoSheetOpen={isSheetOpen}
        />
        {scene === 'ballot' && (
          <>
            <Animated.View style={motion.charactersStyle}>
              <CharactersRow
                choices={choices}
                selectedChoiceId={ballot.choiceId ?? highlightedCharacterId}
                onVote={onVote}
              />
            </Animated.View>
            <GestureDetector gesture={motion.gesture}>
              <Animated.View style={motion.ballotStyle}>
                <Ballot
                  choices={choices}
                  selectedChoiceId={ballot.choiceId}
                  voteEndDate={voteEndDate}
                  didCastBallot={ballot.stage !== 'open'}
                  onVote={onVote}
                  onCharacterInfoPress={onCharacterInfoPress}
                />
              </Animated.View>
            </GestureDetector>
            <View style={styles.boxPlace}>
              <Animated.View style={[styles.box, motion.boxStyle]}>
                <BallotBox
                  hasSelection={ballot.choiceId !== undefined}
                  canCast={canCast(ballot)}
                  onVoteBoxPress={cast}
                />
              </Animated.View>
            </View>
          </>
        )}
        {scene === 'standings' && upcomingVoteData && (
          <VotedCharactersLeaderboard
            upcomingVoteData={upcomingVoteData}
            selectedChoiceId={
              ballot.stage === 'counted' ? ballot.choiceId : upcomingVoteData.my_vote?.upcoming_story_vote_choice_id
            }
            voteEndDate={voteEndDate}
          />
        )}
        {areCurtainsShown && (
          <VoteCurtains
            file={curtains}
            areClosed={haveCurtainsClosed}
            onClosed={() => setHaveCurtainsClosed(true)}
            onOpened={removeCurtains}
          />
        )}
        <CharacterInfoBottomSheet
          bottomSheetRef={sheet}
          onClose={onCharacterInfoBottomSheetClose}
          highlightedCharacterId={highlightedCharacterId}
          choices={choices}
          setHighlightedCharacterId={setHighlightedCharacterId}
        />
      </StatusIdentityTemplate>
    </ScreenTemplate>
  );
}

/** A vote of which only the choice can't be read is a vote all the same: it leaves the stage empty. */
function getFirstScene(record?: UpcomingStoryVote) {
  if (!record) return undefined;
  if (!record.my_vote) return 'ballot';
  return record.my_vote.upcoming_story_vote_choice_id === undefined ? undefined : 'standings';
}

// The box stands half below the page, and a browser would scroll to what takes the focus there.
const CLIPPED: object = { overflow: Platform.OS === 'web' ? 'clip' : 'hidden' };

const styles = StyleSheet.create({
  page: { backgroundColor: commonColor.corvanePurple, ...CLIPPED },
  boxPlace: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', pointerEvents: 'box-none' },
  box: { width: BALLOT_BOX_SIZE, height: BALLOT_BOX_SIZE, pointerEvents: 'box-none' },
});
