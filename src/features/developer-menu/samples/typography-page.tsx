/*
 * Renders a developer page that shows the text styles side by side for comparison. A fixed sample
 * of letters, digits and an underscore comes first in an italic font, followed by a row for each
 * entry of two tables. Entries of the first table reach the text component as a plain style, those
 * of the second as a type name. Both kinds end in the same row component, which draws the name and
 * then the sample in one look.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { spacing } from '@/theme/spacing';
import { brandTypography, typography } from '@/theme/typography';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { DeveloperPage } from '../kit/developer-page';

const SAMPLE = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789_';

export const DeveloperMenuTypographyPage = () => (
  <DeveloperPage
    pageName="bv.DeveloperMenuTypographyPage"
    title={PAGES_STRINGS['bv.DeveloperMenuPage'].typography}
    contentStyle={styles.page}
  >
    <CorvaneText style={styles.first}>{SAMPLE}</CorvaneText>
    {Object.entries(typography).map(([name, style]) => (
      <Row key={name} name={name} style={style} />
    ))}
    {Object.keys(brandTypography).map((name) => (
      // A name that `CorvaneText` doesn't know shows how it draws such a text.
      <Row key={name} name={name} type={name as CorvaneTextType} />
    ))}
  </DeveloperPage>
);

/**
 * A caller passes either `type` or `style`; the one left out stays undefined and adds nothing to
 * the text.
 */
function Row({ name, ...look }: { name: string; type?: CorvaneTextType; style?: TextStyle }) {
  const { colorScheme } = useStyles();
  // The colour stands last in both style arrays below, so it wins over one that the shown style
  // may bring, and the sample stays readable in either colour scheme.
  const color = commonColor[colorScheme].text.primary;
  return (
    <View style={styles.row}>
      <CorvaneText type={look.type} style={[look.style, styles.name, { color }]}>
        {name}
      </CorvaneText>
      <CorvaneText type={look.type} style={[look.style, { color }]}>
        {SAMPLE}
      </CorvaneText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.l },
  first: { fontFamily: 'CrimsonPro-Italic' },
  row: { marginVertical: 8 },
  name: { textDecorationLine: 'underline' },
});
