import type { ReactNode } from 'react';
import { type AccessibilityProps, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AddSvg, CaretRightSvg, CheckSvg, CloseSvg, DownArrowSvg } from '@/artwork/drawings';
import { commonColor, type ColorScheme } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { spacing } from '@/theme/spacing';

import { PressableScale } from './buttons/pressable-scale';
import { CorvaneText } from './corvane-text';
import { useStyles } from './use-styles';

export const BRENVIK_CHIP_HEIGHT = 36;

const TOUCH_MARGIN = { top: 4, bottom: 4 };

export type ChipState = 'active' | 'inactive';

export type ChipRightDetailType = 'add' | 'check' | 'dropdown' | 'remove' | 'see-more' | 'numeric';

export type ChipColors = { backgroundColor?: string; borderColor?: string; textColor?: string };

export type CorvaneChipProps = AccessibilityProps & {
  title: string;
  colorScheme?: ColorScheme;
  titleWeight?: 'semi-bold' | 'regular';
  /** Takes the place of the type that the weight chooses. */
  titleTextSize?: CorvaneTextType;
  leftComponent?: ReactNode;
  rightDetailType?: ChipRightDetailType;
  /** Takes the place of the detail. */
  rightComponent?: ReactNode;
  /** Shown by the detail "numeric". */
  detailNumber?: number;
  state?: ChipState;
  activeColors?: ChipColors;
  inactiveColors?: ChipColors;
  disableBorder?: boolean;
  disableBackground?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  useGestureHandler?: boolean;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

const DETAILS = {
  add: AddSvg,
  check: CheckSvg,
  dropdown: DownArrowSvg,
  remove: CloseSvg,
  'see-more': CaretRightSvg,
};

export function CorvaneChip({
  title,
  colorScheme: forcedColorScheme,
  titleWeight = 'regular',
  titleTextSize = titleWeight === 'semi-bold' ? 'body-16-semi-bold' : 'body-16-regular',
  leftComponent,
  rightDetailType,
  rightComponent,
  detailNumber,
  state = 'inactive',
  activeColors,
  inactiveColors,
  disableBorder = false,
  disableBackground = false,
  disabled = false,
  containerStyle,
  ...pressableProps
}: CorvaneChipProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet, forcedColorScheme);
  const { backgroundColor, borderColor, textColor } = (state === 'active' ? activeColors : inactiveColors) ?? {};
  const detailColor =
    (state === 'active' ? borderColor : inactiveColors?.textColor) ?? commonColor[colorScheme].text.secondary;

  return (
    <PressableScale
      hitSlop={TOUCH_MARGIN}
      {...pressableProps}
      disabled={disabled || !pressableProps.onPress}
      style={[
        styles.chip,
        rightDetailType && styles.withDetail,
        backgroundColor !== undefined && { backgroundColor },
        borderColor !== undefined && { borderColor },
        disableBorder && { borderColor: 'transparent' },
        disableBackground && { backgroundColor: 'transparent' },
        containerStyle,
      ]}
    >
      {leftComponent && <View style={[styles.slot, styles.left]}>{leftComponent}</View>}
      <View style={[styles.slot, styles.label]}>
        <CorvaneText
          type={titleTextSize}
          allowFontScaling={false}
          style={[styles.title, textColor && { color: textColor }]}
        >
          {title}
        </CorvaneText>
      </View>
      {(rightDetailType || rightComponent) && (
        <View style={rightDetailType && [styles.slot, styles.right]}>
          {rightComponent ?? (
            <Detail type={rightDetailType} color={detailColor} number={detailNumber} styles={styles} />
          )}
        </View>
      )}
    </PressableScale>
  );
}

type DetailProps = {
  type?: ChipRightDetailType;
  color: string;
  number?: number;
  styles: ReturnType<typeof createStyleSheet>;
};

function Detail({ type, color, number, styles }: DetailProps) {
  if (type === 'numeric') {
    if (number === undefined) return null;
    return (
      <View style={styles.badge}>
        <CorvaneText allowFontScaling={false} style={styles.badgeText}>
          {number}
        </CorvaneText>
      </View>
    );
  }
  const Drawing = type && DETAILS[type];
  return Drawing && <Drawing width={16} height={16} fill={color} />;
}

export const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: BRENVIK_CHIP_HEIGHT,
      borderRadius: 32,
      paddingHorizontal: spacing.xs,
      borderWidth: 1,
      backgroundColor: surfaces.top,
      borderColor: surfaces.top,
    },
    withDetail: { paddingRight: spacing.s },
    slot: { height: '100%', justifyContent: 'center' },
    left: { marginRight: spacing.xxs },
    label: { marginHorizontal: spacing.xxs },
    right: { marginLeft: spacing.xs },
    title: { color: text.primary },
    badge: {
      alignSelf: 'center',
      paddingHorizontal: spacing.xs,
      borderRadius: 16,
      backgroundColor: surfaces.background,
    },
    badgeText: { color: text.secondary },
  });
};
