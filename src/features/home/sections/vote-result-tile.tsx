import type { VoteItem } from '@corvane/contract/vote';
import { StyleSheet } from 'react-native';

import { BellOutlinedSvg } from '@/artwork/drawings';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { screenWidth } from '@/foundation/constants';
import { navigateToVoteNextStoryWinnerPage } from '@/navigation/navigation';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { promiseNotice } from '@/ui/promise-notice';

import { VoteCard } from './vote-card';

type VoteResultTileProps = { item: { title?: string; subtitle?: string; objects: VoteItem[] } };

const BADGE = require('../../../../assets/assets/vote-winner-medal.webp');

/** Tells who won the vote on the next story. */
export function VoteResultTile({ item: { title, subtitle, objects } }: VoteResultTileProps) {
  const vote = objects.at(0);

  function openWinner() {
    AppVibrations.triggerMediumVibration();
    if (vote) void navigateToVoteNextStoryWinnerPage({ props: { voteId: vote.id } });
  }

  return (
    <VoteCard
      colors={['#FFE678', '#FEBC37']}
      picture={vote?.winner_character?.no_background_image_url}
      pictureWidth={0.3 * screenWidth}
      isCutOut
      badge={BADGE}
      onPress={openWinner}
      action={<NotifyMeButton />}
    >
      <CorvaneText type="heading-24-extra-bold" style={styles.text}>
        {title}
      </CorvaneText>
      <CorvaneText type="heading-16-semi-bold" style={styles.text}>
        {subtitle?.trim()}
      </CorvaneText>
    </VoteCard>
  );
}

const NotifyMeButton = () => (
  <PressableScale onPress={promiseNotice} style={styles.button}>
    <BellOutlinedSvg width={14} height={14} fill={commonColor.white} />
    <CorvaneText type="heading-16-regular" style={styles.buttonText}>
      {COMMON_STRINGS.notifyMe}
    </CorvaneText>
  </PressableScale>
);

const darkColor = commonColor.light.text.primary;

const styles = StyleSheet.create({
  text: { color: darkColor },
  button: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: 12,
    backgroundColor: darkColor,
  },
  buttonText: { color: commonColor.white },
});
