import { getLocalizeLocale } from '@/foundation/device/device-locale';

/** The local day of a release: nothing when the text is empty or no date. */
export function readReleaseDay(releaseDate?: string | null) {
  // A day without a time would be read as midnight in Greenwich, which is the day before in America.
  const isDayOnly = /^\d{4}-\d\d-\d\d$/.test(releaseDate ?? '');
  const date = new Date(isDayOnly ? `${releaseDate}T00:00` : (releaseDate ?? ''));
  if (Number.isNaN(date.getTime())) return undefined;
  const { currentLanguageTag } = getLocalizeLocale();
  return { month: date.toLocaleDateString(currentLanguageTag, { month: 'short' }), day: date.getDate() };
}
