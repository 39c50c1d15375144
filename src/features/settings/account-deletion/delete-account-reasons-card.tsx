import { useEffect, useRef } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';

import { DeleteAccountReason } from '@/foundation/enumerations';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { corvaneTypography } from '@/theme/corvane-typography';
import { borderRadius, spacing } from '@/theme/spacing';
import { CheckboxRow } from '@/ui/checkbox-row';
import { useStyles } from '@/ui/use-styles';

const FOCUS_DELAY_MS = 100;
const { textInputPlaceholder } = PAGES_STRINGS['bv.DeleteAccountPage'];

type DeleteAccountReasonsCardProps = {
  /** The checked ones. */
  reasons: DeleteAccountReason[];
  onReasonPressed: (reason: DeleteAccountReason) => void;
  explanation: string;
  setExplanation: (text: string) => void;
  isTextInputEnabled: boolean;
};

export function DeleteAccountReasonsCard({
  reasons,
  onReasonPressed,
  explanation,
  setExplanation,
  isTextInputEnabled,
}: DeleteAccountReasonsCardProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const input = useRef<TextInputInstance>(null);
  useEffect(() => {
    if (!isTextInputEnabled) return;
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isTextInputEnabled]);

  return (
    <View style={styles.card}>
      {Object.values(DeleteAccountReason).map((reason) => (
        <CheckboxRow
          key={reason}
          text={reason}
          textType="body-16-regular"
          checked={reasons.includes(reason)}
          onPress={() => onReasonPressed(reason)}
        />
      ))}
      <TextInput
        ref={input}
        allowFontScaling={false} // its type style has grown already
        multiline
        submitBehavior="newline"
        returnKeyType="done"
        editable={isTextInputEnabled}
        value={explanation}
        onChangeText={setExplanation}
        accessibilityLabel={textInputPlaceholder}
        placeholder={textInputPlaceholder}
        placeholderTextColor={commonColor[colorScheme].text.disabled}
        style={[styles.input, isTextInputEnabled && styles.enabledInput]}
      />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    card: {
      gap: spacing.xs,
      padding: spacing.m,
      borderRadius: borderRadius.small,
      backgroundColor: surfaces.surface,
    },
    input: {
      ...corvaneTypography['heading-16-regular'],
      height: 128,
      padding: spacing.s,
      borderRadius: borderRadius.small,
      textAlignVertical: 'top',
      color: text.primary,
      backgroundColor: surfaces.background,
    },
    enabledInput: { backgroundColor: surfaces.top },
  });
};
