import { memo, useMemo } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { useCoreConfig } from '../../provider/core-context';
import { type ColorMode, palettes } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import { fieldText } from './field-text';
import { InputNotes, type InputNotesProps } from './input-notes';
import { type TextFieldProps, useTextField } from './text-field';

type CoreTextInputProps = TextFieldProps & InputNotesProps & { unfocusedBorderColor?: ColorValue };

/** A tall text field. */
export const CoreTextInput = memo(function CoreTextInput({
  errorMessage,
  containerStyle,
  inputStyle,
  description,
  unfocusedBorderColor = 'transparent',
  ...props
}: CoreTextInputProps) {
  const { hasError, theme } = props;
  const { colorMode } = useCoreConfig();
  const createStyles = useMemo(
    () => (context: StyleContext) => createCoreTextInputStyles(context, { colorMode }),
    [colorMode],
  );
  const { styles } = useStyles(createStyles, theme);
  const { InputComponent, fieldProps, borderColor = unfocusedBorderColor } = useTextField(props);
  return (
    <View style={[styles.container, containerStyle]}>
      <InputComponent {...fieldProps} style={[styles.input, { borderColor }, inputStyle]} />
      <InputNotes {...{ description, hasError, errorMessage, theme }} />
    </View>
  );
});
CoreTextInput.displayName = 'CoreTextInput';

export const createCoreTextInputStyles = ({ colors }: StyleContext, { colorMode }: { colorMode?: ColorMode }) =>
  StyleSheet.create({
    container: { width: '100%' },
    input: {
      minHeight: 56,
      padding: spacing['spacing-16'],
      borderWidth: 2,
      borderRadius: radius['radius-card'],
      backgroundColor: colorMode === 'dark' ? palettes.Gray[1000] : palettes.white,
      ...fieldText,
      color: colors.text.primary,
    },
  });
