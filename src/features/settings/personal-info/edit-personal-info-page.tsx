/*
 * Lets the user edit one text and save it, with the save button in the screen's header. A press
 * passes the text through handleEditUserProfile and findFault, and only a text without a fault is
 * dispatched to the server. The thunk then either closes the page or hands a message back to
 * showFailure. The error under the field and the saving flag are local state, so each opened
 * editor starts without them.
 */
import { dismissKeyboard } from '@corvane/platform/keyboard';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { ACTIVE_OPACITY } from '@/foundation/constants';
import { overlayController } from '@/foundation/controller-slots';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { DevelopersOnly } from '@/navigation/developers-only';
import { navigateToAlertPage } from '@/navigation/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateUserProfile } from '@/store/profile/account-thunks';
import { selectUserProfileData } from '@/store/profile/profile-selectors';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { LoadingIndicator } from '@/ui/loading-indicator';
import { TextField } from '@/ui/text-field';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

import { ScreenTitle } from '../screen-title';
import { SettingsScreen } from '../settings-screen';
import {
  findFault,
  handleEditUserProfile,
  isDeveloperSetting,
  type PersonalInfoType,
} from './handle-edit-user-profile';

/**
 * A missing initialInput counts as empty text, so the save button stays disabled until something
 * is typed.
 */
type EditPersonalInfoPageProps = {
  type: PersonalInfoType;
  initialInput?: string;
  screenTitle: string;
  labelTitle: string;
  placeholderText: string;
};

/**
 * Merges this page's props into the shared PageProps interface, keyed by page name. The key has to
 * match the pageName given to SettingsScreen below.
 */
declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.EditPersonalInfoPage': EditPersonalInfoPageProps;
  }
}

const logWarning = (element: string) => Analytics.logEvent(Events.stability.warningEvent, { element }, ['amplitude']);

/** Edits one text of the user's profile, or one setting of a developer. */
export function EditPersonalInfoPage(props: EditPersonalInfoPageProps) {
  // Editor is a component of its own so that its hooks run only where it is really mounted, inside
  // DevelopersOnly for a developer setting.
  const editor = <Editor {...props} />;
  return isDeveloperSetting(props.type) ? <DevelopersOnly>{editor}</DevelopersOnly> : editor;
}

function Editor({ type, initialInput = '', screenTitle, labelTitle, placeholderText }: EditPersonalInfoPageProps) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUserProfileData);
  const { closePage, isOpen } = useClosePage();
  // initialInput is read on the first render only. Later it serves just as the text to compare
  // with, so typing the old value back disables the button again.
  const [text, setText] = useState(initialInput);
  const [error, setError] = useState<string>();
  const [isSaving, setIsSaving] = useState(false);

  function save() {
    dismissKeyboard();
    // For a developer setting this call already applies the text. The patch that comes back then
    // holds only the id, and it is still dispatched so that its success closes the page.
    const { userProfile, isEmailError } = handleEditUserProfile(text, type, user);
    // A malformed email is answered with an alert page instead of an error under the field.
    // findFault has no case for emails, so this is the check that stops them.
    if (isEmailError) return refuseEmail();
    const fault = findFault(text, type);
    if (fault?.warning) logWarning(fault.warning);
    // Also clears the message of an earlier try when the new text has no fault.
    setError(fault?.message);
    if (fault) return;

    // Computed from the patch, not from the stored user: saving the username "countess" gives
    // false for both hasLink and hasLastName.
    const properties = {
      hasLink: Boolean(userProfile.url),
      hasPhoto: false,
      hasLastName: Boolean(userProfile.lastName),
      location: 'personal-info-screen',
    };
    Analytics.logEvent(Events.configuration.updateProfile, properties, ['amplitude']);
    // Not reset on success, so the button stays disabled while the page closes and a second press
    // cannot send the text again.
    setIsSaving(true);
    void dispatch(updateUserProfile({ userProfile, onSuccess: closePage, onFailure: showFailure }));
  }

  // Unlocks the button for another try. The answer may come after the user has left the page,
  // where the text under the field would go unseen, so a toast carries the message then.
  function showFailure(message: string) {
    setIsSaving(false);
    setError(message);
    if (!isOpen()) overlayController?.showToast({ type: 'error-toast', errorText: message });
  }

  const isForName = type === 'username' || type === 'email';
  return (
    <SettingsScreen
      pageName="bv.EditPersonalInfoPage"
      rightComponent={<SaveButton isSaving={isSaving} isDisabled={text === initialInput} onPress={save} />}
    >
      <ScreenTitle text={screenTitle} />
      <TextField
        autoFocus
        label={labelTitle}
        placeholder={placeholderText}
        value={text}
        onChangeText={(next) => {
          // Typing removes the error, which belonged to the previous text.
          setText(next);
          setError(undefined);
        }}
        error={error}
        autoCapitalize={isForName ? 'none' : undefined}
        maxLength={type === 'username' ? 100 : undefined}
        secureTextEntry={type === 'change-account-token'}
        containerStyle={styles.field}
      />
    </SettingsScreen>
  );
}

function refuseEmail() {
  logWarning('invalid-email');
  const description = PAGES_STRINGS['bv.EditPersonalInfoPage'].invalidEmail;
  const props = { title: COMMON_STRINGS.invalidEmailMessage, description, actionButtonText: ACTIONS_STRINGS.gotIt };
  void navigateToAlertPage({ props });
}

type SaveButtonProps = { isSaving: boolean; isDisabled: boolean; onPress: () => void };

/**
 * Both flags block presses, but only isDisabled dims the label, because a running save replaces
 * the label with the spinner.
 */
function SaveButton({ isSaving, isDisabled, onPress }: SaveButtonProps) {
  const { colorScheme } = useStyles();
  const { primary } = commonColor[colorScheme].text;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={COMMON_STRINGS.save}
      aria-busy={isSaving}
      disabled={isSaving || isDisabled}
      activeOpacity={ACTIVE_OPACITY}
      hitSlop={{ top: 10, bottom: 10, left: 10, right: 10 }}
      onPress={onPress}
    >
      {isSaving ? (
        <LoadingIndicator isLoading indicatorSize={20} indicatorWidth={2} indicatorColor={primary} />
      ) : (
        <CorvaneText type="subtext-14-bold" style={[styles.save, { color: primary }, isDisabled && styles.dimmed]}>
          {COMMON_STRINGS.save}
        </CorvaneText>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: spacing.xl, marginHorizontal: spacing.l },
  save: { marginTop: 1, textTransform: 'uppercase' },
  dimmed: { opacity: 0.5 },
});
