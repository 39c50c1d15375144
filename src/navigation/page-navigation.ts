import { afterTransitions } from '@corvane/platform/after-transitions';
import { router } from 'expo-router';

import type { PageName } from '@/foundation/page-names';
import { logout } from '@/store/session/session-thunks';
import { store } from '@/store/store';

import { registerCloseCallback } from './close-callbacks';
import { createNavInstanceId, setNavParams } from './nav-params-store';
import {
  isPageRestricted,
  restrictNavigationOnNavigateComplete,
  restrictNavigationOnNavigateStart,
} from './navigation-restriction';
import type { NavigationRequest } from './navigation-types';
import { getRoutePath, isModalPageName } from './page-paths';
import { PAGES_STACK_CONTROLLER } from './page-stack/pages-stack';
import { RACE_CONDITIONS_CONTROLLER } from './page-stack/race-conditions';
import { SHAKABLE_NAVIGATION_CONTROLLER } from './page-stack/shakable-navigation';
import { pushRoute, resetToRoot } from './reset-to-root';
import { getRouteForPageName } from './root-route';

/**
 * Opens a page by name. The promise resolves once the router has taken the route, and rejects without a reason when
 * the page may not open now (a double tap, say).
 */
export const navigateToPage = (request: Omit<NavigationRequest, 'pageType'>) =>
  addPageToNavigation({ ...request, pageType: isModalPageName(request.pageName) ? 'modal' : 'screen' });

export const navigateToPageByName = ({ name, params }: { name: PageName; params: PageOptions }) =>
  navigateToPage({ pageName: name, props: params.props, onPageClose: params.onPageClose, replace: params.replace });

export type PageOptions = Omit<NavigationRequest, 'pageName' | 'pageType'>;

export const navigate = (pageName: PageName, options: Omit<NavigationRequest, 'pageName'>) =>
  addPageToNavigation({ ...options, pageName });

/** Makes a page the only page of the app. An error of the router is thrown, not handed back as a rejection. */
export function navigateToPageAsRoot(pageName: PageName, props?: object): Promise<void> {
  resetToRoot(getRouteForPageName(pageName, props));
  return Promise.resolve();
}

export function navigateToGoBack() {
  if (router.canGoBack()) router.back();
}

export function navigationFinishOnboarding() {
  const pageName = store.getState().profile.loggedIn ? 'bv.RootPage' : 'bv.RootPageNSI';
  void navigateToPageAsRoot(pageName, { progressiveOnboardingEnabled: true, openFromSetup: true });
}

export function onLogout(staysOnPage = false) {
  void store.dispatch(logout());
  if (!staysOnPage) void navigateToPageAsRoot('bv.WelcomePage');
}

export function addPageToNavigation(request: NavigationRequest): Promise<void> {
  const result = openPage(request);
  // Most callers don't look at the result, and a refused double tap is no error.
  result.catch(() => {});
  return result;
}

async function openPage({ pageName, pageType, props, onPageClose, replace = false }: NavigationRequest) {
  if (isRefused({ pageName, pageType, props, onPageClose, replace })) return Promise.reject();
  restrictNavigationOnNavigateStart(pageName, pageType);

  const navId = createNavInstanceId();
  const closeId = onPageClose && registerCloseCallback(onPageClose);
  setNavParams(navId, { pageName, pageType, props, onPageClose });
  const route = `${getRoutePath(pageName, pageType)}?${buildQuery(navId, closeId, props)}`;
  if (replace) router.replace(route);
  else pushRoute(route);

  afterTransitions(() => restrictNavigationOnNavigateComplete(pageType));
}

function isRefused(request: NavigationRequest) {
  if (isPageRestricted(request.pageName)) return true;

  const { isRestricted, behavior } = PAGES_STACK_CONTROLLER.isPageRestricted(request.pageName, request.props ?? {});
  if (isRestricted && behavior === 'shake') SHAKABLE_NAVIGATION_CONTROLLER.shake?.();
  return isRestricted || RACE_CONDITIONS_CONTROLLER.isPageInRaceCondition(request);
}

/** What an address never holds: tokens, and texts about the user. */
const PRIVATE_PROPS = ['token', 'initialInput'];

/** Plain values are repeated in the address, so that a reloaded browser page still has them. */
function buildQuery(navId: string, closeId?: string, props: object = {}) {
  const plain = Object.entries(props).filter(
    ([key, value]) => !PRIVATE_PROPS.includes(key) && ['string', 'number', 'boolean'].includes(typeof value),
  );
  return [['_navId', navId], ...(closeId ? [['_closeId', closeId]] : []), ...plain]
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(value)}`)
    .join('&');
}
