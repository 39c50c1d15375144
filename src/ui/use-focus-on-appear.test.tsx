import { act, render, screen } from '@testing-library/react';
import { View } from 'react-native';

import { useFocusOnAppear } from './use-focus-on-appear';

function Verdict() {
  const ref = useFocusOnAppear();
  return <View ref={ref} role="alert" tabIndex={-1} />;
}

test('what enters takes the focus as soon as it can be seen', () => {
  jest.useFakeTimers();
  const { container } = render(<Verdict />);
  const verdict = screen.getByRole('alert');
  container.style.visibility = 'hidden'; // until an animation's first frame
  act(() => jest.advanceTimersByTime(500));
  expect(document.activeElement).toBe(document.body);
  container.style.visibility = 'visible';
  act(() => jest.advanceTimersByTime(100));
  expect(document.activeElement).toBe(verdict);
  jest.useRealTimers();
});
