import { loadFonts } from '@corvane/platform/fonts';
import { keepNativeSplash } from '@corvane/platform/native-splash';

import { fillUpwardCalls } from '@/foundation/upward-calls';
import { letTestsOpenPages } from '@/navigation/open-page-in-test';
import { navigate } from '@/navigation/page-navigation';
import { ROOT_CONTROLLER } from '@/navigation/root-controller';
import { connectSession } from '@/store/session/connect-session';
import { onPromoteActionAskRate } from '@/ui/promote-prompts';
import { RateApp } from '@/ui/rate-app';

import { onGoalReached } from '../streak/goal-reached';
import { ignoreKnownWarnings } from './known-warnings';

/** Runs once, before the first render: gives the lower floors what they ask of the upper ones. */
export function prepareStart() {
  fillUpwardCalls({
    navigate,
    setRoot: (request) => ROOT_CONTROLLER.setRoot(request),
    showInAppReview: (callbacks) => RateApp.showInAppReview(callbacks),
    openStoreReview: (onOpened) => RateApp.openStoreReview(onOpened),
    onGoalReached,
    onPromoteActionAskRate,
  });
  letTestsOpenPages();
  connectSession();
  loadFonts();
  ignoreKnownWarnings();
  keepNativeSplash();
}
