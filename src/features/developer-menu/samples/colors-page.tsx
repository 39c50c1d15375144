import { StyleSheet, View } from 'react-native';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { allColors } from '@/theme/all-colors';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { DeveloperPage } from '../kit/developer-page';

type Half = 'dark' | 'light';
type Colors = Record<string, string>;

/** The palette, and how its dark and its light half use it, whatever the scheme of the phone. */
export const DeveloperMenuColorsPage = () => (
  <DeveloperPage
    pageName="bv.DeveloperMenuColorsPage"
    title={PAGES_STRINGS['bv.DeveloperMenuPage'].colors}
    contentStyle={styles.page}
  >
    <Section title="Primary" colors={commonColor.primary} />
    <HalfSections half="dark" title="Dark" />
    <HalfSections half="light" title="Light" />
    <View style={styles.section}>
      <Title text="All Colors" type="heading-20-semi-bold" />
      {Object.entries(allColors).map(([name, ramp]) => (
        <Section key={name} title={name} colors={ramp} />
      ))}
    </View>
  </DeveloperPage>
);

function HalfSections({ half, title }: { half: Half; title: string }) {
  const { surfaces, text, pro, error, warning, success } = commonColor[half];
  return (
    <View style={[styles.half, { backgroundColor: surfaces.background }]}>
      <View style={styles.halfTitle}>
        <Title text={title} type="heading-20-semi-bold" half={half} />
      </View>
      <Section title="Text" colors={text} half={half} />
      <Section title="Pro Text" colors={pro.text} half={half} />
      <Section title="Pro Gradient" colors={pro.gradient} half={half} />
      <Section title="Error" colors={error} />
      <Section title="Warning" colors={warning} />
      <Section title="Success" colors={success} />
    </View>
  );
}

const Section = ({ title, colors, half }: { title: string; colors: Colors; half?: Half }) => (
  <View style={styles.section}>
    <Title text={title} half={half} />
    <View style={styles.cards}>
      {Object.entries(colors).map(([name, color]) => (
        <ColorCard key={name} name={name} color={color} half={half} />
      ))}
    </View>
  </View>
);

function Title({ text, type = 'heading-18-semi-bold', half }: { text: string; type?: CorvaneTextType; half?: Half }) {
  const { colorScheme } = useStyles();
  return (
    <CorvaneText type={type} role="heading" style={{ color: commonColor[half ?? colorScheme].text.primary }}>
      {text}
    </CorvaneText>
  );
}

function ColorCard({ name, color, half }: { name: string; color: string; half?: Half }) {
  const { styles: themed, colorScheme } = useStyles(createStyleSheet);
  return (
    <View style={[styles.card, themed.card]}>
      <View style={[styles.color, { backgroundColor: color }]} />
      <CorvaneText
        type="subtext-14-regular"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.label, { color: commonColor[half ?? colorScheme].text.primary }]}
      >
        {name} <CorvaneText type="subtext-10-semi-bold">({color})</CorvaneText>
      </CorvaneText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.l },
  section: { marginVertical: 20 },
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
  half: { marginHorizontal: -spacing.l, paddingHorizontal: spacing.l },
  halfTitle: { marginTop: 8 },
  card: {
    width: 100,
    marginRight: 12,
    marginVertical: 8,
    borderWidth: 1,
    borderRadius: borderRadius.small,
    overflow: 'hidden',
  },
  color: { width: 100, height: 50 },
  label: { textAlign: 'center' },
});

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({ card: { borderColor: commonColor[colorScheme].text.secondary } });
