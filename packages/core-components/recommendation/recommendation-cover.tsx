/*
 * Draws an upright cover before a larger glow, with an app icon hanging half over the cover's
 * lower edge. The glow is placed absolutely and takes no room, so the cover and the icon alone set
 * the height. A view carries one set of shadow properties, hence the two nested wrappers for the
 * far and the near shadow.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { palettes } from '../tokens/palettes';
import type { CrossAppVariant } from './cross-app-variants';
import { COVER_WIDTH } from './recommendation-look';

/** The recommended piece, with the icon of its app on the lower edge. */
export const RecommendationCover = ({ image, variant }: { image: string; variant: CrossAppVariant }) => (
  <View style={styles.box}>
    <Image source={variant.cardGlow} accessibilityLabel="" style={styles.glow} />
    <View style={[styles.cover, styles.farShadow]}>
      <View style={[styles.cover, styles.nearShadow]}>
        <Image source={image} contentFit="cover" transition={200} accessibilityLabel="" style={styles.cover} />
      </View>
    </View>
    <View style={styles.icon}>
      <Image source={variant.appIcon} accessibilityLabel={variant.name} style={styles.iconImage} />
    </View>
  </View>
);

/**
 * Two by three: a width of 200 gives 300.
 */
const COVER_HEIGHT = 1.5 * COVER_WIDTH;
/**
 * Larger than the cover, so its offsets come out negative: top (300 - 600) / 2 = -150, left (200 -
 * 480) / 2 = -140. That centres it as long as the box is as wide as the cover.
 */
const GLOW = { width: 480, height: 600 };
const ICON_SIZE = 52;

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  glow: {
    ...GLOW,
    position: 'absolute',
    top: (COVER_HEIGHT - GLOW.height) / 2,
    left: (COVER_WIDTH - GLOW.width) / 2,
    pointerEvents: 'none',
  },
  cover: { width: COVER_WIDTH, height: COVER_HEIGHT, borderRadius: 20 },
  farShadow: {
    shadowColor: palettes.black,
    shadowOffset: { width: 0, height: 12 },
    shadowOpacity: 1,
    shadowRadius: 48,
    elevation: 12,
  },
  nearShadow: {
    shadowColor: palettes.black,
    shadowOffset: { width: 0, height: 8 },
    shadowOpacity: 0.5,
    shadowRadius: 16,
  },
  icon: {
    marginTop: -ICON_SIZE / 2,
    borderRadius: 12,
    shadowColor: palettes.black,
    shadowOffset: { width: 0, height: 8 },
    shadowOpacity: 0.8,
    shadowRadius: 18,
    elevation: 16,
  },
  iconImage: { width: ICON_SIZE, height: ICON_SIZE, borderRadius: 12 },
});
