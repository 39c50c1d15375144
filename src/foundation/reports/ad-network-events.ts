import { adNetwork } from '@corvane/platform/attribution';

type Parameters = Record<string, string | number>;

/** Conversion moments, under the ad network's standard names. Sent for developers too. */
export const AdNetworkEvents = {
  logFinishRegistration: (params: Parameters) => adNetwork.logEvent('fb_mobile_complete_registration', params),
  logContentView: (params: Parameters) => adNetwork.logEvent('fb_mobile_content_view', params),
  logLevelAchieved: (params: Parameters) => adNetwork.logEvent('fb_mobile_level_achieved', params),
  logTutorialCompletion: () => adNetwork.logEvent('fb_mobile_tutorial_completion'),
  logOpenedApp: () => adNetwork.logEvent('opened_app'),
};
