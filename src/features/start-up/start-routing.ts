import { preCheckForOtaUpdate } from '@corvane/core-components/ota-updates';

import { API_CONTROLLER } from '@/api/api-controller';
import { APP_KEYS } from '@/foundation/build/app-keys';
import { crashReports } from '@/foundation/reports/crash-reporting';
import { NSI_OBJECT_CONTROLLER } from '@/foundation/storage/nsi-object';
import type { PageName } from '@/foundation/page-names';
import { pendingRootProps } from '@/navigation/pending-root-props';
import { ROOT_CONTROLLER } from '@/navigation/root-controller';
import { getRouteForPageName } from '@/navigation/root-route';
import { login } from '@/store/session/session-thunks';
import { store } from '@/store/store';

import { reportLaunch } from './report-launch';
import { checkJotUrlLogin } from './sign-in-link-check';

export type StartRoute = { href: ReturnType<typeof getRouteForPageName>; pendingAction?: () => void };

type Update = Awaited<ReturnType<typeof preCheckForOtaUpdate>>;

/** Decides which page the app starts on and hands over its route, unless it is cancelled before. */
export function startRouting(onRoute: (route: StartRoute) => void) {
  let isCancelled = false;
  let isRouteChosen = false;
  let update: Update = null;

  function choose(pageName: PageName, props?: object, pendingAction?: () => void) {
    if (isCancelled) return;
    isRouteChosen = true;
    if (!update?.isAvailable) return onRoute({ href: getRouteForPageName(pageName, props), pendingAction });

    crashReports.addBreadcrumb({
      category: 'boot',
      message: `OTA available at boot, overriding ${pageName} → bv.OtaUpdatePage (check=${update.checkLatencyMs}ms)`,
    });
    handOver(update);
    ROOT_CONTROLLER.currentRootType = 'ota-update';
    onRoute({ href: getRouteForPageName('bv.OtaUpdatePage') });
  }

  function acceptUpdate(answer: Update) {
    update = answer;
    if (!isRouteChosen || !answer?.isAvailable) return;
    crashReports.addBreadcrumb({
      category: 'boot',
      message: `OTA available at boot (late), redirecting via setRoot (check=${answer.checkLatencyMs}ms)`,
    });
    handOver(answer);
    ROOT_CONTROLLER.setRoot({ type: 'ota-update', forceSet: true }).catch(() => {});
  }

  // The update page leads back here when there was nothing new after all. Asked again, the service could send the user
  // there and back without end.
  const comesFromUpdatePage = ROOT_CONTROLLER.currentRootType === 'ota-update';
  if (!comesFromUpdatePage) void preCheckForOtaUpdate().then(acceptUpdate);

  void chooseFirstPage(choose, () => isCancelled);

  return () => {
    isCancelled = true;
  };
}

const handOver = ({ checkLatencyMs, isMocked }: NonNullable<Update>) =>
  pendingRootProps.setOtaUpdate({ trigger: 'boot', checkLatencyMs, isMocked });

type Choose = (pageName: PageName, props?: object, pendingAction?: () => void) => void;

async function chooseFirstPage(choose: Choose, isCancelled: () => boolean) {
  const isSignedIn = hasUserToken();
  const { initialRoute } = await checkJotUrlLogin();
  void reportLaunch();
  if (isCancelled()) return;
  if (initialRoute) return choose(initialRoute.screen, initialRoute.params);

  try {
    if (isSignedIn) choose('bv.RootPage', undefined, () => void store.dispatch(login()));
    else choose(getFallbackPage());
  } catch (error) {
    const fallback = getFallbackPage();
    if (fallback === 'bv.WelcomePage') crashReports.captureException(error, { level: 'debug' });
    choose(fallback);
  }
}

/** The anonymous token of the app itself belongs to nobody. */
export function hasUserToken() {
  const token = API_CONTROLLER.getAuthToken();
  return Boolean(token) && token !== APP_KEYS.API_TOKEN;
}

const getFallbackPage = () =>
  NSI_OBJECT_CONTROLLER.getObject().hasSkippedWelcome ? 'bv.RootPageNSI' : 'bv.WelcomePage';
