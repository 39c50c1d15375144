import { getBuildConfig } from '@corvane/platform/build-config';

/** "main" is the store build, "testing" one for automated tests; any other name marks a developer build as well. */
export const APP_ENV =
  [process.env.EXPO_PUBLIC_ENV, getBuildConfig().extra.ENV].find(
    (source): source is string => typeof source === 'string' && source !== '',
  ) ?? 'main';
