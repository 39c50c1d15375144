import { Appearance } from 'react-native';

import type { ColorScheme } from '@/theme/common-color';

import { isOSSupportingDarkMode } from '../device/device';
import type { AppIcon } from '../enumerations';
import { createNamedContext } from './named-contexts';
import { useSelectObject } from './use-select-object';

/** Settings and prompt bookkeeping of this device. They never go to the server. */
export type ViewObject = {
  colorScheme: ColorScheme;
  /** The scheme follows the system's. */
  isSystemColorActivated: boolean;
  /** Volumes are from 0 to 1. */
  soundsVolume: number;
  storySoundtrackVolume: number;
  voicedNarrationsVolume: number;
  /** From 0.5 to 2 in steps of 0.25. */
  voicedNarrationsSpeed: number;
  vibrationsOn: boolean;
  /** A dark scheme becomes "dark-oled". */
  darkOLEDOn: boolean;
  modal: {
    rate: { showedInAppReview: boolean; lastSessionShowed: number; openedStore: boolean };
    invite: { lastSessionShowed: number; showInNextSession: boolean };
    trustpilot: { showedTrustpilotReview: boolean };
  };
  showedRateModalCurrentSession: boolean;
  showedInviteModalCurrentSession: boolean;
  totalSessions: number;
  /** The UTC day (YYYY-MM-DD) of the last counted session, and `totalSessions` before the first one of that day. */
  session: { lastActiveDay: string; initialSessions: number };
  isInternetConnected: boolean;
  /** An absent type shows its first-time tutorial. */
  viewedSlideAndQuizTypes: { slides: Record<string, true>; quizzes: Record<string, true> };
  upcomingStoriesWithNotification: Record<string, boolean>;
  dontShowAgainStreakWidget: boolean;
  askForProUserFeedbackNextSession: boolean;
  playgroundRiveUrl?: string;
  appIcon?: AppIcon;
};

export const DEFAULT_VOICED_NARRATIONS_VOLUME = 1;

export const EMPTY_VIEW_OBJECT: ViewObject = {
  colorScheme: Appearance.getColorScheme() === 'dark' ? 'dark' : 'light',
  isSystemColorActivated: isOSSupportingDarkMode(),
  soundsVolume: 0.4,
  storySoundtrackVolume: 0.25,
  voicedNarrationsVolume: DEFAULT_VOICED_NARRATIONS_VOLUME,
  voicedNarrationsSpeed: 1,
  vibrationsOn: true,
  darkOLEDOn: false,
  modal: {
    rate: { showedInAppReview: false, lastSessionShowed: 0, openedStore: false },
    invite: { lastSessionShowed: 0, showInNextSession: false },
    trustpilot: { showedTrustpilotReview: false },
  },
  showedRateModalCurrentSession: false,
  showedInviteModalCurrentSession: false,
  totalSessions: 0,
  session: { lastActiveDay: '', initialSessions: 0 },
  isInternetConnected: true,
  viewedSlideAndQuizTypes: { slides: {}, quizzes: {} },
  upcomingStoriesWithNotification: {},
  dontShowAgainStreakWidget: false,
  askForProUserFeedbackNextSession: false,
};

const viewObject = createNamedContext({
  name: 'view-object',
  emptyObject: EMPTY_VIEW_OBJECT,
  blacklist: ['showedRateModalCurrentSession', 'showedInviteModalCurrentSession'],
});

export const VIEW_OBJECT_CONTROLLER = {
  getObject: () => viewObject.context.value,
  changeObject: viewObject.changeObject,
  addListener: viewObject.addListener,
};

export const useSelectViewObject = <Selected>(selector: (object: ViewObject) => Selected) =>
  useSelectObject({ ...viewObject, selector });

export const selectColorScheme = ({ colorScheme }: ViewObject) => colorScheme;
export const selectDarkOLEDOn = ({ darkOLEDOn }: ViewObject) => darkOLEDOn;
export const selectViewedSlideAndQuizTypes = ({ viewedSlideAndQuizTypes }: ViewObject) => viewedSlideAndQuizTypes;
export const selectUpcomingStoriesWithNotification = ({ upcomingStoriesWithNotification }: ViewObject) =>
  upcomingStoriesWithNotification;
