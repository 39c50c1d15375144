import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';

import { CoreModalAlert, type CoreModalAlertHandle } from './core-modal-alert';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [false, 1],
  [true, 0],
])('an alert that insists (%s) closes for the back button %d times', (insists, times) => {
  const alert = createRef<CoreModalAlertHandle>();
  const onRequestClose = jest.fn();
  render(
    <CoreModalAlert ref={alert} disableBackdropClose={insists} onRequestClose={onRequestClose}>
      <Text>Leave?</Text>
    </CoreModalAlert>,
  );
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  pass(400);
  fireEvent.keyDown(screen.getByText('Leave?'), { key: 'Escape' });
  pass(100);
  expect(onRequestClose).not.toHaveBeenCalled();
  fireEvent.keyDown(screen.getByText('Leave?'), { key: 'Escape' });
  pass(1000);
  expect(onRequestClose).toHaveBeenCalledTimes(times);

  act(() => alert.current?.requestClose());
  pass(1000);
  expect(onRequestClose).toHaveBeenCalledTimes(1); // its owner would go back once more
});
