import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';

import { TwoTonePicture } from './two-tone-picture';

type BallotBoxProps = { hasSelection: boolean; canCast: boolean; onVoteBoxPress: () => void };

const TEXTS = PAGES_STRINGS['bv.VoteNextStoryPage'];
const PICTURE: number = require('../../../../assets/assets/vote-character-box.webp');

export const BALLOT_BOX_SIZE = 256;
/** How far below the page the box reaches at its highest. */
export const BALLOT_BOX_RAISED_Y = 80;

/** Takes the ballot. It gets its colours once a name is stamped. */
export const BallotBox = ({ hasSelection, canCast, onVoteBoxPress }: BallotBoxProps) => (
  <>
    <TwoTonePicture picture={PICTURE} light="#6d67a2" dark="#0F0C2A" width={BALLOT_BOX_SIZE} height={BALLOT_BOX_SIZE} />
    {hasSelection && (
      <Animated.View entering={FadeIn.delay(1500)} style={styles.coloured}>
        <ImageWrapper source={PICTURE} style={styles.picture} />
      </Animated.View>
    )}
    <PressableScale
      accessibilityLabel={TEXTS.submitVote}
      disabled={!canCast}
      onPress={onVoteBoxPress}
      containerStyle={styles.touchArea}
      style={styles.front}
    >
      {hasSelection && (
        <Animated.View entering={FadeIn.delay(1700)} style={styles.label}>
          <CorvaneText type="heading-18-extra-bold" {...LIMITED_GROWTH} style={styles.labelText}>
            {TEXTS.submitVote}
          </CorvaneText>
        </Animated.View>
      )}
    </PressableScale>
  </>
);

const styles = StyleSheet.create({
  coloured: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  picture: { width: BALLOT_BOX_SIZE, height: BALLOT_BOX_SIZE },
  // The ballot hangs over the top of the box, and its foot stays below the page.
  touchArea: { position: 'absolute', top: 64, left: 0, right: 0, bottom: BALLOT_BOX_RAISED_Y },
  front: { flex: 1 },
  label: { position: 'absolute', left: 0, right: 0, bottom: 122 - BALLOT_BOX_RAISED_Y },
  labelText: { textAlign: 'center', color: commonColor.white },
});
