import { act, fireEvent, screen } from '@testing-library/react';

import {
  navigateToConfirmationDrawer,
  navigateToInformativeDrawerPage,
  navigateToOptionsPickerDrawer,
  navigateToSettingsPage,
  navigateToUserPage,
} from '@/navigation/navigation';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';

import { ConfirmationDrawer } from './confirmation-drawer';
import { InformativeDrawerPage } from './informative-drawer-page';
import { OptionsPickerDrawer } from './options-picker/options-picker-drawer';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/bottom-sheet'));

const log: string[] = [];
const tap = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

beforeEach(async () => {
  jest.useFakeTimers();
  log.length = 0;
  await openHome({
    'bv.ConfirmationDrawer': ConfirmationDrawer,
    'bv.InformativeDrawerPage': InformativeDrawerPage,
    'bv.OptionsPickerDrawer': OptionsPickerDrawer,
  });
  await go(() => navigateToSettingsPage());
});
afterEach(() => jest.useRealTimers());

test.each([
  ['Confirm', ['confirm']],
  ['Cancel', ['cancel']],
  ['Close', []], // the backdrop
])('"%s" runs its own callback once and leaves exactly the drawer', async (button, entries) => {
  const props = { title: 'Sure?', onConfirm: () => log.push('confirm'), onCancel: () => log.push('cancel') };
  await go(() => navigateToConfirmationDrawer({ props }));
  act(() => [button, button].forEach(tap)); // before the drawer can be drawn anew
  await wait(2000);
  expect(log).toEqual(entries);
  expect(screen.queryByText('Sure?')).toBeNull();
  expect(getPlainPages()).toEqual(['Home', 'Settings']);
});

test('a page that a drawer opened stays when the drawer has gone', async () => {
  await go(() =>
    navigateToConfirmationDrawer({ props: { title: 'Sure?', onConfirm: () => void navigateToUserPage() } }),
  );
  tap('Confirm');
  await wait(2000);
  expect(screen.queryByText('Sure?')).toBeNull();
  expect(getPlainPages()).toEqual(['Home', 'Settings', 'User']);
});

test.each(['Got it', 'Close'])(
  'an informative drawer runs its callback once when it is left by "%s"',
  async (button) => {
    const onPageClose = () => log.push('page closed');
    const props = { title: 'Good to know', onButtonPress: () => log.push('button') };
    await go(() => navigateToInformativeDrawerPage({ props, onPageClose }));
    tap(button);
    await wait(2000);
    expect(log).toEqual(['button', 'page closed']);
    expect(getPlainPages()).toEqual(['Home', 'Settings']);
  },
);

test('the later of two quick choices happens once, on the page beneath the menu', async () => {
  const options = [
    { name: 'Copy', onPress: () => log.push('copy') },
    {
      name: 'Open',
      onPress() {
        log.push(`open on ${getPlainPages().at(-1)}, ${screen.queryByText('Options') ? 'menu' : 'no menu'}`);
        void navigateToUserPage();
      },
    },
  ];
  await go(() => navigateToOptionsPickerDrawer({ props: { options } }));
  tap('Copy');
  tap('Open');
  await wait(3000);
  expect(log).toEqual(['open on Settings, no menu']);
  expect(getPlainPages()).toEqual(['Home', 'Settings', 'User']);
});
