import { act, render, screen } from '@testing-library/react';
import { ExpoRoot, Stack, useNavigationContainerRef } from 'expo-router';
import { type ComponentType, useEffect } from 'react';
import { Text } from 'react-native';

import type { PageName } from '@/foundation/page-names';
import { pageNameToPath } from '@/navigation/page-paths';
import { setNavigationContainer } from '@/navigation/reset-to-root';
import { createRouteScreen, type PageComponent } from '@/navigation/route-screen';

const nothing = () => {};
Object.assign(globalThis, {
  /** Reports only what a test has given a height: nothing has one here. */
  ResizeObserver: class {
    constructor(private report: (entries: object[]) => void) {}
    observe(target: HTMLElement) {
      const { offsetWidth: width, offsetHeight: height } = target;
      if (height) this.report([{ target, contentRect: { width, height } }]);
    }
    unobserve = nothing;
    disconnect = nothing;
  },
  matchMedia: () => ({
    matches: false,
    addListener: nothing,
    removeListener: nothing,
    addEventListener: nothing,
    removeEventListener: nothing,
  }),
});

const layout = () => <Stack screenOptions={{ headerShown: false }} />;
function RootLayout() {
  const navigation = useNavigationContainerRef();
  useEffect(() => setNavigationContainer(navigation), [navigation]);
  return layout();
}
const createPage = (title: string) => () => <Text testID="page">{title}</Text>;

/** Shows "Home" in the real router, with the pages under test in a group of their own, as the app has them. */
export async function openHome(pages: { [Name in PageName]?: PageComponent }) {
  const routes: Record<string, ComponentType> = {
    './_layout.tsx': RootLayout,
    './index.tsx': createPage('Home'),
    './settings-page.tsx': createPage('Settings'),
    './user-page.tsx': createPage('User'),
    './(overlays)/_layout.tsx': layout,
  };
  for (const [pageName, page] of Object.entries(pages)) {
    const file = `${pageNameToPath(pageName as PageName)}.tsx`;
    delete routes[`.${file}`]; // the plain page of that name
    routes[`./(overlays)${file}`] = createRouteScreen(page);
  }
  const context = Object.assign((key: string) => ({ default: routes[key] }), {
    keys: () => Object.keys(routes),
    resolve: (key: string) => key,
    id: 'routes',
  });
  render(<ExpoRoot context={context} />);
  await wait(0);
}

const STEP_MS = 100;

/** Lets the clock run, and the pages follow it in small steps. */
export async function wait(milliseconds: number) {
  for (let left = milliseconds; left >= 0; left -= STEP_MS) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, STEP_MS)));
  }
}

export async function go(step: () => unknown) {
  await act(async () => void step());
  await wait(1000);
}

export const getPlainPages = () => screen.queryAllByTestId('page').map(({ textContent }) => textContent);
