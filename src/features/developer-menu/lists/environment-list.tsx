/*
 * Shows the environment in use beside the stored override, and lets a developer change that
 * override. A press writes to storage and then asks for a restart; the storage subscription brings
 * the new override back into the rows. The environment itself is an imported constant, which the
 * press does not touch.
 */
import { showSystemAlert } from '@corvane/platform/system-alert';
import { useSyncExternalStore } from 'react';

import { APP_KEYS } from '@/foundation/build/app-keys';
import { ENVIRONMENT_TYPE } from '@/foundation/constants';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { getStorageValue, setStorageValue, subscribeToStorage } from '@/foundation/storage/storage';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import { DeveloperListPage } from '../kit/developer-list-page';
import type { DeveloperMenuItem } from '../kit/developer-menu-item';

/** Which server the app talks to. */
export const DeveloperMenuEnvironmentApiPage = () => (
  <DeveloperListPage
    pageName="bv.DeveloperMenuEnvironmentApiPage"
    title={PAGES_STRINGS['bv.DeveloperMenuPage'].environmentApi}
    items={useDeveloperMenuEnvironmentApi().developerItems}
    keyPrefix="developer-menu-env-api-"
    hasChevrons
  />
);

/**
 * Builds the rows anew on each render, since one of the titles carries the current override.
 */
export function useDeveloperMenuEnvironmentApi(): { developerItems: DeveloperMenuItem[] } {
  // Subscribing makes the override row follow a press at once. The snapshot is read afresh each
  // time, so it has to be a value that compares equal while storage is unchanged, as a string
  // does.
  const override = useSyncExternalStore(subscribeToStorage, () => getStorageValue('env_type'));
  return {
    developerItems: [
      { title: `Environment = ${ENVIRONMENT_TYPE}`, emoji: '🔧', action: EMPTY_FUNCTION },
      { title: `Mocked Value = ${override}`, emoji: '🔧', action: EMPTY_FUNCTION },
      { title: 'Change mocked to undefined', emoji: '➡️', action: () => change(undefined) },
      { title: 'Change to PRODUCTION', subtitle: APP_KEYS.API_V2, emoji: '🟢', action: () => change('production') },
      {
        title: 'Change to Production_2',
        subtitle: APP_KEYS.API_V2_STAGING2,
        emoji: '🟠',
        // The stored key differs from the title: Production_2 is kept as staging2.
        action: () => change('staging2'),
      },
      {
        title: 'Change to STAGING_1',
        subtitle: APP_KEYS.API_V1_STAGING1,
        emoji: '🔴',
        // STAGING_1 is kept as staging1, and its address comes from another API version than the
        // two rows above.
        action: () => change('staging1'),
      },
    ],
  };
}

/**
 * Passing undefined is the way back from an override.
 */
function change(environment: 'production' | 'staging1' | 'staging2' | undefined) {
  // The value is written before the alert appears, so it is in place when the developer restarts.
  setStorageValue('env_type', environment);
  showSystemAlert({ title: 'Now restart the app ' });
}
