import { getBuildConfig } from '@corvane/platform/build-config';

import { APP_KEYS } from './app-keys';
import { getStorageValue, setStorageValue, storage } from '../storage/storage';

export { APP_ENV } from './app-env';

export type EnvironmentName = 'production' | 'staging1' | 'staging2';

type Endpoints = { endpoint: string; endpointToken: string; oauthEndpoint: string; oauthToken: string };

const ENVIRONMENT_ENDPOINTS: Record<EnvironmentName, Endpoints> = {
  production: {
    endpoint: APP_KEYS.API_V2,
    endpointToken: APP_KEYS.API_TOKEN,
    oauthEndpoint: APP_KEYS.OAUTH_URL,
    oauthToken: APP_KEYS.OAUTH_CLIENT_ID,
  },
  staging1: {
    endpoint: APP_KEYS.API_V1_STAGING1,
    endpointToken: APP_KEYS.API_TOKEN_STAGING1,
    oauthEndpoint: APP_KEYS.OAUTH_URL_STAGING1,
    oauthToken: APP_KEYS.OAUTH_CLIENT_ID_STAGING1,
  },
  staging2: {
    endpoint: APP_KEYS.API_V2_STAGING2,
    endpointToken: APP_KEYS.API_TOKEN_STAGING2,
    oauthEndpoint: APP_KEYS.OAUTH_URL_STAGING2,
    oauthToken: APP_KEYS.OAUTH_CLIENT_ID_STAGING2,
  },
};

const { extra, versions } = getBuildConfig();

const isEnvironmentName = (value: unknown): value is EnvironmentName =>
  typeof value === 'string' && Object.hasOwn(ENVIRONMENT_ENDPOINTS, value);

/** The server environment that the build was made for. */
export const ENVIRONMENT_TYPE: EnvironmentName =
  [process.env.EXPO_PUBLIC_ENVIRONMENT_TYPE, extra.ENVIRONMENT_TYPE].find(isEnvironmentName) ?? 'production';

export const APP_VERSION =
  versions.find((version) => version !== undefined) ??
  (typeof extra.APP_VERSION === 'string' ? extra.APP_VERSION : '0.0.0');

type Listener = (environment: EnvironmentName) => void;

export class EnvironmentController {
  listeners = new Set<Listener>();
  currentEnvironment = ENVIRONMENT_TYPE;

  constructor() {
    this.getEnvironment();
    storage.addChangeListener((key) => {
      if (key !== 'env_type') return;
      const previous = this.currentEnvironment;
      if (this.getEnvironment() !== previous) this.listeners.forEach((listener) => listener(this.currentEnvironment));
    });
  }

  /** A developer's override wins; once it is removed, it stays in force until the next start. */
  getEnvironment() {
    const override = getStorageValue('env_type');
    if (isEnvironmentName(override)) this.currentEnvironment = override;
    return this.currentEnvironment;
  }

  /** For one of the staff who signs in on the server in force, though the last sign-out has removed its override. */
  keepEnvironment() {
    if (this.getEnvironment() !== ENVIRONMENT_TYPE) setStorageValue('env_type', this.currentEnvironment);
  }

  addListener(listener: Listener) {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }
}

export const ENVIRONMENT_CONTROLLER = new EnvironmentController();

const endpoints = () => ENVIRONMENT_ENDPOINTS[ENVIRONMENT_CONTROLLER.getEnvironment()];

export const API_ENDPOINT = () => endpoints().endpoint;
export const API_ENDPOINT_TOKEN = () => endpoints().endpointToken;
export const API_OAUTH_ENDPOINT = () => endpoints().oauthEndpoint;
export const API_OAUTH_TOKEN = () => endpoints().oauthToken;
