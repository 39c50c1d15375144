import { updateUserLocalize } from '@/api/social-calls';
import { getLocalizeLocale } from '@/foundation/device/device-locale';

type ServerLocale = { userId: number; prevLanguageTag?: string; prevCountryCode?: string };

/** Tells the server the device's language and country when it holds others. */
export function maybeUpdateUserLocalize({ userId, prevLanguageTag, prevCountryCode }: ServerLocale) {
  const { currentLanguageTag: languageTag, countryCode } = getLocalizeLocale();
  if (languageTag === prevLanguageTag && countryCode === prevCountryCode) return;
  updateUserLocalize({ userId, languageTag, countryCode }).catch(() => undefined);
}
