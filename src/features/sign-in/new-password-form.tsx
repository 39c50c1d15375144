import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { updateUserPassword } from '@/api/user-calls';
import { useSafeAreaDimensions } from '@/foundation/device/layout-hooks';
import { validatePassword, validateSignUpPassword } from '@/foundation/texts/validators';
import { TOASTS_CONTROLLER } from '@/foundation/toasts-controller';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { NewPasswordField } from '@/ui/text-field';
import { useStyles } from '@/ui/use-styles';

type NewPasswordFormProps = { uid: string; token: string; onSuccess: () => void; onInvalidLink: () => void };

const { content, matchErrors } = PAGES_STRINGS['bv.ForgotPasswordPage'];
const { title, subtitle, step1, step2, newPassword, confirmPassword, button } = content.changePasswordScreen;

export function NewPasswordForm({ uid, token, onSuccess, onInvalidLink }: NewPasswordFormProps) {
  const { styles } = useStyles(createStyleSheet);
  const [firstPassword, setFirstPassword] = useState('');
  const [secondPassword, setSecondPassword] = useState('');
  const [showLengthError, setShowLengthError] = useState(false);
  const [showMatchError, setShowMatchError] = useState(false);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const secondField = useRef<ComponentRef<typeof TextInput>>(null);
  const spacer = useKeyboardSpacer();
  const isTooShort = !validateSignUpPassword(firstPassword);
  const isDifferent = firstPassword !== secondPassword;

  async function submit() {
    if (isTooShort) return setShowLengthError(true);
    if (isDifferent) return setShowMatchError(true);
    setIsSubmitting(true);
    try {
      const { status } = await updateUserPassword(uid, token, firstPassword);
      if (status === 'error') onInvalidLink();
      else onSuccess();
    } catch {
      setIsSubmitting(false);
      TOASTS_CONTROLLER.showToast({ type: 'error-toast', errorText: COMMON_STRINGS.somethingWentWrong });
    }
  }

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.content}
    >
      <CorvaneText type="heading-20-semi-bold" role="heading" style={styles.title}>
        {title}
      </CorvaneText>
      <CorvaneText type="body-16-regular" style={styles.text}>
        {subtitle}
      </CorvaneText>
      {[step1, step2].map((rule) => (
        <View key={rule} style={styles.rule}>
          <CorvaneText aria-hidden style={styles.bullet}>
            ⬤
          </CorvaneText>
          <CorvaneText type="body-16-regular" style={[styles.text, styles.ruleText]}>
            {rule}
          </CorvaneText>
        </View>
      ))}
      <NewPasswordField
        placeholder={newPassword}
        value={firstPassword}
        error={showLengthError ? matchErrors.passwordLength : undefined}
        autoFocus
        returnKeyType="next"
        submitBehavior="submit"
        containerStyle={styles.field}
        style={styles.input}
        onChangeText={(text) => {
          if (!validatePassword(text)) return;
          setFirstPassword(text);
          setShowLengthError(false);
          setShowMatchError(false);
        }}
        onSubmitEditing={() => {
          setShowLengthError(isTooShort);
          secondField.current?.focus();
        }}
        onFocus={spacer.open}
        onBlur={() => {
          if (firstPassword) setShowLengthError(isTooShort);
          spacer.close();
        }}
      />
      <NewPasswordField
        ref={secondField}
        placeholder={confirmPassword}
        value={secondPassword}
        error={showMatchError ? matchErrors.passwordMatch : undefined}
        returnKeyType="done"
        containerStyle={styles.field}
        style={styles.input}
        onChangeText={(text) => {
          if (!validatePassword(text)) return;
          setSecondPassword(text);
          setShowMatchError(false);
        }}
        onSubmitEditing={() => setShowMatchError(isDifferent)}
        onFocus={spacer.open}
        onBlur={() => {
          setShowMatchError(isDifferent && secondPassword !== '');
          spacer.close();
        }}
      />
      <PrimaryButton text={button} widthType="auto" state={isSubmitting ? 'loading' : 'enabled'} onPress={submit} />
      <Animated.View style={spacer.style} />
    </ScrollView>
  );
}

const KEYBOARD_HEIGHT = 300;
const SPACER_TIMING = { duration: 500, easing: Easing.bezier(0.33, 0.1, 0, 1) };

/** Room to scroll the fields above the keyboard. */
function useKeyboardSpacer() {
  const { bottomSpace } = useSafeAreaDimensions();
  const height = useSharedValue(0);
  return {
    open: () => height.set(withTiming(bottomSpace + KEYBOARD_HEIGHT, SPACER_TIMING)),
    close: () => height.set(withTiming(0, SPACER_TIMING)),
    style: useAnimatedStyle(() => ({ height: height.value })),
  };
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { primary } = commonColor[colorScheme].text;
  return StyleSheet.create({
    content: { alignItems: 'center', paddingHorizontal: spacing.xl, paddingBottom: spacing.xl },
    title: { marginTop: 50, marginBottom: 30, color: primary },
    text: { alignSelf: 'flex-start', color: primary },
    rule: { flexDirection: 'row', alignSelf: 'stretch', gap: spacing.xs },
    ruleText: { flex: 1 },
    bullet: { fontSize: scaleToFontSettings(10), lineHeight: scaleToFontSettings(22), color: primary },
    input: { fontSize: scaleToFontSettings(18) }, // the longer placeholder fits a small screen
    field: { width: '90%', marginVertical: spacing.s },
  });
};
