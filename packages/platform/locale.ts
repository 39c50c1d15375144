import { getCalendars, getLocales } from 'expo-localization';

export type PreferredLocale = { languageCode: string | null; languageTag: string; regionCode: string | null };

/** In the user's order. */
export const getPreferredLocales = (): PreferredLocale[] => getLocales();

/** By its name, such as "Europe/Berlin", unless the engine's dates follow the phone's setting by themselves. */
export const getTimeZone = (): string | undefined => getCalendars()[0]?.timeZone ?? undefined;
