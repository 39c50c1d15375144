import { setAudioMode } from '@corvane/platform/audio-mode';
import { renderHook } from '@testing-library/react';

import { useAmbientAfterFilms } from './use-ambient-after-films';

jest.mock('@corvane/platform/audio-mode', () => ({ setAudioMode: jest.fn(async () => {}) }));

test('a silenced phone is silent again after the films, but not for a reader who is back at once', () => {
  jest.useFakeTimers();
  const { rerender } = renderHook(useAmbientAfterFilms, { initialProps: false });
  const show = (isTabFocused: boolean, ms: number) => {
    rerender(isTabFocused);
    jest.advanceTimersByTime(ms);
  };
  show(true, 5000);
  show(false, 100);
  show(true, 5000);
  expect(setAudioMode).not.toHaveBeenCalled();
  show(false, 5000);
  expect(jest.mocked(setAudioMode).mock.calls).toEqual([[{ playsInSilentMode: false }]]);
  jest.useRealTimers();
});
