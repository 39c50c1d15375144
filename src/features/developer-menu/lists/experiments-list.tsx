/*
 * Lists the values that a developer can force: a banner, the variants of each experiment and the
 * activation events. Each becomes a switch with a way to read its value and a way to press it. The
 * hook keeps the values shown in state, and a press changes storage first and then reads that one
 * switch back.
 */
import { useState } from 'react';

import {
  EXPERIMENT_VARIANTS,
  type ExperimentValue,
  TRIGGER_ACTIVATION_EVENTS,
} from '@/foundation/experiments/experiment-variants';
import {
  getActivationEvent,
  getExperimentMockVariant,
  setExperimentMockVariant,
  triggerActivationEvent,
} from '@/foundation/experiments/experiments';
import { DEV_OPERATION_KIVO_BANNER_KEY } from '@/foundation/experiments/kivo-campaign';
import { setStorageValue, storage } from '@/foundation/storage/storage';
import { capitalizeString } from '@/foundation/texts/text-functions';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import { DeveloperListPage } from '../kit/developer-list-page';
import type { DeveloperMenuItem } from '../kit/developer-menu-item';
import { nextOfCycle } from '../kit/next-of-cycle';

/**
 * Icons are off because these rows carry no emoji.
 */
export const DeveloperMenuExperimentsPage = () => (
  <DeveloperListPage
    pageName="bv.DeveloperMenuExperimentsPage"
    title={PAGES_STRINGS['bv.SettingsPage'].developerSection.developerMenu}
    items={useDeveloperMenuExperiments().developerItems}
    keyPrefix="developer-menu-experiments-"
    icon="none"
    hasChevrons
  />
);

/** Something that a developer can force. A press stores its next value. */
type Switch = {
  /**
   * The name alone; the hook adds a colon and the current value.
   */
  title: string;
  subtitle?: string;
  read: () => ExperimentValue | undefined;
  /**
   * Gets the value on display, from which some switches work out the next one.
   */
  press: (shown?: ExperimentValue) => void;
};

export function useDeveloperMenuExperiments() {
  // Built once, so that a position in switches and the same position in values mean the same
  // switch.
  const [switches] = useState(listSwitches);
  // Storage is not watched here. After the first read, a value changes only through a press of its
  // row.
  const [values, setValues] = useState(() => switches.map(({ read }) => read()));
  const developerItems = switches.map(({ title, subtitle, read, press }, pressed): DeveloperMenuItem => ({
    title: `${title}: ${values[pressed]}`,
    subtitle,
    action() {
      // Must come before read, which would otherwise return the old value to the title.
      press(values[pressed]);
      setValues((shown) => shown.map((value, index) => (index === pressed ? read() : value)));
    },
  }));
  return { developerItems };
}

const listSwitches = (): Switch[] => [
  {
    title: 'Operation Kivo Banner',
    subtitle: 'Force-show the cross-app banner on the home feed',
    read: isBannerForced,
    // Turning it off stores undefined and not false, and isBannerForced reads a missing value as
    // false. The title so goes from false to true and back.
    press: () => setStorageValue(DEV_OPERATION_KIVO_BANNER_KEY, isBannerForced() ? undefined : true),
  },
  ...EXPERIMENT_VARIANTS.map(({ name, values }) => ({
    title: toTitle(name),
    read: () => getExperimentMockVariant(name),
    // With the variants 0, 1, 2 the presses give 0, 1, 2 and then undefined, which ends the
    // forcing. A stored 9 is not found and leads to 0.
    press: (shown?: ExperimentValue) => setExperimentMockVariant(name, nextOfCycle(values, shown)),
  })),
  ...TRIGGER_ACTIVATION_EVENTS.map(({ key: event }) => ({
    title: toTitle(event),
    read: () => getActivationEvent(event),
    // An event that already has a truthy value is cleared; otherwise it is triggered now.
    press: (shown?: ExperimentValue) => (shown ? setStorageValue(event, undefined) : triggerActivationEvent(event)),
  })),
];

/**
 * Without the fallback an unset key would show as undefined in the title.
 */
const isBannerForced = () => storage.getBoolean(DEV_OPERATION_KIVO_BANNER_KEY) ?? false;

/**
 * Turns ab_demo_story into "Ab Demo Story".
 */
const toTitle = (key: string) => capitalizeString(key.replaceAll('_', ' '));
