/*
 * Turns the text of the profile editor into a patch for the server, or applies it at once as a
 * developer setting. The DEVELOPER_SETTINGS table decides which of the two happens, and its keys
 * also form part of the editable types. Faults in the text are judged separately by findFault,
 * except for the email format, which is reported together with the patch.
 */
import { setAuthTokenMock } from '@/api/token-storage';
import { getCurrentProfileInfo } from '@/api/user-calls';
import { webLinkRegex } from '@/foundation/constants';
import { overlayController } from '@/foundation/controller-slots';
import { setStorageValue } from '@/foundation/storage/storage';
import { validateEmail, validateFirstName, validateLastName, validateLocation } from '@/foundation/texts/validators';
import type { UserProfile } from '@/store/profile/profile-normalisers';
import { isDevAccount } from '@/store/session/is-dev-account';
import { PAGES_STRINGS } from '@/texts/pages-strings';

const TEXTS = PAGES_STRINGS['bv.EditPersonalInfoPage'];

type ProfileField = 'firstName' | 'lastName' | 'username' | 'email' | 'location' | 'url';

/** What the editor can change: a field of the user's profile, or a setting that only developers reach. */
export type PersonalInfoType = ProfileField | keyof typeof DEVELOPER_SETTINGS;

/**
 * A new key here also widens PersonalInfoType and is recognised by isDeveloperSetting. The version
 * loses its dots, so "1.2.3" is sent as "123", and a failed call is swallowed so that no promise
 * is left rejected.
 */
const DEVELOPER_SETTINGS = {
  'change-account-token': (text: string) => setAuthTokenMock(text.trim()),
  'change-total-active-days-testing-mode': (text: string) => storeNumber('total_active_days_testing_mode', text),
  'mock-completed-chapters': (text: string) => storeNumber('total_completed_chapters_mock', text),
  'change-backend-app-version-testing-mode': (text: string) =>
    getCurrentProfileInfo({ appVersionOverride: text.replaceAll('.', '') }).then(
      () => overlayController?.showToast({ type: 'success-toast', successText: TEXTS.appVersionChanged }),
      () => undefined,
    ),
};

export const isDeveloperSetting = (type: PersonalInfoType): type is keyof typeof DEVELOPER_SETTINGS =>
  type in DEVELOPER_SETTINGS;

/**
 * Empty text clears the stored value, and text that does not start with a number leaves it as it
 * was. parseInt stops at the first other character, so "12 days" stores 12.
 */
function storeNumber(key: 'total_active_days_testing_mode' | 'total_completed_chapters_mock', text: string) {
  const number = Number.parseInt(text, 10);
  if (text === '') setStorageValue(key, undefined);
  else if (!Number.isNaN(number)) setStorageValue(key, number);
}

type ProfilePatch = Partial<UserProfile> & { id: number };

/** The patch to save. A setting changes nothing in it: it takes effect at once, and for developers alone. */
export function handleEditUserProfile(text: string, type: PersonalInfoType, { id }: { id: number }) {
  const isSetting = isDeveloperSetting(type);
  // Checked here as well as around the page, so that calling this function for another account
  // changes no setting.
  if (isSetting && isDevAccount()) void DEVELOPER_SETTINGS[type](text);
  // With id 7, the type lastName and the text "Lovelace" this gives { id: 7, lastName: 'Lovelace'
  // }. The text goes in untrimmed.
  const userProfile: ProfilePatch = isSetting ? { id } : { id, [type]: text };
  return { userProfile, isEmailError: type === 'email' && !validateEmail(text) };
}

/**
 * The warning is what the editor logs. Texts that are merely too long carry none.
 */
type Fault = { message: string; warning?: 'empty-field' | 'invalid-profile-url' };

/**
 * Types without a case, the email and the developer settings, fall through to undefined and count
 * as faultless here. An empty url passes, so a link can be removed.
 */
export function findFault(text: string, type: PersonalInfoType): Fault | undefined {
  const isBlank = text.trim() === '';
  switch (type) {
    case 'url':
      if (text && !webLinkRegex.test(text)) return { message: TEXTS.invalidUrl, warning: 'invalid-profile-url' };
      return undefined;
    case 'username':
      return isBlank ? { message: TEXTS.emptyField, warning: 'empty-field' } : undefined;
    case 'firstName':
      if (isBlank) return { message: TEXTS.emptyField, warning: 'empty-field' };
      return validateFirstName(text) ? undefined : { message: TEXTS.longFirstName };
    case 'lastName':
      return validateLastName(text) ? undefined : { message: TEXTS.longLastName };
    case 'location':
      return validateLocation(text) ? undefined : { message: TEXTS.longLocation };
  }
}
