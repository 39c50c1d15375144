import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneChip } from '@/ui/corvane-chip';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

type TooltipDescriptionComponentProps = {
  title: string;
  description: ReactNode;
  buttonTitle: string;
  onButtonPress: () => void;
  currentStep: number;
  totalSteps: number;
  /** Without it the tip can't be closed. */
  onClosePress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One of several tips, each of which leads to the next. */
export function TooltipDescriptionComponent({
  title,
  description,
  buttonTitle,
  onButtonPress,
  currentStep,
  totalSteps,
  onClosePress,
  containerStyle,
}: TooltipDescriptionComponentProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={[styles.card, containerStyle]}>
      <View style={styles.row}>
        <CorvaneText type="heading-18-semi-bold" style={styles.title}>
          {title}
        </CorvaneText>
        <CorvaneText type="subtext-14-regular" style={styles.step}>
          {currentStep} of {totalSteps}
        </CorvaneText>
      </View>
      <CorvaneText style={styles.description}>{description}</CorvaneText>
      <View style={[styles.row, styles.actions]}>
        <CorvaneChip title={buttonTitle} inactiveColors={CHIP_COLORS} onPress={onButtonPress} />
        {onClosePress && (
          <PressableScale activeScale={1} hitSlop={spacing.s} onPress={onClosePress}>
            <CorvaneText type="subtext-14-semi-bold" style={styles.close}>
              {ACTIONS_STRINGS.close}
            </CorvaneText>
          </PressableScale>
        )}
      </View>
    </View>
  );
}

const GREEN = commonColor.light.success.primary;
const CHIP_COLORS = { backgroundColor: GREEN, borderColor: GREEN, textColor: commonColor.dark.text.primary };

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    card: {
      gap: spacing.s,
      padding: spacing.m,
      borderRadius: borderRadius.medium,
      backgroundColor: colorScheme === 'light' ? surfaces.background : surfaces.surface,
    },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s },
    actions: { alignItems: 'center' },
    title: { flexShrink: 1, color: text.primary },
    step: { flexShrink: 0, color: text.disabled },
    description: { color: text.primary },
    close: { color: GREEN },
  });
};
