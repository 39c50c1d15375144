/*
 * Shows the trailer's poster over the full width of the screen with three lines of text at its
 * foot, and a button below it that asks for the trailer again. The shade ends in the same grey as
 * the banner's background, so the picture runs into the page without an edge. Nothing is kept
 * here: the press goes straight to `onReplay`, and the page opens the player.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { CoreText } from '../components/core-text';
import { PlayIcon } from '../components/icons/sized-icons';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { palettes } from '../tokens/palettes';
import { radius, spacing } from '../tokens/spacing';
import {
  SOLVEXA_COLLECTION_KICKER,
  SOLVEXA_COLLECTION_META,
  SOLVEXA_COLLECTION_TITLE,
  SOLVEXA_HEADER_DEFAULT_THEME,
  SOLVEXA_TRAILER_POSTER,
} from './solvexa-programme';

/** The collection's title on a picture of its trailer. */
export const SolvexaHeaderBanner = memo(function SolvexaHeaderBanner({ onReplay }: { onReplay: () => void }) {
  // The sizes depend on the screen, so the styles are made from `screenWidth` and not fixed as the
  // module loads.
  const { styles } = useStyles(createHeaderBannerStyles, SOLVEXA_HEADER_DEFAULT_THEME);
  return (
    <View style={styles.banner}>
      <View style={styles.cover}>
        <Image
          source={SOLVEXA_TRAILER_POSTER}
          contentFit="cover"
          accessibilityLabel=""
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient
          colors={['rgba(31,31,31,0)', 'rgba(31,31,31,0.55)', palettes.Gray[1100]]}
          locations={[0, 0.55, 1]}
          style={styles.shade}
        />
        <View style={styles.texts}>
          <CoreText variant="heading/14-bold" style={[styles.text, styles.kicker]}>
            {SOLVEXA_COLLECTION_KICKER}
          </CoreText>
          <CoreText
            variant="serif/44-bold"
            role="heading"
            disableFontScale
            numberOfLines={1}
            style={[styles.text, styles.title]}
          >
            {SOLVEXA_COLLECTION_TITLE}
          </CoreText>
          <CoreText variant="body/14-regular" style={[styles.text, styles.meta]}>
            {SOLVEXA_COLLECTION_META}
          </CoreText>
        </View>
      </View>
      <Pressable
        role="button"
        onPress={onReplay}
        style={({ pressed }) => [styles.replay, { opacity: pressed ? 0.85 : 1 }]}
      >
        <PlayIcon size={16} color={palettes.Gray[1100]} fill={palettes.Gray[1100]} />
        <CoreText variant="heading/14-semibold" style={styles.replayText}>
          Replay trailer
        </CoreText>
      </Pressable>
    </View>
  );
});
SolvexaHeaderBanner.displayName = 'SolvexaHeaderBanner';

/** In relation to the size of its letters. */
const TITLE_WIDTH = 6.7;

/**
 * The cover is three by four: a width of 390 gives a height of 520. The title takes the width
 * between the paddings divided by `TITLE_WIDTH`, up to 44. With `spacing-32` as 32, a screen of
 * 320 gives 256 / 6.7, about 38, while one of 390 would give almost 49 and is held at 44.
 * `TITLE_WIDTH` fits the present title in its present font: a longer title needs a new figure, or
 * its single line gets cut short.
 */
export const createHeaderBannerStyles = ({ screenWidth }: Pick<StyleContext, 'screenWidth'>) =>
  StyleSheet.create({
    banner: { alignItems: 'center', gap: spacing['spacing-24'], backgroundColor: palettes.Gray[1100] },
    cover: { width: screenWidth, height: (screenWidth * 4) / 3, justifyContent: 'flex-end', overflow: 'hidden' },
    shade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 220 },
    texts: { alignItems: 'center', paddingHorizontal: spacing['spacing-32'] },
    text: { textAlign: 'center', color: palettes.Gray[50] },
    kicker: { marginBottom: spacing['spacing-12'], letterSpacing: -0.35, textTransform: 'uppercase' },
    // Fills a small phone from side to side, where it can't grow.
    title: { width: '100%', fontSize: Math.min(44, (screenWidth - 2 * spacing['spacing-32']) / TITLE_WIDTH) },
    meta: { marginTop: -8 },
    replay: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing['spacing-12'],
      height: 40,
      paddingHorizontal: spacing['spacing-16'],
      borderRadius: radius['radius-rounded'],
      backgroundColor: palettes.white,
    },
    replayText: { color: palettes.Gray[1100] },
  });
