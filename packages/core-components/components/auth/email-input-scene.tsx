/*
 * Asks for an e-mail address and hands it to `onContinue` once it is valid. The typed text lives
 * here, while loading and sending errors arrive as props. One message is shown at a time: an error
 * handed in comes before the local complaint about the address, and typing clears both. The button
 * and the keyboard's return key share `submit`, and `isModal` decides whether the template or the
 * scene itself draws the button.
 */
import { type ComponentRef, memo, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import { AUTH_STRINGS } from '../../strings/auth-strings';
import { GLOBAL_STRINGS } from '../../strings/global-strings';
import { spacing } from '../../tokens/spacing';
import { isValidEmail } from '../../utilities/validators';
import { ElevatedButton } from '../buttons/elevated-button';
import { CloseButton } from '../buttons/icon-buttons';
import { CoreTextInput } from '../inputs/core-text-input';
import { BottomSheetOpenScreenTemplate } from '../templates/bottom-sheet-open-screen-template';

type EmailInputSceneProps = {
  /** Read only as the scene comes into view. */
  initialEmail?: string;
  isLoading?: boolean;
  error?: string;
  /**
   * Gets the text just as it was typed, and only when `isValidEmail` accepts it.
   */
  onContinue: (email: string) => void;
  onClose: () => void;
  /** Puts Continue at the lower edge. */
  isModal?: boolean;
};

export const EmailInputScene = memo(function EmailInputScene({
  initialEmail = '',
  isLoading = false,
  error,
  onContinue,
  onClose,
  isModal = false,
}: EmailInputSceneProps) {
  const { styles, colors, theme } = useStyles(createEmailInputSceneStyles);
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const [email, setEmail] = useState(initialEmail);
  // True from an attempt to continue until the next change, so an address is not called invalid
  // while it is still being typed.
  const [hasTried, setHasTried] = useState(false);
  // A copy of the prop that typing can clear while the parent still holds its error.
  const [shownError, setShownError] = useState(error);
  const [givenError, setGivenError] = useState(error);
  // React allows a component to set its own state while rendering and renders again at once, so
  // the old message is not painted first. Only a change counts: an error that typing has cleared
  // returns when the prop takes a new value.
  if (givenError !== error) {
    setGivenError(error);
    setShownError(error);
  }

  const isValid = isValidEmail(email);
  // 'nobody' shows nothing while it is typed; after Continue, `hasTried` is true and `isValid`
  // false, so the invalid text appears.
  const message = shownError || (hasTried && !isValid ? AUTH_STRINGS.EMAIL_INPUT_ERROR_INVALID : undefined);

  function change(text: string) {
    setEmail(text);
    setShownError(undefined);
    setHasTried(false);
  }
  function submit() {
    setHasTried(true);
    // An invalid address stays here, and the focus returns to the field for correcting it.
    if (isValid) onContinue(email);
    else field.current?.focus();
  }
  // Built once for both places, so the label, the action and the disabled state agree wherever the
  // button is drawn.
  const continueButton = {
    label: isLoading ? GLOBAL_STRINGS.SENDING : GLOBAL_STRINGS.CONTINUE,
    onPress: submit,
    disabled: isLoading,
  };

  return (
    <BottomSheetOpenScreenTemplate
      title={AUTH_STRINGS.EMAIL_INPUT_TITLE}
      theme={theme}
      leftButton={<CloseButton variant="transparent" onPress={onClose} disabled={isLoading} />}
      primaryButton={isModal ? continueButton : undefined}
    >
      <View style={styles.content}>
        <CoreTextInput
          ref={field}
          isInsideBottomSheet
          value={email}
          onChangeText={change}
          placeholder={AUTH_STRINGS.EMAIL_INPUT_PLACEHOLDER}
          description={AUTH_STRINGS.EMAIL_INPUT_HELPER}
          hasError={!!message}
          errorMessage={message}
          disabled={isLoading}
          unfocusedBorderColor={colors.border.strong}
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="next"
          blurOnSubmit={false}
          onSubmitEditing={submit}
        />
        {!isModal && (
          <ElevatedButton isFullWidth theme={theme} onPress={continueButton.onPress} disabled={continueButton.disabled}>
            {continueButton.label}
          </ElevatedButton>
        )}
      </View>
    </BottomSheetOpenScreenTemplate>
  );
});
EmailInputScene.displayName = 'EmailInputScene';

export const createEmailInputSceneStyles = () => StyleSheet.create({ content: { gap: spacing['spacing-16'] } });
