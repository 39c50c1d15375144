/*
 * Shows a row of pictures above a heading and a body with emphasised words. `splitEmphasis` splits
 * on a pattern with a capture group, so plain and marked pieces take turns, and the panel knows
 * the marked ones by their odd index. `Read *this* now` gives "Read ", "this" and " now"; a body
 * that opens with a marked word gets an empty first piece, which keeps the count right. An
 * asterisk without a partner stays in the text.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { CoreText } from '../components/core-text';
import { radius, spacing } from '../tokens/spacing';
import type { CrossAppVariant } from './cross-app-variants';
import { pageColors } from './recommendation-look';

/** One thing that an app promises. */
export const VariantPanel = ({ images, heading, body }: CrossAppVariant['panels'][number]) => (
  <View style={styles.panel}>
    <View style={styles.images}>
      {images.map((image) => (
        <Image key={image} source={image} contentFit="cover" accessibilityLabel="" style={styles.image} />
      ))}
    </View>
    <View style={styles.texts}>
      <CoreText variant="heading/20-bold" style={styles.heading}>
        {heading}
      </CoreText>
      <CoreText variant="body/16-regular" style={styles.body}>
        {splitEmphasis(body).map((piece, index) =>
          index % 2 === 0 ? (
            piece
          ) : (
            <CoreText key={index} variant="body/16-semibold" style={styles.body}>
              {piece}
            </CoreText>
          ),
        )}
      </CoreText>
    </View>
  </View>
);

/** Every second piece stood between asterisks. */
export const splitEmphasis = (body: string) => body.split(/\*([^*]+)\*/);

/**
 * The pictures share the width equally, however many there are, at one fixed height.
 */
const styles = StyleSheet.create({
  panel: { borderRadius: radius['radius-rounded'], backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  images: {
    flexDirection: 'row',
    gap: spacing['spacing-8'],
    paddingTop: spacing['spacing-16'],
    paddingHorizontal: spacing['spacing-16'],
  },
  image: { flex: 1, height: 166, borderRadius: radius['radius-minimal'] },
  texts: { gap: spacing['spacing-12'], padding: spacing['spacing-24'] },
  heading: { color: pageColors.text.primary },
  body: { color: pageColors.text.secondary },
});
