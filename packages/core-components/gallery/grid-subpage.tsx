/*
 * Draws a gallery page for NumberedDataCard and for the layouts CardRow, CardGrid and Section. A
 * few constant cards are spread into new objects with an icon, theme, variant or style added, so
 * the samples differ just in what they demonstrate. Cards handles the blocks that show a plain
 * list, while the layout blocks call draw themselves and put the result inside the layout. Both
 * ways end in draw, which turns props into elements, and in Samples, which spaces them.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';

import { CardGrid, CardRow, Section } from '../components/cards/card-layouts';
import { NumberedDataCard } from '../components/cards/numbered-data-card';
import { CoreText } from '../components/core-text';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { spacing } from '../tokens/spacing';
import { Block, Frame, Part } from './sample-page';

/**
 * Derived from the component, so a change to its props shows up here as a type error in the
 * samples.
 */
type CardProps = ComponentProps<typeof NumberedDataCard>;

/**
 * The label of each of these constants also becomes its React key in draw, so one list can't hold
 * the same constant twice without a key clash.
 */
const TIME = { label: 'Time per idea', description: '3-5 min' };
const TOTAL = { label: 'Total ideas', description: '1,234' };
const READING = { label: 'Reading time', description: '15 min' };
const SAVED = { label: 'Saved ideas', description: '567' };

/** Cards with a figure, and the ways to lay them out. */
export function GridSubpage({ icon }: { icon?: ReactNode }) {
  const { styles } = useStyles(createStyles);
  // A given icon replaces both the square and the star, so the samples then all show the same
  // picture. The placeholder here is the one defined below, 48 wide by default, not the small
  // round one other gallery pages import.
  const square = icon ?? <IconPlaceholder />;
  const star = icon ?? <StarIcon />;
  // In the last block the first of two sections carries the margin style apart and the second
  // doesn't, so the space falls between them and not after the last.
  return (
    <Frame intro="NumberedDataCard is a wide, round card with a label and a description, for figures and key facts. It takes an icon, a theme and styles. CardRow lays cards out side by side, CardGrid one below the other, and Section holds what belongs together.">
      <Cards title="Basic" description="Simple cards with label and description" cards={[TIME, TOTAL, READING]} />
      <Cards
        title="Icons"
        description="Cards with decorative icons on the right"
        cards={[
          { ...TIME, icon: square },
          { ...TOTAL, icon: star },
          { ...READING, icon: square },
        ]}
      />
      <Cards
        title="Typography"
        description="Different typography variants for label and description"
        cards={[
          { ...TIME, labelVariant: 'label/14-allcaps', descriptionVariant: 'heading/32-bold' },
          { ...TOTAL, labelVariant: 'body/16-regular', descriptionVariant: 'heading/20-bold' },
        ]}
      />
      <Cards
        title="Themes"
        description="Cards with different color themes"
        cards={[
          { ...TIME, theme: 'Lavender', icon: square },
          { ...TOTAL, theme: 'Emerald', icon: star },
          { ...READING, theme: 'Orange', icon: square },
        ]}
      />
      <Cards
        title="ReactNode"
        description="A description can be a ReactNode, for layouts of your own"
        cards={[
          { label: TIME.label, description: <Figure number="3-5" unit="min" />, icon: square },
          { label: TOTAL.label, description: <Figure number="1,234" unit="ideas" isFaint />, icon: star },
        ]}
      />
      <Cards
        title="Styles"
        description="Fully customizable with style props"
        cards={[
          {
            ...TIME,
            containerStyle: { marginBottom: spacing['spacing-8'] },
            labelStyle: { opacity: 0.8 },
            descriptionStyle: { letterSpacing: 0.5 },
            icon: square,
          },
          { ...TOTAL, containerStyle: styles.outlined, icon: star },
        ]}
      />
      <Block title="Row" description="Horizontal row layout with 12px gap">
        <Samples>
          <CardRow>{draw([TIME, TOTAL])}</CardRow>
        </Samples>
        <Samples label="With Icons">
          <CardRow>
            {draw([
              { ...TIME, icon: square },
              { ...TOTAL, icon: star },
            ])}
          </CardRow>
        </Samples>
      </Block>
      <Block title="Column" description="Vertical column layout with 12px gap">
        <Samples>
          <CardGrid>{draw([TIME, TOTAL, READING])}</CardGrid>
        </Samples>
        <Samples label="With Icons">
          <CardGrid>
            {draw([
              { ...TIME, icon: square },
              { ...TOTAL, icon: star },
              { ...READING, icon: square },
            ])}
          </CardGrid>
        </Samples>
      </Block>
      <Block title="Grid" description="Group related card layouts with Section component">
        <Samples label="Section with CardRow">
          <Section style={styles.apart}>
            <CardRow>{draw([TIME, TOTAL])}</CardRow>
          </Section>
        </Samples>
        <Samples label="Section with CardGrid">
          <Section style={styles.apart}>
            <CardGrid>{draw([TIME, TOTAL])}</CardGrid>
          </Section>
        </Samples>
        <Samples label="Multiple Sections">
          <Section style={[styles.section, styles.apart]}>
            <CardRow>
              {draw([
                { ...TIME, icon: square },
                { ...TOTAL, icon: star },
              ])}
            </CardRow>
          </Section>
          <Section style={styles.section}>
            <CardGrid>{draw([READING, SAVED])}</CardGrid>
          </Section>
        </Samples>
      </Block>
    </Frame>
  );
}

type CardsProps = { title: string; description: string; cards: CardProps[] };

/**
 * What remains after cards is taken out, the title and the description, goes to Block unchanged.
 */
const Cards = ({ cards, ...texts }: CardsProps) => (
  <Block {...texts}>
    <Samples>{draw(cards)}</Samples>
  </Block>
);

/**
 * Returns an array of keyed elements without a wrapper, so CardRow and CardGrid receive the cards
 * themselves as children. An empty list gives an empty array and draws nothing.
 */
const draw = (cards: CardProps[]) => cards.map((card) => <NumberedDataCard key={card.label} {...card} />);

/**
 * The label is optional, and without one Part gets undefined. The gap separates direct children:
 * the single cards in a Cards block, or whole sections under 'Multiple Sections'. Inside a CardRow
 * or CardGrid the layout does its own spacing.
 */
const Samples = ({ label, children }: { label?: string; children: ReactNode }) => (
  <Part label={label}>
    <View style={{ gap: spacing['spacing-16'], marginTop: spacing['spacing-8'] }}>{children}</View>
  </Part>
);

/**
 * Aligning on the baseline makes the large number and the small unit stand on one line of text,
 * where centring would lift the unit. When isFaint is missing, the style is undefined, which React
 * Native ignores; when set, the unit shrinks from 14 to 12 and fades to 0.7.
 */
const Figure = ({ number, unit, isFaint }: { number: string; unit: string; isFaint?: boolean }) => (
  <View style={{ flexDirection: 'row', alignItems: 'baseline', gap: spacing['spacing-4'] }}>
    <CoreText variant="heading/24-bold">{number}</CoreText>
    <CoreText variant={isFaint ? 'body/12-regular' : 'body/14-regular'} style={isFaint && { opacity: 0.7 }}>
      {unit}
    </CoreText>
  </View>
);

/**
 * The corner radius grows with the size, a quarter of it: 48 gives 12, so the square keeps its
 * proportions.
 */
const IconPlaceholder = ({ color = '#FFD700', size = 48 }: { color?: ColorValue; size?: number }) => (
  <View style={{ width: size, height: size, borderRadius: size / 4, backgroundColor: color, opacity: 0.8 }} />
);

/**
 * The box is 48 by 48, the default size of IconPlaceholder, so cards with a star and cards with a
 * square reserve the same room. The star is a text character, which is why its colour is set as a
 * text style.
 */
const StarIcon = ({ color = '#FF69B4' }: { color?: ColorValue }) => (
  <View style={{ width: 48, height: 48, alignItems: 'center', justifyContent: 'center' }}>
    <CoreText variant="heading/32-bold" style={{ color }}>
      ✦
    </CoreText>
  </View>
);

/**
 * Spacing and surface are separate styles so that a Section can take the margin alone, the surface
 * alone, or both as an array.
 */
const createStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    outlined: { borderWidth: 1, borderColor: colors.cta.primary, backgroundColor: colors.surface.underground },
    apart: { marginBottom: spacing['spacing-16'] },
    section: { padding: spacing['spacing-16'], borderRadius: 16, backgroundColor: colors.surface.underground },
  });
