import { getLocalizeLocale } from '@/foundation/device/device-locale';
import { readLocalDay } from '@/foundation/texts/date-functions';

/** The local day of a release: nothing when the text is empty or no date. */
export function readReleaseDay(releaseDate?: string | null) {
  const date = readLocalDay(releaseDate);
  if (!date) return undefined;
  const { currentLanguageTag } = getLocalizeLocale();
  return { month: date.toLocaleDateString(currentLanguageTag, { month: 'short' }), day: date.getDate() };
}
