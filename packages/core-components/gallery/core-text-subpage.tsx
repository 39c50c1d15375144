/*
 * Draws a gallery page for CoreText. The VARIANTS table supplies the first blocks: each group
 * becomes a Block, and each pair in it a CoreText that shows its own name in its own variant. The
 * blocks after it are written by hand and pass through Line, which fixes one variant so that just
 * theme, colour or decoration differs. Both the style sheet and the raw colours come from a single
 * useStyles call, so samples coloured inline and samples styled by the sheet draw on the same
 * palette.
 */
import { StyleSheet, View } from 'react-native';

import { CoreText, type CoreTextProps } from '../components/core-text';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import type { ThemeName } from '../tokens/palettes';
import { radius, spacing } from '../tokens/spacing';
import type { CoreTextVariant } from '../tokens/typography';
import { Block, Frame } from './sample-page';

/** Some of these the type table doesn't have: they show what becomes of such a text. */
const VARIANTS: Record<string, [text: string, variant: string][]> = {
  Display: [
    ['Display 40 Bold', 'display/40-bold'],
    ['Display 40 ExtraBold', 'display/40-extrabold'],
  ],
  Headings: [
    ['Heading 32 Bold', 'heading/32-bold'],
    ['Heading 32 ExtraBold', 'heading/32-extrabold'],
    ['Heading 24 Bold', 'heading/24-bold'],
    ['Heading 24 SemiBold', 'heading/24-semibold'],
    ['Heading 20 Bold', 'heading/20-bold'],
    ['Heading 20 SemiBold', 'heading/20-semibold'],
    ['Heading 18 Bold', 'heading/20-bold'],
    ['Heading 18 SemiBold', 'heading/18-semibold'],
    ['Heading 16 Bold', 'heading/16-bold'],
    ['Heading 16 SemiBold', 'heading/16-semibold'],
    ['Heading 14 Bold', 'heading/14-bold'],
    ['Heading 14 SemiBold', 'heading/14-semibold'],
  ],
  'Body Text': [
    ['Body 20 Regular', 'body/20-regular'],
    ['Body 20 SemiBold', 'body/20-semibold'],
    ['Body 16 Regular', 'body/16-regular'],
    ['Body 16 SemiBold', 'body/16-semibold'],
    ['Body 14 Regular', 'body/14-regular'],
    ['Body 14 SemiBold', 'body/14-semibold'],
    ['Body 12 Regular', 'body/12-regular'],
    ['Body 12 SemiBold', 'body/12-semibold'],
  ],
  'CTA Text': [
    ['CTA 20 Bold', 'cta/20-bold'],
    ['CTA 18 Bold', 'cta/18-bold'],
    ['CTA 16 Bold', 'cta/16-bold'],
    ['CTA 14 Bold', 'cta/14-bold'],
  ],
  Labels: [
    ['LABEL 14 ALLCAPS', 'label/14-allcaps'],
    ['LABEL 11 ALLCAPS', 'label/11-allcaps'],
    ['Label 14 Regular', 'label/14-regular'],
    ['Label 12 Regular', 'label/12-regular'],
    ['Label 11 Regular', 'label/11-regular'],
  ],
};

/**
 * Each name is used three times below: as the React key, as the theme prop and as the visible
 * text, so a name listed twice would give two siblings the same key.
 */
const THEMES: ThemeName[] = ['Lavender', 'Emerald', 'Steel', 'Orange', 'Pink'];

/**
 * Keys come from the visible texts: the group title for a Block and the line's text for a
 * CoreText. Texts must therefore stay unique within a group, while the same variant may appear
 * under two texts. The cast to CoreTextVariant is needed because VARIANTS types its variants as
 * plain strings, so the compiler doesn't check those names.
 */
export function CoreTextSubpage() {
  const { styles, colors } = useStyles(createStyles);
  // This is the group of text colours, not a string; the semantic samples below read their colours
  // from it.
  const { text } = colors;
  return (
    <Frame intro="The text that every other text is made of. It takes a variant of the type table, a theme for its colours, and any style over both.">
      {Object.entries(VARIANTS).map(([title, lines]) => (
        <Block key={title} title={title} gap={spacing['spacing-8']}>
          {lines.map(([line, variant]) => (
            <CoreText key={line} variant={variant as CoreTextVariant}>
              {line}
            </CoreText>
          ))}
        </Block>
      ))}
      <Block title="Different Themes" gap={spacing['spacing-8']}>
        {THEMES.map((theme) => (
          <Line key={theme} theme={theme}>
            {theme} Theme
          </Line>
        ))}
      </Block>
      <Block title="Custom Styles" gap={spacing['spacing-8']}>
        <Line style={{ color: colors.success.primary }}>Success Color</Line>
        <Line style={{ color: colors.destructive.primary }}>Destructive Color</Line>
        <Line style={styles.underlined}>Underlined</Line>
      </Block>
      <Block title="Semantic Colors" gap={spacing['spacing-8']}>
        <Line style={{ color: text.primary }}>Text Primary</Line>
        <Line style={{ color: text.secondary }}>Text Secondary</Line>
        <Line style={{ color: text.disabled }}>Text Disabled</Line>
        <View style={styles.button}>
          <CoreText variant="body/16-semibold" style={{ color: text.inverted }}>
            Text Inverted (on CTA background)
          </CoreText>
        </View>
      </Block>
    </Frame>
  );
}

/**
 * The spread comes after the default, so a caller that passes its own variant replaces
 * body/16-regular.
 */
const Line = (props: CoreTextProps) => <CoreText variant="body/16-regular" {...props} />;

/**
 * A function rather than a fixed sheet, because the button's background depends on the colours in
 * the style context. The inverted text sits on that background.
 */
const createStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    underlined: { textDecorationLine: 'underline' },
    button: {
      alignSelf: 'flex-start',
      marginTop: spacing['spacing-8'],
      padding: spacing['spacing-8'],
      borderRadius: radius['radius-minimal'],
      backgroundColor: colors.cta.primary,
    },
  });
