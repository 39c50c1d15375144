import { getPreferredLocales } from '@corvane/platform/locale';

const LANGUAGE_CODES = [
  'en',
  'fr',
  'de',
  'id',
  'it',
  'ko',
  'ja',
  'es',
  'ru',
  'tr',
  'hi',
  'nl',
  'sv',
  'ms',
  'da',
  'pl',
  'he',
  'fi',
  'pt',
];

const FALLBACK = { languageCode: 'en', languageTag: 'en-US', regionCode: 'US' };

/** The first of the user's preferred locales. */
export function getLocalizeLocale() {
  const { languageCode, languageTag, regionCode } = getPreferredLocales().at(0) ?? FALLBACK;
  const currentLanguageCode = languageCode ?? FALLBACK.languageCode;
  return {
    isLanguageCodeAvailable: LANGUAGE_CODES.includes(currentLanguageCode),
    currentLanguageCode,
    currentLanguageTag: languageTag,
    countryCode: regionCode || FALLBACK.regionCode,
  };
}
