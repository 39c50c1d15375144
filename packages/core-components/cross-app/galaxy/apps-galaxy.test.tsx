/*
 * Renders the galaxy under fake timers to check its haptics, its presses and its cleanup.
 */
import { playImpact } from '@corvane/platform/haptics';
import { act, fireEvent, render, screen } from '@testing-library/react';

import { QUILLOTTA_APP_CONFIG, QUILLOTTA_GALAXY_APP_ORDER } from '../quillotta-apps';
import { AppsGalaxy } from './apps-galaxy';

// Replaces the haptics module, so that impacts are recorded instead of felt; jest lifts this call
// above the imports.
jest.mock('@corvane/platform/haptics', () => ({ playImpact: jest.fn(), playNotification: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('every app but the running one can be chosen, and nothing is felt of a galaxy that was left', () => {
  const onSelectApp = jest.fn();
  const { unmount } = render(
    <AppsGalaxy
      apps={QUILLOTTA_APP_CONFIG}
      appOrder={QUILLOTTA_GALAXY_APP_ORDER}
      currentAppId="corvane"
      onSelectApp={onSelectApp}
    />,
  );
  // Long enough for the three impacts of the entrance, and act applies any state updates on the
  // way.
  act(() => jest.advanceTimersByTime(1400));
  expect(jest.mocked(playImpact).mock.calls).toEqual([['medium'], ['light'], ['light']]);
  for (const button of screen.getAllByRole('button')) fireEvent.click(button);
  expect(onSelectApp.mock.calls.flat()).toEqual(['brenvik', 'velquar', 'sarnoth', 'orvellin']);

  unmount();
  // The presses above called playImpact too; clearing after the unmount leaves only calls from
  // timers that outlived the galaxy.
  jest.mocked(playImpact).mockClear();
  jest.advanceTimersByTime(5000);
  expect(playImpact).not.toHaveBeenCalled();
});
