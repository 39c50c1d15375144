// The first use of a number or date format makes a browser load its language data, a tenth of the app's whole start.

/** Linux without a locale names "C", which no date can be written in. */
export const getPreferredLocales = () => navigator.languages.flatMap(readLanguageTag);

/** The browser's own dates follow the system's zone. */
export const getTimeZone = (): string | undefined => undefined;

function readLanguageTag(languageTag: string) {
  try {
    const { language, region = null } = new Intl.Locale(languageTag);
    return [{ languageCode: language, languageTag, regionCode: region }];
  } catch {
    return [];
  }
}
