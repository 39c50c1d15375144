import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { useStyles } from '@/ui/use-styles';

/** A line from edge to edge. */
export function Separator({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colorScheme } = useStyles();
  return <View style={[styles.line, { backgroundColor: commonColor[colorScheme].surfaces.underground }, style]} />;
}

/** Between two settings, on a page with room at its sides. */
export const SectionSeparator = () => <Separator style={styles.section} />;

const styles = StyleSheet.create({
  line: { width: screenWidth, height: 1 },
  section: { marginVertical: spacing.l, marginHorizontal: -spacing.l },
});
