import { ScrollView, StyleSheet, View } from 'react-native';

import { CorvaneTitleLogoSvg, WelcomeToCorvaneSvg } from '@/artwork/drawings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

export function WelcomeToCorvaneScene() {
  const { colorScheme } = useStyles();
  const color = commonColor[colorScheme].text.primary;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <CorvaneText role="heading" type="heading-24-semi-bold" style={[styles.title, { color }]}>
        {PAGES_STRINGS['bv.SetupWebFunnelUsersPage'].welcomeToCorvane.title}
      </CorvaneText>
      <View role="img" aria-label={COMMON_STRINGS.appName}>
        <CorvaneTitleLogoSvg fill={color} />
      </View>
      <View style={styles.drawing}>
        <WelcomeToCorvaneSvg color1="#237CAE" color2="#319CD9" />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingBottom: 150 },
  title: {
    marginHorizontal: spacing.xl,
    marginBottom: spacing.s,
    lineHeight: scaleToFontSettings(32),
    textAlign: 'center',
  },
  drawing: { marginTop: spacing.xxxxl },
});
