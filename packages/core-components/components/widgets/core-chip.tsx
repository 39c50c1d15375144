import { playImpact } from '@corvane/platform/haptics';
import { memo } from 'react';
import { Platform, Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { usePressValue } from '../../hooks/use-press-value';
import { useStyles } from '../../hooks/use-styles';
import { useCoreConfig } from '../../provider/core-context';
import { palettes, type ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { CoreText } from '../core-text';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);
const PRESS_SCALE = 0.97;

type CoreChipProps = {
  label: string;
  /** What a press reports; the label when absent. */
  value?: string;
  selected?: boolean;
  disabled?: boolean;
  theme?: ThemeName;
  /** Without it the chip can't be pressed. */
  onPress?: (value: string) => void;
  enableHaptics?: boolean;
  /** These four take the place of the chip's own styles. */
  containerStyle?: StyleProp<ViewStyle>;
  selectedContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
};

/** A tag that can be chosen. */
export const CoreChip = memo(function CoreChip({
  label,
  value = label,
  selected = false,
  disabled = false,
  theme,
  onPress,
  enableHaptics = true,
  containerStyle,
  selectedContainerStyle,
  textStyle,
  selectedTextStyle,
}: CoreChipProps) {
  const { styles } = useStyles(createCoreChipStyles, theme);
  const isDark = useCoreConfig().colorMode === 'dark';
  const look = isDark
    ? {
        container: styles.containerDark,
        containerSelected: styles.containerSelectedDark,
        text: styles.textDark,
        textSelected: styles.textSelectedDark,
      }
    : styles;
  const isInactive = disabled || !onPress;
  const { isPressed, pressIn, pressOut } = usePressValue(isInactive);
  const pressStyle = useAnimatedStyle(() => ({ transform: [{ scale: 1 - (1 - PRESS_SCALE) * isPressed.get() }] }));

  return (
    <AnimatedPressable
      role="button"
      aria-label={label}
      // A browser forbids "selected" on a button, and phones don't know "pressed".
      {...(Platform.OS === 'web' ? { 'aria-pressed': selected } : { 'aria-selected': selected })}
      disabled={isInactive}
      onPressIn={pressIn}
      onPressOut={pressOut}
      onPress={() => {
        if (enableHaptics) void playImpact('light');
        onPress?.(value);
      }}
      style={[
        containerStyle ?? look.container,
        selected && (selectedContainerStyle ?? look.containerSelected),
        disabled && styles.containerDisabled,
        pressStyle,
      ]}
    >
      <CoreText
        variant="body/14-regular"
        theme={theme}
        style={selected ? (selectedTextStyle ?? look.textSelected) : (textStyle ?? look.text)}
      >
        {label}
      </CoreText>
    </AnimatedPressable>
  );
});
CoreChip.displayName = 'CoreChip';

export function createCoreChipStyles() {
  const { Gray, white } = palettes;
  const pill = {
    paddingVertical: spacing['spacing-8'],
    paddingHorizontal: spacing['spacing-16'],
    borderRadius: 999,
    borderWidth: 1,
  };
  return StyleSheet.create({
    container: { ...pill, backgroundColor: Gray[100], borderColor: Gray[300] },
    containerDark: { ...pill, backgroundColor: Gray[900], borderColor: Gray[700] },
    containerSelected: { backgroundColor: Gray[800], borderColor: Gray[800] },
    containerSelectedDark: { backgroundColor: Gray[100], borderColor: Gray[100] },
    containerDisabled: { opacity: 0.5 },
    text: { color: Gray[900] },
    textDark: { color: Gray[100] },
    textSelected: { color: white },
    textSelectedDark: { color: Gray[900] },
  });
}
