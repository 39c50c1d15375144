import type { Character } from '@corvane/contract/character';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { spacing } from '@/theme/spacing';
import { ImageWrapper } from '@/ui/images/image-wrapper';

const { width: SCREEN_WIDTH } = SCREEN_DIMENSIONS_CONTROLLER;
export const CONTENT_PICKS_CARD_SIZE = { width: 0.8 * SCREEN_WIDTH, height: SCREEN_WIDTH };

type LayerStyle = AnimatedStyle<ViewStyle>;
type GuideCardProps = {
  guide: Character;
  backgroundStyle?: LayerStyle;
  figureStyle?: LayerStyle;
  nameStyle?: LayerStyle;
};

/** Somebody in front of their world, with the name in letters of its own. */
export function GuideCard({ guide, backgroundStyle, figureStyle, nameStyle }: GuideCardProps) {
  return (
    <View style={styles.card}>
      <Animated.View style={[styles.frame, backgroundStyle]}>
        <ImageWrapper source={{ uri: guide.background_image_url }} contentFit="cover" style={styles.fill} />
      </Animated.View>
      <Animated.View style={[styles.frame, figureStyle]}>
        <ImageWrapper source={{ uri: guide.no_background_image_url }} contentFit="cover" style={styles.figure} />
      </Animated.View>
      <Animated.View style={[styles.name, nameStyle]}>
        <ImageWrapper source={{ uri: guide.name_image_url }} contentFit="contain" style={styles.fill} />
      </Animated.View>
    </View>
  );
}

const FRAME_WIDTH = CONTENT_PICKS_CARD_SIZE.width - spacing.xxxxl;
const FIGURE_SIZE = 1.1 * CONTENT_PICKS_CARD_SIZE.width;

const styles = StyleSheet.create({
  card: { ...CONTENT_PICKS_CARD_SIZE, alignItems: 'center' },
  frame: { position: 'absolute', width: FRAME_WIDTH, height: '100%', borderRadius: 48, overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  // Down to the edge: the pictures end in a straight line.
  figure: {
    position: 'absolute',
    bottom: 0,
    left: (FRAME_WIDTH - FIGURE_SIZE) / 2,
    width: FIGURE_SIZE,
    height: FIGURE_SIZE,
  },
  name: { position: 'absolute', bottom: spacing.xl, width: '100%', height: 100 },
});
