import { StyleSheet } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

/** For a page whose title stands in its content, under the top bar. */
export function ScreenTitle({ text }: { text: string }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <CorvaneText type="heading-24-semi-bold" role="heading" style={styles.title}>
      {text}
    </CorvaneText>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    title: { marginTop: spacing.xs, marginHorizontal: spacing.l, color: commonColor[colorScheme].text.primary },
  });
