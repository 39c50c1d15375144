import { memo, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { useLegibleRed } from '../../hooks/use-theme';
import { spacing } from '../../tokens/spacing';
import { CoreText } from '../core-text';
import { DigitBox } from './digit-box';
import { ErrorRegion } from './error-region';
import { SheetTextInput } from './sheet-text-input';

const LENGTH = 6;
const cells = Array.from({ length: LENGTH }, (_, index) => index);

type OTCInputProps = {
  value: string;
  onChange: (code: string) => void;
  error?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Six cells for a one-time code, beneath an invisible field that takes typing, pasting and autofill. */
export const OTCInput = memo(function OTCInput({ value, onChange, error, disabled = false, style }: OTCInputProps) {
  const { styles } = useStyles(createOTCInputStyles);
  const legibleRed = useLegibleRed();
  const [isFocused, setIsFocused] = useState(false);
  const selectedCell = isFocused ? Math.min(value.length, LENGTH - 1) : -1;

  return (
    <View style={[styles.container, style]}>
      <View>
        <View aria-hidden style={styles.cells}>
          {cells.map((cell) => (
            <DigitBox
              key={cell}
              value={value[cell]}
              isSelected={cell === selectedCell}
              hasError={!!error}
              disabled={disabled}
            />
          ))}
        </View>
        <SheetTextInput
          aria-label="6-digit verification code"
          aria-invalid={!!error}
          value={value}
          selection={{ start: value.length, end: value.length }}
          onChangeText={(text) => onChange(readCode(text, error ? value : ''))}
          onFocus={() => {
            setIsFocused(true);
            if (error) onChange('');
          }}
          onBlur={() => setIsFocused(false)}
          editable={!disabled}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          caretHidden
          selectionColor="transparent"
          style={styles.field}
        />
      </View>
      <ErrorRegion message={error}>
        {!!error && (
          <CoreText variant="body/14-regular" style={[styles.error, legibleRed]}>
            {error}
          </CoreText>
        )}
      </ErrorRegion>
    </View>
  );
});
OTCInput.displayName = 'OTCInput';

/** The digits of a text, whatever stands between them. What follows a whole refused code is the next one. */
export function readCode(text: string, refusedCode: string) {
  const digits = text.replace(/[^0-9]/g, '');
  const continues = refusedCode.length === LENGTH && digits.length > LENGTH && digits.startsWith(refusedCode);
  return (continues ? digits.slice(LENGTH) : digits).slice(0, LENGTH);
}

/** To a phone's screen reader a view without opacity isn't there. In a browser, autofill would colour the field. */
const UNSEEN = Platform.OS === 'web' ? { opacity: 0 } : { color: 'transparent' };

export const createOTCInputStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    container: { width: '100%' },
    cells: { flexDirection: 'row', justifyContent: 'flex-start', gap: spacing['spacing-4'] },
    field: { ...StyleSheet.absoluteFill, backgroundColor: 'transparent', ...UNSEEN },
    error: { marginTop: spacing['spacing-8'], textAlign: 'center', color: colors.destructive.primary },
  });
