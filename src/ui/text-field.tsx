import { useLiveMessage } from '@corvane/platform/use-live-message';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { corvaneTypography, type CorvaneTextType } from '@/theme/corvane-typography';
import { spacing } from '@/theme/spacing';

import { CorvaneText } from './corvane-text';
import { useStyles } from './use-styles';

export type TextFieldProps = ComponentProps<typeof TextInput> & {
  /** Stands above the field. Without one, the placeholder names the field. */
  label?: string;
  /** Stands under the field, and is spoken when it appears. */
  error?: string;
  errorType?: CorvaneTextType;
  /** Marks the field alone, for an error that stands elsewhere. */
  hasError?: boolean;
  /** At the right end of the line. */
  rightComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A line to write on, thicker while the field has the focus and red while something is wrong with the text. */
export function TextField({
  label,
  error,
  errorType = 'subtext-14-regular',
  hasError = Boolean(error),
  rightComponent,
  containerStyle,
  style,
  onFocus,
  onBlur,
  ...inputProps
}: TextFieldProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const [isFocused, setIsFocused] = useState(false);
  const live = useLiveMessage(error);
  return (
    <View style={containerStyle}>
      {label && (
        <CorvaneText type="subtext-14-semi-bold" style={styles.label}>
          {label}
        </CorvaneText>
      )}
      <View style={styles.row}>
        <TextInput
          allowFontScaling={false} // its type style has grown already
          accessibilityLabel={label ?? inputProps.placeholder}
          aria-invalid={hasError}
          placeholderTextColor={commonColor[colorScheme].text.disabled}
          {...inputProps}
          style={[styles.input, style]}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
        />
        {rightComponent}
        <View style={[styles.line, isFocused && styles.thickLine, hasError && styles.errorLine]} />
      </View>
      {Boolean(error) && (
        <CorvaneText {...live} type={errorType} style={styles.error}>
          {error}
        </CorvaneText>
      )}
    </View>
  );
}

/** For a password that is being chosen: password managers offer one, and keep it. */
export const NewPasswordField = (props: TextFieldProps) => (
  <TextField secureTextEntry autoCapitalize="none" autoCorrect={false} autoComplete="new-password" {...props} />
);

const { primary: red } = commonColor.light.error;

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text, error } = commonColor[colorScheme];
  return StyleSheet.create({
    label: { color: text.secondary },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
    input: {
      ...corvaneTypography['heading-20-regular'],
      flex: 1,
      minWidth: 0, // a browser's field is never narrower than twenty letters otherwise
      minHeight: 48,
      paddingVertical: spacing.xs,
      color: text.secondary,
      // The line shows the focus. Browsers ignore the width of their own style of outline.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    line: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 1, backgroundColor: text.primary },
    thickLine: { height: 2 },
    errorLine: { height: 2, backgroundColor: red },
    error: { marginTop: spacing.xxs, color: error.text },
  });
};
