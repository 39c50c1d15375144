import { moveFocusInto } from '@corvane/platform/dialog-focus';
import { router, useFocusEffect, useRoute } from 'expo-router';
import { type ComponentType, useCallback, useEffect, useLayoutEffect, useMemo, useRef } from 'react';

import { useCloseCallback } from './close-callbacks';
import { createNavInstanceId, deleteNavParams, getNavParams, setNavParams } from './nav-params-store';
import { pathToPageName } from './page-paths';
import { type RouteQuery, buildPageProps, textOf } from './route-props';

/** Any page: its openers, not this module, know which props it takes. */
export type PageComponent = ComponentType<never>;

/** Makes the screen of a route file from a page of the registry. */
export function createRouteScreen(component?: PageComponent) {
  const Page = component as ComponentType<Record<string, unknown>> | undefined;

  function RouteScreen() {
    // The router's own hook for these values decodes them a second time, which changes a text that holds "%41".
    const { name, params } = useRoute();
    const query = params as RouteQuery | undefined;
    const navId = textOf(query?._navId);
    const { triggerClose } = useCloseCallback(textOf(query?._closeId));
    const props = useMemo(() => query && buildPageProps(query, triggerClose), [query, triggerClose]);
    useEffect(() => () => deleteNavParams(navId), [navId]);
    useFocusReturn();

    const showsToken = props !== undefined && 'token' in props && !getNavParams(navId);
    useLayoutEffect(() => {
      if (showsToken) hideProps(name, props);
    }, [showsToken, name, props]);

    return Page && !showsToken ? <Page {...props} /> : null;
  }
  RouteScreen.displayName = `Route(${Page?.displayName || Page?.name || 'Screen'})`;
  return RouteScreen;
}

/** Has the keyboard go on where it was before another page lay above. */
function useFocusReturn() {
  const giveBack = useRef<() => void>(undefined);
  useFocusEffect(
    useCallback(() => {
      giveBack.current?.();
      return () => void (giveBack.current = moveFocusInto(null));
    }, []),
  );
}

/** A mailed link brings its one-time token in the address, which the browser would remember and others could read. */
function hideProps(routeName: string, props: object) {
  const path = `/${routeName}`;
  const pageName = pathToPageName(path);
  if (!pageName) return;
  const _navId = createNavInstanceId();
  setNavParams(_navId, { pageName, props });
  router.replace({ pathname: path, params: { _navId } });
}
