import { useCallback, useSyncExternalStore } from 'react';

import { Analytics } from '../reports/analytics';
import {
  EXPERIMENT_VARIANTS,
  type ExperimentDefinition,
  type ExperimentValue,
  getExperimentMockKey,
} from './experiment-variants';
import { getStorageValue, setStorageValue, storage } from '../storage/storage';

export { EXPERIMENT_VARIANTS, MOCKED_PERSISTENT_EXPERIMENTS } from './experiment-variants';

type Listener = (value: ExperimentValue) => void;
type Registration = { experiment: string; listener: Listener };

export const EXPERIMENTS_CONTROLLER = {
  listeners: new Map<string, Listener[]>(),

  addListener({ experiment, listener }: Registration) {
    const others = () => this.listeners.get(experiment) ?? [];
    this.listeners.set(experiment, [...others(), listener]);
    return {
      remove: () =>
        void this.listeners.set(
          experiment,
          others().filter((other) => other !== listener),
        ),
    };
  },

  notifyListeners({ experiment, value }: { experiment: string; value: ExperimentValue }) {
    this.listeners.get(experiment)?.forEach((listener) => listener(value));
  },
};

const findExperiment = (name: string) => EXPERIMENT_VARIANTS.find((experiment) => experiment.name === name);

export const getExperimentDetails = <Field extends keyof ExperimentDefinition>(name: string, field: Field) =>
  findExperiment(name)?.[field];

/** The value last taken from remote configuration. */
export function getExperimentRealVariant(name: string): ExperimentValue | undefined {
  if (name === 'is_fb_login_enabled') return true;
  const defaultValue = getExperimentDetails(name, 'defaultValue');
  if (typeof defaultValue === 'number') return storage.getNumber(name);
  return typeof defaultValue === 'boolean' ? storage.getBoolean(name) : storage.getString(name);
}

export function setExperimentRealVariant(name: string, value: ExperimentValue) {
  if (value === getExperimentRealVariant(name)) return;
  storage.set(name, value);
  EXPERIMENTS_CONTROLLER.notifyListeners({ experiment: name, value });
}

/** What a developer has set on this device instead of the real variant. */
export function getExperimentMockVariant(name: string): ExperimentValue | undefined {
  const mock = parseMock(storage.getString(getExperimentMockKey(name)));
  return mock === undefined ? undefined : toTypeOf(getExperimentDetails(name, 'defaultValue'), mock);
}

export function setExperimentMockVariant(name: string, value: ExperimentValue | undefined) {
  setStorageValue(getExperimentMockKey(name), value === undefined ? undefined : JSON.stringify(value));
}

/**
 * The value that a feature sees. Nothing when the experiment was never fetched, so that it counts as off: the default
 * stands in only for users who have not triggered the experiment.
 */
export function getExperimentVariant(name: string, useMock = false, needsActivation = false) {
  const defaultValue = getExperimentDetails(name, 'defaultValue');
  if (needsActivation && !getActivationEventTriggeredForExperiment(name)) return defaultValue;
  const value = (useMock ? getExperimentMockVariant(name) : undefined) ?? getExperimentRealVariant(name);
  return typeof value === 'string' ? toTypeOf(defaultValue, value) : value;
}

export function triggerActivationEvent(event: string) {
  Analytics.logEvent(event, {}, ['firebase', 'amplitude']);
  setStorageValue(event, String(Date.now()));
}

export const getActivationEvent = (event: string) => getStorageValue(event);

export function getActivationEventTriggeredForExperiment(name: string) {
  const event = getExperimentDetails(name, 'activationEvent');
  return !event || Boolean(getActivationEvent(event));
}

type ExperimentOptions = { type: string; considerActivation?: boolean };

/** For screens: [the value to show by, the mock, a function that sets the mock]. Here a mock always wins. */
export function useManageExperiment({ type, considerActivation = false }: ExperimentOptions) {
  const mock = parseMock(useStoredText(getExperimentMockKey(type)));
  const realVariant = useSyncExternalStore(
    useCallback(
      (onChange: () => void) => {
        const registration = EXPERIMENTS_CONTROLLER.addListener({ experiment: type, listener: onChange });
        return () => registration.remove();
      },
      [type],
    ),
    () => getExperimentRealVariant(type),
  );
  const isInactive = considerActivation && !getActivationEventTriggeredForExperiment(type);
  const value = (isInactive ? getExperimentDetails(type, 'defaultValue') : undefined) ?? mock ?? realVariant;
  const setMock = useCallback((next?: ExperimentValue) => setExperimentMockVariant(type, next), [type]);
  return [value, mock, setMock] as const;
}

/** Only accounts that were created on this installation take part. */
export const useHideChapterQuizzesExperiment = () => ({
  shouldHideChapterQuizzes:
    getStorageValue('did_signup_on_current_version') === true &&
    getExperimentVariant('ab_hide_chapter_quizzes', true) === 2,
});

function useStoredText(key: string) {
  const subscribe = useCallback(
    (onChange: () => void) => {
      const subscription = storage.addChangeListener((changed) => changed === key && onChange());
      return () => subscription.remove();
    },
    [key],
  );
  return useSyncExternalStore(subscribe, () => storage.getString(key));
}

function parseMock(text: string | undefined): ExperimentValue | undefined {
  try {
    const mock: unknown = JSON.parse(text ?? 'null');
    return typeof mock === 'string' || typeof mock === 'number' || typeof mock === 'boolean' ? mock : undefined;
  } catch {
    return undefined;
  }
}

function toTypeOf(defaultValue: ExperimentValue | undefined, value: ExperimentValue) {
  if (typeof defaultValue === 'number') return Number(value);
  return typeof defaultValue === 'boolean' ? Boolean(value) : value;
}
