/*
 * Lets a developer store a pretended time of the day, or take it back. One row shows the stored
 * value and does nothing when pressed; the others store theirs and ask for a restart.
 */
import { showSystemAlert } from '@corvane/platform/system-alert';

import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import { DeveloperListPage } from '../kit/developer-list-page';
import type { DeveloperMenuItem } from '../kit/developer-menu-item';

/** Which time of the day the app pretends to have. */
export const DeveloperMenuTodayWeatherPage = () => (
  <DeveloperListPage
    pageName="bv.DeveloperMenuTodayWeatherPage"
    title={PAGES_STRINGS['bv.SettingsPage'].developerSection.developerMenu}
    items={useDeveloperMenuTodayWeather().developerItems}
    keyPrefix="developer-menu-today-weather-"
    icon="none"
    hasChevrons
  />
);

/**
 * The undefined at the start gives a row titled "to undefined", which withdraws the pretended
 * time.
 */
const TIMES = [undefined, 'morning', 'noon', 'evening'];

/**
 * Storage is read while rendering, so the subtitle shows the value as it was at that render.
 */
export const useDeveloperMenuTodayWeather = (): { developerItems: DeveloperMenuItem[] } => ({
  developerItems: [
    {
      title: 'Mock value for TIME_OF_THE_DAY',
      subtitle: `value=${getStorageValue('today_weather_time_of_the_day_mock')}`,
      action: EMPTY_FUNCTION,
    },
    ...TIMES.map((time) => ({
      title: `to ${time}`,
      // Stores first and shows the alert second, so a restart right after the alert already finds
      // the new value.
      action() {
        setStorageValue('today_weather_time_of_the_day_mock', time);
        showSystemAlert({ title: 'Restart the app to see the changes' });
      },
    })),
  ],
});
