import { StyleSheet, View } from 'react-native';

import { APP_HOSTS } from '@/foundation/build/app-keys';
import { screenWidth } from '@/foundation/constants';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { IS_SMALL_DEVICE } from '@/ui/is-small-device';
import { RiveWrapper } from '@/ui/rive/rive-wrapper';

import { getBattleRibbonImageSource } from '../topics/topic-pictures';

const RIBBON_BEHIND: number = require('../../../../assets/assets/multiplayer/ribbon_behind.webp');
const HEIGHT = 160;
/** On a short screen it leaves room for a milestone below. */
const BANNER = IS_SMALL_DEVICE
  ? { height: 112, ribbonTop: -28, winRise: 16, lossRise: 40 }
  : { height: HEIGHT, ribbonTop: 28, winRise: 24, lossRise: 72 };

type ResultAnimationProps = {
  name: 'boss-battle-win-04' | 'boss-battle-lose-03' | 'lose-crown-01';
  width: number;
  rise?: number;
};

/** Celebrates or comforts. On a short screen it gives way to what stands below. */
export const ResultAnimation = ({ name, width, rise = 0 }: ResultAnimationProps) => (
  <RiveWrapper
    riveUrl={`${APP_HOSTS.staticAddress}/rives/${name}.riv`}
    fitType="contain"
    backgroundColorHex=""
    containerStyle={[styles.animation, { width, top: -rise }]}
    riveStyle={styles.player}
  />
);

type BattleRiveBannerProps = { isBossBattleWon: boolean; selectedTopic?: string };

/** The result over the name of the topic. */
export const BattleRiveBanner = ({ isBossBattleWon, selectedTopic }: BattleRiveBannerProps) => (
  <View style={styles.banner}>
    <ImageWrapper source={RIBBON_BEHIND} contentFit="contain" style={[styles.ribbon, styles.ribbonBehind]} />
    {isBossBattleWon ? (
      <ResultAnimation name="boss-battle-win-04" width={screenWidth - 80} rise={BANNER.winRise} />
    ) : (
      <ResultAnimation name="lose-crown-01" width={screenWidth - 120} rise={BANNER.lossRise} />
    )}
    <ImageWrapper
      source={getBattleRibbonImageSource(selectedTopic)}
      contentFit="contain"
      style={[styles.ribbon, styles.topicRibbon]}
    />
  </View>
);

const styles = StyleSheet.create({
  banner: { width: '100%', height: BANNER.height, alignItems: 'center' },
  animation: { flexShrink: 1, height: HEIGHT },
  player: { width: '100%', height: '100%' },
  ribbon: { position: 'absolute', top: BANNER.ribbonTop },
  ribbonBehind: { width: screenWidth - 20, height: HEIGHT },
  topicRibbon: { width: 0.68 * screenWidth, height: 210 },
});
