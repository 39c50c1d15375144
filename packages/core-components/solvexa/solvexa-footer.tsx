/*
 * Ends the page with the row of icons, a title, a subtitle and a logo. The title is in two parts:
 * its prefix is ordinary text, and the rest is drawn as SVG once a hidden copy has been measured.
 * Both parts switch off font scaling, since the drawing has a fixed letter size. A screen reader
 * gets the full title from the label on their wrapper.
 */
import { Image } from 'expo-image';
import { memo, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text as SvgText } from 'react-native-svg';

import { CoreText } from '../components/core-text';
import { palettes } from '../tokens/palettes';
import { spacing } from '../tokens/spacing';
import { AppIconRow } from './app-icon-badge';
import {
  SOLVEXA_FOOTER_SUBTITLE,
  SOLVEXA_FOOTER_TITLE,
  SOLVEXA_FOOTER_TITLE_PREFIX,
  SOLVEXA_QUILLOTTA_LOGO,
} from './solvexa-programme';

export const SolvexaFooter = memo(function SolvexaFooter() {
  return (
    <View style={styles.footer}>
      <View style={styles.block}>
        <AppIconRow size={60} overlap={6} shadows={ICON_SHADOWS} />
        <View accessible role="heading" aria-label={SOLVEXA_FOOTER_TITLE} style={styles.title}>
          <CoreText variant="heading/24-bold" disableFontScale style={styles.titlePrefix}>
            {`${SOLVEXA_FOOTER_TITLE_PREFIX} `}
          </CoreText>
          <GlowingWords />
        </View>
        <CoreText variant="body/14-regular" style={styles.subtitle}>
          {SOLVEXA_FOOTER_SUBTITLE}
        </CoreText>
      </View>
      <Image source={SOLVEXA_QUILLOTTA_LOGO} contentFit="contain" accessibilityLabel="Quillotta" style={styles.logo} />
    </View>
  );
});
SolvexaFooter.displayName = 'SolvexaFooter';

/**
 * Leaves out the prefix and the space after it: `One myth,` has 9 characters, so the cut at 10
 * leaves `three lenses`.
 */
const WORDS = SOLVEXA_FOOTER_TITLE.slice(SOLVEXA_FOOTER_TITLE_PREFIX.length + 1);

/** Native text takes no gradient: the words are drawn, as wide as a text that nobody sees. */
function GlowingWords() {
  // Zero until the hidden copy has been laid out, and until then nothing is drawn. The measure is
  // rounded up with 8 to spare, so 120.3 becomes 129 and the last letter isn't clipped.
  const [width, setWidth] = useState(0);
  // The fill finds its gradient by this id, so it must be unique among the drawings.
  const gradient = useId();
  return (
    <View>
      <CoreText
        variant="heading/24-bold"
        disableFontScale
        aria-hidden
        numberOfLines={1}
        onLayout={({ nativeEvent }) => setWidth(Math.ceil(nativeEvent.layout.width) + 8)}
        style={styles.measure}
      >
        {WORDS}
      </CoreText>
      {width > 0 && (
        <Svg width={width} height={30}>
          <Defs>
            <LinearGradient id={gradient} x1="0" y1="1" x2="0" y2="0">
              <Stop offset="0" stopColor={palettes.Red[600]} />
              <Stop offset="1" stopColor={palettes.Vevudir[500]} />
            </LinearGradient>
          </Defs>
          <SvgText fill={`url(#${gradient})`} fontFamily="Lexend-Bold" fontSize={24} y={24}>
            {WORDS}
          </SvgText>
        </Svg>
      )}
    </View>
  );
}

/**
 * The radius is half of the 60 that the footer passes as the icons' size, and has to change with
 * it. A negative offset throws the shadow to the left, onto the icon before.
 */
const createIconShadow = (offset: number, opacity: number, shadowRadius: number, elevation: number) => ({
  borderRadius: 30,
  shadowColor: '#000000',
  shadowOffset: { width: offset, height: 0 },
  shadowOpacity: opacity,
  shadowRadius,
  elevation,
});
/**
 * For the second icon and the third. The elevation rises with the order because Android also
 * stacks by it: the later icon has to stay on top.
 */
const ICON_SHADOWS = [createIconShadow(-4, 0.3, 4, 4), createIconShadow(-5, 0.45, 6, 8)];

/**
 * `measure` is invisible and out of the flow, but still laid out, which is what yields the width.
 * It fits the drawing only while the text's variant matches the font and size given to the SVG.
 */
const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: spacing['spacing-32'] },
  block: { alignItems: 'center', gap: spacing['spacing-16'] },
  title: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  titlePrefix: { color: palettes.white },
  measure: { position: 'absolute', opacity: 0 },
  subtitle: { textAlign: 'center', color: palettes.Gray[100] },
  logo: { width: 150, height: 60 },
});
