import { act, fireEvent, render, screen } from '@testing-library/react';
import { ExpoRoot, router, Stack } from 'expo-router';
import { type ComponentType, useEffect } from 'react';
import { Text } from 'react-native';

import { useClosePage } from './use-close-page';

jest.mock('@/navigation/page-navigation', () => ({
  navigateToGoBack: () => {
    const { router } = jest.requireActual<typeof import('expo-router')>('expo-router');
    if (router.canGoBack()) router.back();
  },
}));

const nothing = () => {};
Object.assign(globalThis, {
  ResizeObserver: class {
    observe = nothing;
    unobserve = nothing;
    disconnect = nothing;
  },
  matchMedia: () => ({ matches: false, addListener: nothing, removeListener: nothing }),
});

let onPress: () => void;
const alert = { close: nothing };

function Alert() {
  const { closePage, leaveOnce } = useClosePage();
  useEffect(() => void Object.assign(alert, { close: closePage }), [closePage]);
  const leave = () =>
    leaveOnce(() => {
      onPress();
      closePage();
    });
  return (
    <>
      <Text>Alert</Text>
      <Text onPress={leave}>OK</Text>
    </>
  );
}

const createPage = (title: string) => () => <Text>{title}</Text>;
const layout = () => <Stack screenOptions={{ headerShown: false }} />;

const ROUTES: Record<string, ComponentType> = {
  './_layout.tsx': layout,
  './index.tsx': createPage('Home'),
  './battle.tsx': createPage('Battle'),
  './(overlays)/_layout.tsx': layout,
  './(overlays)/(alerts)/_layout.tsx': layout,
  './(overlays)/(alerts)/alert.tsx': Alert,
  './(overlays)/(alerts)/second-alert.tsx': createPage('Second alert'),
};
const context = Object.assign((id: string) => ({ default: ROUTES[id] }), {
  keys: () => Object.keys(ROUTES),
  resolve: (id: string) => id,
  id: 'routes',
});

const go = (step: () => void) => act(async () => step());
const press = (text: string) => go(() => void fireEvent.click(screen.getByText(text)));
const getPages = () => screen.queryAllByText(/Home|Battle|lert/).map(({ textContent }) => textContent);

beforeEach(async () => {
  onPress = () => {};
  render(<ExpoRoot context={context} />);
  await go(() => router.push('/battle?_navId=battle'));
  await go(() => router.push('/alert?_navId=alert'));
});

const goBack = () => router.back();
const openPage = () => router.push('/battle?_navId=new');
const openAlert = () => router.push('/second-alert?_navId=second');
function replaceRoot() {
  router.dismissAll();
  router.replace('/battle?_navId=root');
}

test.each([
  ['does nothing else', () => {}, ['Home', 'Battle']],
  ['opens a page', openPage, ['Home', 'Battle', 'Battle']],
  ['opens another alert', openAlert, ['Home', 'Battle', 'Second alert']],
  ['goes back', goBack, ['Home']],
  ['replaces the root', replaceRoot, ['Battle']],
])('an alert whose callback %s closes itself alone', async (_, callback, pages) => {
  onPress = callback;
  await press('OK');
  expect(getPages()).toEqual(pages);
});

test('two quick taps run the callback once and close one page', async () => {
  onPress = jest.fn();
  await go(() => {
    fireEvent.click(screen.getByText('OK'));
    fireEvent.click(screen.getByText('OK'));
    alert.close();
  });
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(getPages()).toEqual(['Home', 'Battle']);
});

test('a page that is asked late closes itself beneath a newer one, and nothing once it has gone', async () => {
  await go(openAlert);
  await go(() => alert.close());
  expect(getPages()).toEqual(['Home', 'Battle', 'Second alert']);

  await go(() => router.push('/alert?_navId=other'));
  await go(goBack);
  await go(() => alert.close());
  expect(getPages()).toEqual(['Home', 'Battle', 'Second alert']);
});

test.each(['lower', 'upper'])('two alerts close in one moment, the %s one first', async (first) => {
  const closeLower = alert.close;
  await go(() => router.push('/alert?_navId=other'));
  const closeBoth = [closeLower, alert.close];
  await go(() => (first === 'lower' ? closeBoth : closeBoth.reverse()).forEach((close) => close()));
  expect(getPages()).toEqual(['Home', 'Battle']);
});
