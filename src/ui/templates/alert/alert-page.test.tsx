import { act, fireEvent, screen } from '@testing-library/react';

import {
  navigateToAlertPage,
  navigateToGoBack,
  navigateToSettingsPage,
  navigateToUserPage,
} from '@/navigation/navigation';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';

import { AlertPage, type AlertPageProps } from './alert-page';

const log: string[] = [];
const tap = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

async function openAlert(props?: AlertPageProps) {
  await go(() =>
    navigateToAlertPage({
      props: {
        title: 'Delete it?',
        actionButtonText: 'Delete',
        onActionPress: () => log.push('action'),
        onClosePress: () => log.push('closed'),
        ...props,
      },
      onPageClose: () => log.push('page closed'),
    }),
  );
}
const getAlert = () => screen.queryByText('Delete it?');

beforeEach(async () => {
  jest.useFakeTimers();
  log.length = 0;
  await openHome({ 'bv.AlertPage': AlertPage });
  await go(() => navigateToSettingsPage());
});
afterEach(() => jest.useRealTimers());

test.each([
  ['does nothing else', () => {}, ['Home', 'Settings']],
  ['opens a page', () => void navigateToUserPage(), ['Home', 'Settings', 'User']],
  ['goes back', navigateToGoBack, ['Home']],
])('an action that %s closes the alert alone, without a word of the cross', async (_, onActionPress, pages) => {
  await openAlert({ onActionPress });
  tap('Delete');
  await wait(2000);
  expect(getAlert()).toBeNull();
  expect(getPlainPages()).toEqual(pages);
  expect(log).toEqual(['page closed']);
});

test.each([
  [
    ['Close', 'Close'],
    ['closed', 'page closed'],
  ],
  [
    ['Delete', 'Delete'],
    ['action', 'page closed'],
  ],
  [
    ['Close', 'Delete'],
    ['closed', 'page closed'],
  ],
])('of the quick taps %j only the first counts, and one page closes', async (names, entries) => {
  await openAlert();
  act(() => names.forEach(tap)); // before the alert can be drawn anew
  await wait(2000);
  expect(log).toEqual(entries);
  expect(getPlainPages()).toEqual(['Home', 'Settings']);
});

test('the secondary action comes when the alert has gone', async () => {
  await openAlert({ secondaryActionText: 'Learn more', onSecondaryActionPress: () => log.push('secondary') });
  tap('Learn more');
  await wait(250);
  expect(getAlert()).toBeNull();
  expect(log).toEqual(['page closed']);
  await wait(100);
  expect(log).toEqual(['page closed', 'secondary']);
});
