import { createNamedContext } from './named-contexts';
import { useSelectObject } from './use-select-object';

/** What the device remembers of someone who uses the app without an account (NSI: not signed in). */
export type NSIObject = {
  hasSkippedWelcome: boolean;
  hasCompletedNSIOnboarding: boolean;
  achievementGoals: string[];
  allowedNotifications: boolean;
  askedNotifications: boolean;
  sentInitialSetupData: boolean;
};

const createEmptyNSIObject = (): NSIObject => ({
  hasSkippedWelcome: false,
  hasCompletedNSIOnboarding: false,
  achievementGoals: [],
  allowedNotifications: false,
  askedNotifications: false,
  sentInitialSetupData: false,
});

const nsiObject = createNamedContext({ name: 'nsi-object', emptyObject: createEmptyNSIObject(), blacklist: [] });
const { changeObject } = nsiObject;

export const NSI_OBJECT_CONTROLLER = {
  getObject: () => nsiObject.context.value,
  changeObject,
  addListener: nsiObject.addListener,
};

export const useSelectNSIObject = <Selected>(selector: (object: NSIObject) => Selected) =>
  useSelectObject({ ...nsiObject, selector });

export const changeHasSkippedWelcome = (hasSkippedWelcome: boolean) =>
  changeObject((object) => ({ ...object, hasSkippedWelcome }));

export const changeHasCompletedNSIOnboarding = (hasCompletedNSIOnboarding: boolean) =>
  changeObject((object) => ({ ...object, hasCompletedNSIOnboarding }));

export const changeAllowedNotifications = (allowedNotifications: boolean) =>
  changeObject((object) => ({ ...object, allowedNotifications }));

export const changeAskedNotifications = (askedNotifications: boolean) =>
  changeObject((object) => ({ ...object, askedNotifications }));

export const changeSentInitialSetupData = (sentInitialSetupData: boolean) =>
  changeObject((object) => ({ ...object, sentInitialSetupData }));

export const resetNSIObject = () => changeObject(createEmptyNSIObject());

/** Users without an account get no notifications of their own; these are the places where they would start and end. */
export const NSI_NOTIFICATIONS_CONTROLLER = {
  triggerNSINotifications() {},
  cancelNSINotifications() {},
};
