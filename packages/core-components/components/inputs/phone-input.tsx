import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { radius, spacing } from '../../tokens/spacing';
import { CoreText } from '../core-text';
import { InputNotes, type InputNotesProps } from './input-notes';
import { FieldRow, type TextFieldProps, useTextField } from './text-field';

type PhoneInputProps = TextFieldProps &
  InputNotesProps & {
    /** Shown only: the text is the number without it. */
    dialingCode?: string;
    flag?: ReactNode;
  };

export const PhoneInput = memo(function PhoneInput({
  dialingCode = '+40',
  flag,
  placeholder = 'Your phone number',
  errorMessage,
  containerStyle,
  inputStyle,
  description,
  ...props
}: PhoneInputProps) {
  const { hasError, disabled, theme } = props;
  const { styles } = useStyles(createPhoneInputStyles, theme);
  const field = useTextField({ placeholder, keyboardType: 'phone-pad', ...props });
  return (
    <View style={[styles.container, containerStyle]}>
      <FieldRow
        {...{ field, inputStyle, disabled, theme }}
        left={
          <>
            <View style={styles.prefix}>
              {flag}
              <CoreText variant="heading/16-semibold" style={styles.dialingCode}>
                {dialingCode}
              </CoreText>
            </View>
            <View style={styles.divider} />
          </>
        }
      />
      <InputNotes {...{ description, hasError, errorMessage, theme }} />
    </View>
  );
});
PhoneInput.displayName = 'PhoneInput';

export const createPhoneInputStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    container: { width: '100%' },
    prefix: { flexDirection: 'row', alignItems: 'center', gap: spacing['spacing-8'] },
    dialingCode: { color: colors.text.secondary },
    divider: {
      width: 1,
      height: 24,
      borderRadius: radius['radius-extra-rounded'],
      backgroundColor: colors.surface.underground,
    },
  });
