import { type ComponentRef, useEffect, useRef } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { corvaneTypography } from '@/theme/corvane-typography';
import { spacing } from '@/theme/spacing';

import { useStyles } from '../use-styles';
import { getSelectedAnswerStyle } from './selected-answer-style';

type SurveyOtherAnswerInputProps = {
  /** The focus follows each change of it. */
  isSelected: boolean;
  initialText: string;
  onInputChange: (text: string) => void;
  /** May be called twice. */
  onInputBlur: () => void;
  onInputPress: () => void;
};

const { otherPlaceholder } = PAGES_STRINGS['bv.SetupWithLikesPage'].surveyComing;

/** An answer in one's own words. */
export function SurveyOtherAnswerInput({
  isSelected,
  initialText,
  onInputChange,
  onInputBlur,
  onInputPress,
}: SurveyOtherAnswerInputProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const wasSelected = useRef(isSelected);
  useEffect(() => {
    if (isSelected === wasSelected.current) return;
    wasSelected.current = isSelected;
    if (isSelected) field.current?.focus();
    else field.current?.blur();
  }, [isSelected]);
  return (
    <TextInput
      ref={field}
      defaultValue={initialText}
      allowFontScaling={false} // its type style has grown already
      aria-label={otherPlaceholder}
      placeholder={otherPlaceholder}
      placeholderTextColor={commonColor[colorScheme].text.disabled}
      returnKeyType="done"
      onChangeText={onInputChange}
      onTouchStart={onInputPress}
      onPointerDown={onInputPress} // a mouse starts no touch
      onEndEditing={onInputBlur}
      onBlur={onInputBlur}
      style={[styles.field, isSelected && styles.selected]}
    />
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    field: {
      ...corvaneTypography['heading-20-semi-bold'],
      alignSelf: 'center',
      width: screenWidth - 40,
      marginBottom: spacing.xl,
      paddingVertical: spacing.m,
      paddingHorizontal: spacing.l,
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: 20,
      textAlign: 'center',
      color: text.primary,
      backgroundColor: surfaces.top,
      outlineStyle: 'solid', // the border shows the focus; browsers ignore the width of their own style of outline
      outlineWidth: 0,
    },
    selected: getSelectedAnswerStyle(colorScheme),
  });
};
