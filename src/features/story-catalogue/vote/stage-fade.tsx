import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';

export const STAGE_FADE_HEIGHT = 64;
/** Covers the edge of the stage, where the figures would shine through while it moves. */
const HEM = 2;

/** Lets the foot of a stage with candidates pass into the page. */
export const StageFade = () => (
  <LinearGradient
    colors={COLORS}
    locations={[0, STAGE_FADE_HEIGHT / (STAGE_FADE_HEIGHT + HEM), 1]}
    style={styles.fade}
  />
);

const { corvanePurple } = commonColor;
const COLORS = [hexToRgba(corvanePurple, 0), corvanePurple, corvanePurple] as const;

const styles = StyleSheet.create({
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -HEM,
    height: STAGE_FADE_HEIGHT + HEM,
    pointerEvents: 'none',
  },
});
