import { createRemoteConfigService } from '@corvane/platform/remote-config-service';

import { Analytics } from '../reports/analytics';
import { APP_HOSTS } from '../build/app-keys';
import { Events } from '../reports/events';
import { EXPERIMENT_VARIANTS, type ExperimentDefinition, type ExperimentValue } from './experiment-variants';
import { setExperimentRealVariant } from './experiments';
import { setStorageValue } from '../storage/storage';

export type RemoteConfigValues = {
  minimumAppVersion: string | undefined;
  isForceAppUpdateEnabled: boolean | undefined;
  firstShowInviteSessions: number | undefined;
  showInviteSessions: number | undefined;
  /** In the order of the registry. */
  experimentValues: { type: string; value: ExperimentValue }[];
};

type FetchCallbacks = {
  onFetchSuccess?: (values: RemoteConfigValues) => void;
  onFetchError?: () => void;
  /** Runs twice when the service answers only after the caller was released. */
  onFetchFinally?: () => void;
};

const RELEASE_AFTER = 10_000;

/** For a campaign without a banner of its own. */
export const DEFAULT_KIVO_BANNER = {
  title: 'One myth.\n*Three lenses* to experience it.',
  imageUrl: `${APP_HOSTS.sisterStaticAddress}/mock/vevired/operation_kivo_banner.png`,
  ctaLabel: 'Explore the collection',
};

const DEFAULTS = {
  solvexa_content_states: JSON.stringify({
    '142': 'available',
    '147': { state: 'coming-soon', subtitle: 'Premieres June 16th' },
  }),
  operation_kivo_banner: JSON.stringify(DEFAULT_KIVO_BANNER),
};

export const remoteConfig = createRemoteConfigService(`${APP_HOSTS.servicesAddress}/remote-config`);

/** Holds the first successful fetch of this run. Without it, the next call fetches again. */
export const FETCH_REMOTE_CONFIG_CONTROLLER: { remoteValues?: RemoteConfigValues } = {};

/** The welcome page may put a function here that waits for the experiments. */
export const WELCOME_PAGE_CONTROLLER: { experimentsLoaded: boolean; onExperimentsLoad?: () => void } = {
  experimentsLoaded: false,
};

export const useFetchRemoteConfig = () => ({ fetchRemoteConfig });

export function fetchRemoteConfig(callbacks: FetchCallbacks) {
  const { remoteValues } = FETCH_REMOTE_CONFIG_CONTROLLER;
  if (!remoteValues) return void refetchRemoteConfig(callbacks);
  callbacks.onFetchFinally?.();
  callbacks.onFetchSuccess?.(remoteValues);
  WELCOME_PAGE_CONTROLLER.onExperimentsLoad?.();
}

/** Asks the service also when this run has its answer. */
export async function refetchRemoteConfig({ onFetchSuccess, onFetchError, onFetchFinally }: FetchCallbacks) {
  const release = setTimeout(() => onFetchFinally?.(), RELEASE_AFTER);
  try {
    await remoteConfig.setDefaults(DEFAULTS);
    const isActivated = await remoteConfig.fetchAndActivate();
    clearTimeout(release);
    if (!isActivated) Analytics.logEvent(Events.configuration.remoteConfigActivationError, {}, ['amplitude']);
    const values = takeOverValues();
    FETCH_REMOTE_CONFIG_CONTROLLER.remoteValues = values;
    onFetchSuccess?.(values);
    WELCOME_PAGE_CONTROLLER.onExperimentsLoad?.();
  } catch {
    clearTimeout(release);
    onFetchError?.();
  } finally {
    onFetchFinally?.();
  }
}

/** Others read the values from storage, where they last until the next fetch, also over a restart. */
function takeOverValues(): RemoteConfigValues {
  const values = {
    minimumAppVersion: remoteConfig.getText('minimum_app_version'),
    isForceAppUpdateEnabled: remoteConfig.getBoolean('is_force_app_update_enabled'),
    firstShowInviteSessions: remoteConfig.getNumber('first_show_invite_sessions'),
    showInviteSessions: remoteConfig.getNumber('show_invite_sessions'),
  };
  setStorageValue('minimum_app_version', values.minimumAppVersion);
  setStorageValue('is_force_app_update_enabled', values.isForceAppUpdateEnabled);
  setStorageValue('first_show_invite_sessions', values.firstShowInviteSessions);
  setStorageValue('show_invite_sessions', values.showInviteSessions);

  const experimentValues = EXPERIMENT_VARIANTS.map((experiment) => {
    const value = readExperiment(experiment) ?? experiment.defaultValue;
    setExperimentRealVariant(experiment.name, value);
    return { type: experiment.name, value };
  });
  return { ...values, experimentValues };
}

function readExperiment({ name, defaultValue }: ExperimentDefinition) {
  if (typeof defaultValue === 'number') return remoteConfig.getNumber(name);
  return typeof defaultValue === 'boolean' ? remoteConfig.getBoolean(name) : remoteConfig.getText(name);
}
