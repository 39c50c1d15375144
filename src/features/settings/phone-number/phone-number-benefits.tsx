import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AddUsersSvg, ProtectedSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { allColors } from '@/theme/all-colors';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

const { benefit1, benefit2 } = PAGES_STRINGS['bv.CompleteProfilePage'].phoneNumber;
const icon = { width: 20, height: 20, fill: commonColor.dark.text.primary };

export const PhoneNumberBenefits = () => (
  <>
    <Benefit icon={<ProtectedSvg {...icon} />} badgeColor={commonColor.light.success.primary} text={benefit1} />
    <Benefit icon={<AddUsersSvg {...icon} />} badgeColor={allColors.purple[600]} text={benefit2} />
  </>
);

function Benefit({ icon: Icon, badgeColor, text }: { icon: ReactNode; badgeColor: string; text: string }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.row}>
      <View style={[styles.badge, { backgroundColor: badgeColor }]}>{Icon}</View>
      <CorvaneText type="body-16-regular" style={styles.text}>
        {text}
      </CorvaneText>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
    badge: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
    text: { flex: 1, color: commonColor[colorScheme].text.secondary },
  });
