import { act, fireEvent, render, screen } from '@testing-library/react';

import { CoreVideoControls } from './core-video-controls';

const getFilm = () => document.querySelector('video') as HTMLVideoElement;

beforeEach(() => {
  jest.spyOn(HTMLMediaElement.prototype, 'load').mockReturnValue();
  jest.spyOn(HTMLMediaElement.prototype, 'play').mockImplementation(async function play(this: HTMLMediaElement) {
    this.dispatchEvent(new Event('play'));
  });
  jest.spyOn(HTMLMediaElement.prototype, 'pause').mockImplementation(function pause(this: HTMLMediaElement) {
    this.dispatchEvent(new Event('pause'));
  });
});

test('a film that never comes can be paused and closed, though its buttons show only while it is paused', () => {
  const onClose = jest.fn();
  render(<CoreVideoControls source={{ uri: 'film.mp4' }} chromeFollowsPauseState onClose={onClose} />);
  fireEvent.click(screen.getByLabelText('Close'));
  expect(onClose).toHaveBeenCalledTimes(1);
  fireEvent.click(screen.getByRole('button', { name: 'Pause' }));
  fireEvent.click(screen.getByRole('button', { name: 'Play' }));

  fireEvent.loadedData(getFilm());
  expect(screen.queryByLabelText('Close')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Pause' }));
  expect(screen.getByLabelText('Close')).toBeTruthy();
});

test('a film pauses when the app is left, and only its reader goes on with it', () => {
  const onPauseChange = jest.fn();
  const { rerender } = render(<CoreVideoControls source={{ uri: 'film.mp4' }} onPauseChange={onPauseChange} />);
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  }
  expect(onPauseChange).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole('button', { name: 'Play' }));
  expect(onPauseChange.mock.calls).toEqual([[false]]);

  rerender(<CoreVideoControls source={{ uri: 'film.mp4' }} onPauseChange={onPauseChange} initialPaused />);
  expect(screen.getByRole('button', { name: 'Play' })).toBeTruthy();
});

test('a film that a browser lets not sound plays in silence, until the next touch', async () => {
  const play = jest.mocked(HTMLMediaElement.prototype.play);
  const start = play.getMockImplementation();
  play.mockImplementation(async function playMuted(this: HTMLMediaElement) {
    if (!this.muted) throw new DOMException('Not without a touch', 'NotAllowedError');
    await start?.call(this);
  });
  await act(async () => void render(<CoreVideoControls source={{ uri: 'film.mp4' }} />));
  expect(getFilm().muted).toBe(true);
  fireEvent.click(screen.getByRole('button', { name: 'Pause' }));
  expect(getFilm().muted).toBe(false);
});
