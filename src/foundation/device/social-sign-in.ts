import { createDevelopmentProviders } from '@corvane/platform/development-sign-in';
import { connectProviders } from '@corvane/platform/social-sign-in';

import { PROVIDER_KEYS } from '../build/app-keys';
import { APP_ENV } from '../build/environment';

export const signInProviders = {
  ...createDevelopmentProviders(APP_ENV !== 'main'),
  ...connectProviders(PROVIDER_KEYS),
};
