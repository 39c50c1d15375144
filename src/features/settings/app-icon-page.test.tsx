import { act, cleanup, fireEvent, screen } from '@testing-library/react';

import { setOverlayController } from '@/foundation/controller-slots';
import type { AppIcon } from '@/foundation/enumerations';
import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import * as openers from '@/navigation/page-openers';
import { fetchUserProgressFulfilled } from '@/store/profile/profile-actions';
import { pass } from '@/testing/clock-and-chance';
import { renderWithStore } from '@/testing/with-store';

import { AppIconPage } from './app-icon-page';

const showToast = jest.fn();
const openAlert = jest.spyOn(openers, 'navigateToChangeAppIconAlert').mockResolvedValue();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  setOverlayController({ showToast } as never);
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

/** Presses every icon, and tells which ones could be chosen. */
async function chooseAll(currentStreak: number, appIcon?: AppIcon) {
  VIEW_OBJECT_CONTROLLER.changeObject((view) => ({ ...view, appIcon }));
  const { store } = renderWithStore(<AppIconPage />);
  const progress = { ...store.getState().profile.userProgress, currentStreak };
  act(() => void store.dispatch(fetchUserProgressFulfilled(progress)));
  for (const row of screen.getAllByRole('radio')) {
    fireEvent.click(row);
    await pass(200);
  }
  return openAlert.mock.calls.map(([request]) => request?.props?.appIcon);
}

test.each([
  [13, undefined, ['retro'], 2],
  [14, undefined, ['wildfire', 'retro'], 1],
  [30, 'retro', ['default', 'wildfire', 'eternal_flame'], 0],
  [5, 'wildfire', ['default', 'retro'], 1], // the icon in use stays, though it is locked now
] as const)('a streak of %d, with the icon %s, opens %j', async (streak, appIcon, offered, refusals) => {
  expect(await chooseAll(streak, appIcon)).toEqual(offered);
  expect(showToast).toHaveBeenCalledTimes(refusals);
});
