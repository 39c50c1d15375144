import { Fragment, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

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

const renderSection = (title: string, colors: Colors, half?: Half) => (
  <View style={styles.section}>
    <Title text={title} half={half} />
    <View style={styles.cards}>
      {Object.entries(colors).map(([name, color]) => renderColorCard(name, color, half))}
    </View>
  </View>
);

const renderColorCard = (name: string, color: string, half?: Half) => (
  <ColorCard key={name} name={name} color={color} half={half} />
);

const { dark, light, primary } = commonColor;

const renderPrimary = () => renderSection('Primary', primary);

const renderTextDark = () => renderSection('Text', dark.text, 'dark');
const renderProDarkText = () => renderSection('Pro Text', dark.pro.text, 'dark');
const renderProDarkGradient = () => renderSection('Pro Gradient', dark.pro.gradient, 'dark');
const renderErrorDark = () => renderSection('Error', dark.error);
const renderWarningDark = () => renderSection('Warning', dark.warning);
const renderSuccessDark = () => renderSection('Success', dark.success);

const renderTextLight = () => renderSection('Text', light.text, 'light');
const renderProLightText = () => renderSection('Pro Text', light.pro.text, 'light');
const renderProLightGradient = () => renderSection('Pro Gradient', light.pro.gradient, 'light');
const renderErrorLight = () => renderSection('Error', light.error);
const renderWarningLight = () => renderSection('Warning', light.warning);
const renderSuccessLight = () => renderSection('Success', light.success);

const renderAllColors = () => (
  <View style={styles.section}>
    <Title text="All Colors" type="heading-20-semi-bold" />
    {Object.entries(allColors).map(([name, ramp]) => (
      <Fragment key={name}>{renderSection(name, ramp)}</Fragment>
    ))}
  </View>
);

/** The palette, and how its dark and its light half use it, whatever the scheme of the phone. */
export const DeveloperMenuColorsPage = () => (
  <DeveloperPage
    pageName="bv.DeveloperMenuColorsPage"
    title={PAGES_STRINGS['bv.DeveloperMenuPage'].colors}
    contentStyle={styles.page}
  >
    {renderPrimary()}
    <HalfBand half="dark" title="Dark">
      {renderTextDark()}
      {renderProDarkText()}
      {renderProDarkGradient()}
      {renderErrorDark()}
      {renderWarningDark()}
      {renderSuccessDark()}
    </HalfBand>
    <HalfBand half="light" title="Light">
      {renderTextLight()}
      {renderProLightText()}
      {renderProLightGradient()}
      {renderErrorLight()}
      {renderWarningLight()}
      {renderSuccessLight()}
    </HalfBand>
    {renderAllColors()}
  </DeveloperPage>
);

const HalfBand = ({ half, title, children }: { half: Half; title: string; children: ReactNode }) => (
  <View style={[styles.half, { backgroundColor: commonColor[half].surfaces.background }]}>
    <View style={styles.halfTitle}>
      <Title text={title} type="heading-20-semi-bold" half={half} />
    </View>
    {children}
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
        numberOfLines={Platform.OS === 'web' ? 2 : 1} // a browser doesn't shrink it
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
