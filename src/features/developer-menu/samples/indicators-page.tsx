import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { LoadingIndicator } from '@/ui/loading-indicator';
import { useStyles } from '@/ui/use-styles';

import { DeveloperPage } from '../kit/developer-page';
import { PulseCircleAnimation } from './pulse-circle-animation';

export const DeveloperMenuIndicatorsPage = () => (
  <DeveloperPage pageName="bv.DeveloperMenuIndicatorsPage" title={PAGES_STRINGS['bv.DeveloperMenuPage'].testIndicators}>
    <Row title="Wave Indicator">
      <View style={{ marginTop: -16, justifyContent: 'center' }}>
        <PulseCircleAnimation />
      </View>
    </Row>
    <Row title="Loading Indicator">
      <LoadingIndicator isLoading />
    </Row>
  </DeveloperPage>
);

function Row({ title, children }: { title: string; children: ReactNode }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.row}>
      <CorvaneText type="heading-18-semi-bold" style={styles.title}>
        {title}
      </CorvaneText>
      {children}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', marginVertical: 24, paddingHorizontal: spacing.m },
    title: { marginRight: 24, color: commonColor[colorScheme].text.primary },
  });
