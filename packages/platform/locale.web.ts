// The first use of a number or date format makes a browser load its language data, a tenth of the app's whole start.

export const getPreferredLocales = () => navigator.languages.map(readLanguageTag);

/** The browser's own dates follow the system's zone. */
export const getTimeZone = (): string | undefined => undefined;

function readLanguageTag(languageTag: string) {
  try {
    const { language, region = null } = new Intl.Locale(languageTag);
    return { languageCode: language, languageTag, regionCode: region };
  } catch {
    return { languageCode: null, languageTag, regionCode: null };
  }
}
