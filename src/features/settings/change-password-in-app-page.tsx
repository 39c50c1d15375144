/*
 * Renders a form with two password fields and one footer button, and sends the new password once
 * both entries agree and pass validation. A press closes the keyboard, turns the button off and,
 * after a short delay, runs the local checks; the request goes out only if these find nothing. One
 * error text serves both fields: the first merely takes on its error state, the second shows the
 * words. Success closes the page and then shows a toast.
 */
import { dismissKeyboard } from '@corvane/platform/keyboard';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';

import { changeUserPassword } from '@/api/social-calls';
import { PasswordEyeHideSvg, PasswordEyeSvg } from '@/artwork/drawings';
import { overlayController } from '@/foundation/controller-slots';
import { validateSignUpPassword } from '@/foundation/texts/validators';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUserId } from '@/store/profile/profile-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { NewPasswordField } from '@/ui/text-field';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';
import { useTimers } from '@/ui/use-timers';

import { KeyboardFooterButton } from './keyboard-footer-button';
import { ScreenTitle } from './screen-title';
import { SettingsScreen } from './settings-screen';

const TEXTS = PAGES_STRINGS['bv.ChangePasswordInAppPage'];

/** The keyboard goes first. */
const CHECK_DELAY_MS = 100;

export function ChangePasswordInAppPage() {
  const userId = useAppSelector(selectCurrentUserId) ?? -1;
  const [newPassword, setNewPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');
  const [secureTextEntry, setSecureTextEntry] = useState(true);
  const [errorText, setErrorText] = useState<string>();
  const [isButtonDisabled, setIsButtonDisabled] = useState(true);
  // Kept apart from `isButtonDisabled`: an edit during the request may turn that one off again,
  // while this one still holds the button until the answer is in.
  const [isChanging, setIsChanging] = useState(false);
  const confirmField = useRef<TextInputInstance>(null);
  const { closePage, isOpen } = useClosePage();
  const { later } = useTimers();

  // Builds the change handler of either field. An edit drops the error, which was about the former
  // text. The button looks only at the text just typed: one character in either field turns it on
  // even if the other is empty, and `findFault` then reports the difference.
  const edit = (setPassword: (text: string) => void) => (text: string) => {
    setPassword(text);
    setErrorText(undefined);
    setIsButtonDisabled(text === '');
  };

  function submit() {
    dismissKeyboard();
    setIsButtonDisabled(true);
    setIsChanging(true);
    // The callback keeps both passwords as they were at the press, so the text that is checked is
    // also the text that `change` sends, even if a field is edited during the delay.
    later(async () => {
      // `change` runs only if `findFault` gives undefined. It gives undefined itself on success,
      // which leaves no error, and the default text on failure.
      const error = findFault(newPassword, confirmPassword) ?? (await change());
      setErrorText(error);
      setIsChanging(false);
    }, CHECK_DELAY_MS);
  }

  async function change() {
    try {
      await changeUserPassword({ userId, newPassword });
    } catch {
      // An error below the field can't be seen once the page has closed, so a toast tells it then.
      if (!isOpen()) overlayController?.showToast({ type: 'error-toast', errorText: TEXTS.defaultError });
      return TEXTS.defaultError;
    }
    // Stands after the try block, so that a throw from here on isn't taken for a refused password.
    closePage();
    overlayController?.showToast({ type: 'success-toast', successText: TEXTS.successText });
  }

  const field = {
    secureTextEntry,
    containerStyle: styles.field,
    rightComponent: <Eye isHidden={secureTextEntry} onPress={() => setSecureTextEntry(!secureTextEntry)} />,
  };

  return (
    <SettingsScreen
      pageName="bv.ChangePasswordInAppPage"
      contentStyle={styles.content}
      footer={
        <KeyboardFooterButton text={TEXTS.buttonText} isDisabled={isButtonDisabled || isChanging} onPress={submit} />
      }
    >
      <ScreenTitle text={TEXTS.title} />
      <NewPasswordField
        {...field}
        label={TEXTS.newPassword}
        hasError={errorText !== undefined}
        value={newPassword}
        onChangeText={edit(setNewPassword)}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmField.current?.focus()}
      />
      <NewPasswordField
        {...field}
        ref={confirmField}
        label={TEXTS.confirmPassword}
        error={errorText}
        value={confirmPassword}
        onChangeText={edit(setConfirmPassword)}
        returnKeyType="done"
      />
    </SettingsScreen>
  );
}

/**
 * Compares before it validates: "abc" and "abd" give the text about different passwords, however
 * short they are, and only equal entries reach the validator.
 */
function findFault(newPassword: string, confirmPassword: string) {
  if (newPassword !== confirmPassword) return TEXTS.differentPasswordsError;
  return validateSignUpPassword(newPassword) ? undefined : TEXTS.smallPasswordError;
}

/** Shows or hides both passwords. */
function Eye({ isHidden, onPress }: { isHidden: boolean; onPress: () => void }) {
  const { colorScheme } = useStyles();
  const Drawing = isHidden ? PasswordEyeSvg : PasswordEyeHideSvg;
  return (
    <IconButton accessibilityLabel={isHidden ? TEXTS.show : TEXTS.hide} hitSlop={10} onPress={onPress}>
      <Drawing width={16} height={16} fill={commonColor[colorScheme].text.primary} />
    </IconButton>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 100 },
  field: { marginTop: spacing.xl, marginHorizontal: spacing.l },
});
