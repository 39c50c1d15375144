import { Pressable, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { corvaneTypographyWithoutFontScale } from '@/theme/corvane-typography';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { ONBOARDING_CURSOR_SIZE, ONBOARDING_DISPLAYED_HOURS } from './hour-picker-constants';
import { getCellWidth, getShownIndex } from './use-hour-cursor';

type LabelledCellProps = { index: number; selectedValue: SharedValue<number> };

const DOT_SIZE = 4;

/** Under a cell that has a label. It grows when the cursor comes over it. */
export function OnboardingPickNotificationsDot({
  index,
  selectedValue,
  horizontalOffset,
}: LabelledCellProps & { horizontalOffset: number }) {
  const { colorScheme, styles } = useStyles(createStyleSheet);
  const { primary, disabled } = commonColor[colorScheme].text;
  const isShown = useIsShown({ index, selectedValue });
  const lookStyle = useAnimatedStyle(() => ({
    backgroundColor: withTiming(isShown.value ? primary : disabled),
    transform: [{ scale: withTiming(isShown.value ? 2 : 1) }],
  }));
  const left = getCellWidth(horizontalOffset) - DOT_SIZE / 2 - ONBOARDING_CURSOR_SIZE / 1.5;
  return <Animated.View style={[styles.dot, { left }, lookStyle]} />;
}

/** Leads the cursor to its cell. */
export function OnboardingPickNotificationsDotText({
  index,
  selectedValue,
  onPress,
}: LabelledCellProps & { onPress: () => void }) {
  const { colorScheme, styles } = useStyles(createStyleSheet);
  const { primary, disabled } = commonColor[colorScheme].text;
  const isShown = useIsShown({ index, selectedValue });
  const colorStyle = useAnimatedStyle(() => ({ color: withTiming(isShown.value ? primary : disabled) }));
  const { hour, text } = ONBOARDING_DISPLAYED_HOURS[index];
  return (
    <Pressable role="button" accessibilityLabel={`${hour} ${text}`} onPress={onPress} style={styles.label}>
      <CorvaneText
        type="heading-20-semi-bold"
        {...LIMITED_GROWTH}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.hour}
      >
        {hour}
      </CorvaneText>
      <Animated.Text
        maxFontSizeMultiplier={LIMITED_GROWTH.maxFontSizeMultiplier}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.half, colorStyle]}
      >
        {text}
      </Animated.Text>
    </Pressable>
  );
}

const useIsShown = ({ index, selectedValue }: LabelledCellProps) =>
  useDerivedValue(() => getShownIndex(selectedValue.value) === index);

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    dot: {
      position: 'absolute',
      bottom: -28,
      width: DOT_SIZE,
      height: DOT_SIZE,
      borderRadius: DOT_SIZE / 2,
    },
    // Wider than its cell, which two digits and a half of the day don't fit into. All of it can be touched.
    label: {
      position: 'absolute',
      bottom: -75,
      left: -20,
      right: -20,
      paddingTop: 10,
      paddingBottom: 15,
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'center',
    },
    hour: { color: commonColor[colorScheme].text.primary },
    half: {
      ...corvaneTypographyWithoutFontScale['subtext-14-semi-bold'],
      marginLeft: 2,
      marginBottom: 1,
      fontSize: 12,
    },
  });
