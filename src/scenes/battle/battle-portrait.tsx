import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ImageWrapper } from '@/ui/images/image-wrapper';

const PLACEHOLDER: number = require('../../../assets/assets/user-corvane-placeholder.webp');

type BattlePortraitProps = { imageUrl?: string; style: StyleProp<ViewStyle> };

/** One side of a battle, in a box twice as wide as high: the upper half of a square picture, or else a placeholder. */
export const BattlePortrait = ({ imageUrl, style }: BattlePortraitProps) => (
  <View style={[styles.box, style]}>
    {imageUrl ? (
      <ImageWrapper source={imageUrl} contentFit="cover" style={styles.picture} />
    ) : (
      <ImageWrapper source={PLACEHOLDER} contentFit="contain" style={styles.placeholder} />
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 1 },
  placeholder: { width: '100%', height: '100%' },
});
