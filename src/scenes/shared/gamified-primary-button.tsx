import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

export const GradientVariant = { DEFAULT: 'default', BOSS_BATTLE_RESULTS: 'boss_battle_results' } as const;
export type GradientVariant = (typeof GradientVariant)[keyof typeof GradientVariant];

type GamifiedPrimaryButtonProps = {
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  text?: string;
  gradientVariant?: GradientVariant;
  /** Without it the outline stays dark in the dark schemes too. */
  useColorScheme?: boolean;
};

const GRADIENTS = {
  default: { colors: ['#FF821B', '#DC0054'], start: { x: 0, y: 0 }, end: { x: 0, y: 1 } },
  boss_battle_results: { colors: ['#FEB90C', '#EF8C00'], start: { x: 0, y: 0 }, end: { x: 1, y: 1 } },
} as const;

/** Leads into a battle, and on from it. */
export function GamifiedPrimaryButton({
  onPress,
  containerStyle,
  text = ACTIONS_STRINGS.startBattle,
  gradientVariant = GradientVariant.DEFAULT,
  useColorScheme = true,
}: GamifiedPrimaryButtonProps) {
  const { styles } = useStyles(createStyleSheet, useColorScheme ? undefined : 'light');
  return (
    <PressableScale accessibilityLabel={text} onPress={onPress} style={[styles.button, containerStyle]}>
      <LinearGradient {...GRADIENTS[gradientVariant]} style={StyleSheet.absoluteFill} />
      <CorvaneText type="heading-18-extra-bold" numberOfLines={1} style={styles.text}>
        {text.toUpperCase()}
      </CorvaneText>
    </PressableScale>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    button: {
      width: screenWidth - 2 * spacing.l,
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing.l,
      borderRadius: 100,
      borderWidth: 1.5,
      borderBottomWidth: 4.5,
      borderColor: commonColor[colorScheme].text.primary,
      overflow: 'hidden',
    },
    text: {
      color: commonColor.light.text.inverted,
      textShadowColor: commonColor.light.text.primary,
      textShadowOffset: { width: 0, height: 3 },
      textShadowRadius: 0,
    },
  });
