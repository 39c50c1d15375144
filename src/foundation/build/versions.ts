import { isVersionBelow } from '@corvane/core-components/force-update/is-version-below';

export const getForceUpdateAppAction = (minimumVersion: string, appVersion: string, isEnabled: boolean) =>
  isEnabled && isVersionBelow(appVersion, minimumVersion) ? 'set-force-update-app-as-root' : 'app-up-to-date';

/** Compares plainly: numbers by value, texts by their characters. */
export const isVersionAtLeast = <Version extends string | number>(
  value: Version | null | undefined,
  minimum: Version,
) => value !== null && value !== undefined && value >= minimum;
