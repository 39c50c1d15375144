/*
 * Shows a piece as a cover of fixed size with up to two lines of title. What lies on the cover
 * follows from the piece: a shade with words while it's still to come, a check once it's
 * completed, a percentage in between. The check and the percentage share a corner, so the
 * percentage gives way to the check. Whether a press does anything is settled by `getCardPress`,
 * not by the look.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { CoreBlurhashImage } from '../components/core-blurhash-image';
import { CoreText } from '../components/core-text';
import { CoreCheckIcon } from '../components/icons/core-icons';
import { palettes } from '../tokens/palettes';
import { radius, spacing } from '../tokens/spacing';
import { getCardPress, isComingSoon, type SolvexaCardProps } from './solvexa-item';

/** A cover with its title below: a book, or a dilemma. */
export const SolvexaContentPreviewCard = memo(function SolvexaContentPreviewCard(props: SolvexaCardProps) {
  // Without a figure the piece counts as not begun and gets no percentage. The figure runs to 100
  // but is shown as 99 at most: 99.7 would round to 100 and look finished while `completed` isn't
  // set.
  const { title, imageUrl, imageBlurhash, completed, progressPercent = 0 } = props.item;
  // Only `coming-soon` locks; early access, a missing state and unknown texts leave the cover
  // bare.
  const isLocked = isComingSoon(props.item);
  return (
    <Pressable role="button" {...getCardPress(props)} style={styles.card}>
      <View style={styles.cover}>
        <CoreBlurhashImage imageUrl={imageUrl} blurhash={imageBlurhash} style={styles.fill} />
        {isLocked && (
          <LinearGradient colors={['rgba(0, 0, 0, 0.1)', 'rgba(0, 0, 0, 0.8)']} style={[styles.fill, styles.soon]}>
            <CoreText variant="label/14-allcaps" style={styles.text}>
              Coming Soon
            </CoreText>
          </LinearGradient>
        )}
        {completed && (
          <View role="img" aria-label="Completed" style={styles.corner}>
            <CoreCheckIcon size={24} fill={palettes.Green[500]} />
          </View>
        )}
        {!completed && !isLocked && progressPercent > 0 && (
          <View style={[styles.corner, styles.pill]}>
            <CoreText variant="label/11-semibold" style={styles.text}>
              {`${Math.min(Math.round(progressPercent), 99)}%`}
            </CoreText>
          </View>
        )}
      </View>
      <CoreText variant="heading/16-semibold" numberOfLines={2} style={[styles.text, styles.title]}>
        {title}
      </CoreText>
    </Pressable>
  );
});
SolvexaContentPreviewCard.displayName = 'SolvexaContentPreviewCard';

/**
 * The picture and the shade fill the cover absolutely, so it's the hidden overflow that gives them
 * its rounded corners.
 */
const styles = StyleSheet.create({
  card: { width: 150, gap: spacing['spacing-12'] },
  cover: {
    width: 150,
    height: 225,
    borderRadius: radius['radius-minimal'],
    backgroundColor: palettes.Gray[200],
    overflow: 'hidden',
  },
  fill: StyleSheet.absoluteFill,
  soon: { justifyContent: 'flex-end', padding: spacing['spacing-12'] },
  corner: { position: 'absolute', top: spacing['spacing-8'], right: spacing['spacing-8'] },
  pill: {
    paddingHorizontal: spacing['spacing-8'],
    paddingVertical: spacing['spacing-4'],
    borderRadius: 999,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  text: { color: palettes.white },
  title: { marginHorizontal: spacing['spacing-8'] },
});
