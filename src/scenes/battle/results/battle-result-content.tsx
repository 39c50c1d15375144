import { StyleSheet, View } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { IS_SMALL_DEVICE } from '@/ui/is-small-device';

import { FocusedHeading } from '@/ui/focused-heading';
import type { getBossBattleMilestoneMessage } from '../topics/battle-result-texts';
import { formatTopicName } from '../topics/battle-topics';

const { youWon, youLost } = PAGES_STRINGS['bv.StoryPage'].bossBattle;
const YOU_WON: number = require('../../../../assets/assets/boss-battle/you-won.webp');
const YOU_LOST: number = require('../../../../assets/assets/boss-battle/you-lost.webp');

type BattleResultContentProps = {
  isFromBattleScene: boolean;
  isBossBattleWon: boolean;
  battleResultTitle: string;
  milestoneMessage?: ReturnType<typeof getBossBattleMilestoneMessage>;
};

/** Says how the battle ended: in a story with a picture. */
export function BattleResultContent({
  isFromBattleScene,
  isBossBattleWon,
  battleResultTitle,
  milestoneMessage,
}: BattleResultContentProps) {
  if (!isFromBattleScene) {
    return (
      <View style={styles.storyResult}>
        <FocusedHeading>
          <ImageWrapper
            source={isBossBattleWon ? YOU_WON : YOU_LOST}
            accessibilityLabel={isBossBattleWon ? youWon : youLost}
            contentFit="contain"
            style={styles.lettering}
          />
        </FocusedHeading>
      </View>
    );
  }
  return (
    <View style={styles.topicResult}>
      <FocusedHeading>
        <CorvaneText type={IS_SMALL_DEVICE ? 'heading-24-extra-bold' : 'heading-32-extra-bold'} style={styles.text}>
          {battleResultTitle}
        </CorvaneText>
      </FocusedHeading>
      {milestoneMessage && (
        <View style={styles.milestone}>
          <CorvaneText type={IS_SMALL_DEVICE ? 'subtext-14-semi-bold' : 'heading-16-semi-bold'} style={styles.text}>
            {milestoneMessage.part1}
            {formatTopicName(milestoneMessage.topicName)}
            {milestoneMessage.part2}
          </CorvaneText>
        </View>
      )}
    </View>
  );
}

/** The portraits of the score card reach up into it. */
const ROOM_FOR_PORTRAITS = IS_SMALL_DEVICE ? 0.26 * screenWidth : 3 * spacing.xxl + spacing.l;

const styles = StyleSheet.create({
  storyResult: { marginBottom: ROOM_FOR_PORTRAITS },
  lettering: { width: screenWidth / 2, height: IS_SMALL_DEVICE ? 64 : 100 },
  topicResult: { alignItems: 'center', marginBottom: 64 },
  text: { textAlign: 'center', color: commonColor.dark.text.primary },
  milestone: {
    marginTop: spacing.m,
    paddingHorizontal: spacing.l,
    paddingVertical: spacing.xxs,
    borderRadius: 999,
    backgroundColor: '#0A3D37',
  },
});
