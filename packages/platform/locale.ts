import { getCalendars, getLocales } from 'expo-localization';

export type PreferredLocale = { languageCode: string | null; languageTag: string; regionCode: string | null };

/** In the user's order. */
export const getPreferredLocales = (): PreferredLocale[] => getLocales();

/** By its name, such as "Europe/Berlin". It follows the phone's setting while the app runs. */
export const getTimeZone = () => getCalendars()[0]?.timeZone ?? undefined;
