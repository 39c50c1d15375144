import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { ColorScheme } from '@/theme/common-color';
import { useStyles } from '@/ui/use-styles';

const GRADIENTS: Record<ColorScheme, readonly [string, string]> = {
  light: ['#F7C788', '#F1EFEA'],
  dark: ['#2C4C7B', '#1F252E'],
  'dark-oled': ['#000000', '#000000'],
};

/** What a chapter's questions stand on, in its quizzes as on a slide. */
export function QuestionBackground({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { colorScheme } = useStyles();
  return (
    <LinearGradient colors={GRADIENTS[colorScheme]} style={[styles.scene, style]}>
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ scene: { flex: 1, overflow: 'hidden' } });
