import type { VoteItem } from '@corvane/contract/vote';
import { StyleSheet, View } from 'react-native';

import { CaretRightThickSvg } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/constants';
import { StoryVoteStatus } from '@/foundation/enumerations';
import { navigateToVoteNextStoryPage, navigateToVoteNextStoryWinnerPage } from '@/navigation/navigation';
import { isDevAccount } from '@/store/session/is-dev-account';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';

import { VoteCard } from './vote-card';

type VotePromptTileProps = { item: { description?: string; objects: VoteItem[] } };

const BADGE = require('../../../../assets/assets/lets-vote-badge.webp');

/** Invites to vote on the next story. */
export function VotePromptTile({ item: { description, objects } }: VotePromptTileProps) {
  const vote = objects.at(0);
  return (
    <VoteCard
      colors={['#7060EF', '#241C5C']}
      picture={vote?.image_url}
      pictureWidth={0.4 * screenWidth}
      badge={BADGE}
      onPress={() => vote && openVote(vote)}
    >
      <CorvaneText type="subtext-14-regular" style={styles.text}>
        {description}
      </CorvaneText>
      <View style={styles.action}>
        <CaretRightThickSvg width={16} height={16} fill={commonColor.light.text.inverted} />
        <CorvaneText type="subtext-14-semi-bold" style={[styles.text, styles.actionText]}>
          {ACTIONS_STRINGS.voteYourFavorite}
        </CorvaneText>
      </View>
    </VoteCard>
  );
}

function openVote({ id: voteId, status }: VoteItem) {
  const canVote = status === StoryVoteStatus.Voting || (status === StoryVoteStatus.Draft && isDevAccount());
  if (canVote) void navigateToVoteNextStoryPage({ props: { voteId } });
  if (status === StoryVoteStatus.VoteResults) void navigateToVoteNextStoryWinnerPage({ props: { voteId } });
}

const styles = StyleSheet.create({
  text: { color: commonColor.light.text.inverted },
  action: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  actionText: { flexShrink: 1 },
});
