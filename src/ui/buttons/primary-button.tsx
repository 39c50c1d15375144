import { getScreenSize } from '@corvane/platform/window-size';
import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { commonColor, type ColorScheme } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { spacing } from '@/theme/spacing';

import { CorvaneText, LIMITED_GROWTH } from '../corvane-text';
import { useStyles } from '../use-styles';
import { BrenvikButton } from './brenvik-button';
import { PRIMARY_BUTTON_HEIGHT } from './page-paddings';

export type PrimaryButtonState = 'enabled' | 'loading' | 'disabled';

export type PrimaryButtonWidthType = 'fixed' | 'auto';

export type PrimaryButtonProps = {
  text?: string;
  state?: PrimaryButtonState;
  widthType?: PrimaryButtonWidthType;
  textType?: CorvaneTextType;
  textStyle?: StyleProp<TextStyle>;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Joins the container's style while the button is disabled. */
  disabledButtonStyle?: StyleProp<ViewStyle>;
  /** Of the pressable around the box. */
  outerContainerStyle?: StyleProp<ViewStyle>;
  colorScheme?: ColorScheme;
  onPress?: () => void;
  useGestureHandler?: boolean;
  withShadow?: boolean;
  shadowBorderColor?: ColorValue;
  testID?: string;
  accessibilityLabel?: string;
};

/** As the screen was at the start. */
const FIXED_WIDTH = getScreenSize().width - 64;

/** The main action of a page or a drawer. */
export function PrimaryButton({
  text,
  state = 'enabled',
  widthType = 'fixed',
  textType = 'heading-18-bold',
  textStyle,
  leftComponent,
  rightComponent,
  containerStyle,
  outerContainerStyle,
  colorScheme,
  accessibilityLabel = text,
  ...buttonProps
}: PrimaryButtonProps) {
  const { styles } = useStyles(createStyleSheet, colorScheme);
  const isFixed = widthType === 'fixed';

  const row = (
    <View style={[styles.row, !isFixed && styles.autoRow]}>
      {leftComponent && <View style={styles.left}>{leftComponent}</View>}
      <View style={styles.textBox}>
        <CorvaneText type={textType} numberOfLines={1} {...LIMITED_GROWTH} style={[styles.text, textStyle]}>
          {text}
        </CorvaneText>
      </View>
      {rightComponent && <View style={styles.right}>{rightComponent}</View>}
    </View>
  );

  return (
    <View style={styles.wrapper}>
      <BrenvikButton
        {...buttonProps}
        {...{ colorScheme, accessibilityLabel }}
        isLoading={state === 'loading'}
        isDisabled={state !== 'enabled'}
        titleComponent={row}
        titleContainerStyle={styles.titleContainer}
        buttonStyle={[styles.box, isFixed ? styles.fixedBox : styles.autoBox, containerStyle]}
        buttonContentStyle={[isFixed ? styles.fixedContent : styles.autoContent, outerContainerStyle]}
      />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    wrapper: { width: '100%', position: 'relative' },
    box: {
      height: PRIMARY_BUTTON_HEIGHT,
      borderRadius: PRIMARY_BUTTON_HEIGHT / 2,
      alignItems: 'center',
      justifyContent: 'center',
    },
    fixedBox: { width: FIXED_WIDTH },
    autoBox: { width: '100%' },
    fixedContent: { height: PRIMARY_BUTTON_HEIGHT, alignItems: 'center', justifyContent: 'center' },
    autoContent: { height: PRIMARY_BUTTON_HEIGHT, width: '100%' },
    titleContainer: { maxWidth: '100%' },
    row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.xl },
    autoRow: { paddingHorizontal: spacing.xs },
    textBox: { flexShrink: 1 },
    text: { color: commonColor[colorScheme].text.inverted },
    left: { marginRight: spacing.xs },
    right: { marginLeft: spacing.xs },
  });
