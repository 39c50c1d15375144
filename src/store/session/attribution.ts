import { installAttribution } from '@corvane/platform/attribution';

import { APP_HOSTS } from '@/foundation/build/app-keys';
import { APP_ENV } from '@/foundation/build/environment';

import { store } from '../store';

type EventParameters = Record<string, string | number>;

/** Developers and preview builds must not count as customers. */
function isDeveloper() {
  const { currentUser, userType } = store.getState().profile;
  const isStaff = currentUser?.email?.endsWith(`@${APP_HOSTS.staffEmailDomain}`);
  return APP_ENV !== 'main' || userType === 'developer' || isStaff;
}

function logAttribution(name: string, parameters: EventParameters) {
  if (!isDeveloper()) installAttribution.logEvent(name, parameters);
}

/** The install-attribution service, which starts by itself in its native layer. */
export const AppsFlyer = {
  init: (_options: { isLoggedIn: boolean }) => {},
  logContentView: (parameters: EventParameters) => logAttribution('af_content_view', parameters),
  logLevelAchieved: (parameters: EventParameters) => logAttribution('af_level_achieved', parameters),
  logCompleteRegistration: (parameters: EventParameters) => logAttribution('af_complete_registration', parameters),
  logLogin: () => logAttribution('af_login', {}),
  logTutorialCompletion: () => logAttribution('af_tutorial_completion', {}),
  getAppsFlyerUID: installAttribution.getDeviceId,
};

/** A second attribution service, silent on all of today's platforms. */
export const Appstack = {
  initAppstack() {},
  logLogin: (_user?: { email: string }) => {},
  logSignUp: (_user?: { email: string }) => {},
  logTutorialComplete() {},
};
