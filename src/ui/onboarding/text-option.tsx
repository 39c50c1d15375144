import { type ReactElement, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { allColors } from '@/theme/all-colors';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';

import { useStyles } from '../use-styles';
import { AnswerPressable } from './answer-pressable';
import { getSelectedAnswerStyle } from './selected-answer-style';

export type TextOptionState = 'normal' | 'active';

type TextOptionProps = {
  leftComponent?: ReactElement;
  rightComponent?: ReactElement;
  /** Told the state that a row on its own would now be in. */
  onPress: (state: TextOptionState) => void;
  /** How it looks while it is chosen. */
  active?: StyleProp<ViewStyle>;
  /** Without it each press chooses the row, or lets it go. */
  isSelected?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const REPEAT_MS = 50;

/** A row that can be chosen. */
export function TextOption({
  leftComponent = <View />,
  rightComponent,
  onPress,
  active,
  isSelected,
  containerStyle,
}: TextOptionProps) {
  const { styles } = useStyles(createStyleSheet);
  const [state, setState] = useState<TextOptionState>('normal');
  const hasJustBeenPressed = useRef(false);
  const isShownSelected = isSelected ?? state === 'active';

  function press() {
    if (hasJustBeenPressed.current) return;
    hasJustBeenPressed.current = true;
    setTimeout(() => (hasJustBeenPressed.current = false), REPEAT_MS);
    const nextState = state === 'active' ? 'normal' : 'active';
    setState(nextState);
    onPress(nextState);
  }

  return (
    <AnswerPressable
      role={isSelected === undefined ? 'checkbox' : 'radio'}
      isSelected={isShownSelected}
      delayOnPressOut={200}
      onPress={press}
      style={[styles.row, isShownSelected && (active ?? styles.selected), containerStyle]}
    >
      {leftComponent}
      {rightComponent}
    </AnswerPressable>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      width: '100%',
      minHeight: 72,
      paddingHorizontal: spacing.m,
      paddingVertical: spacing.l,
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: borderRadius.medium,
      backgroundColor: commonColor[colorScheme].surfaces.top,
    },
    selected: getSelectedAnswerStyle(colorScheme, allColors.green),
  });
