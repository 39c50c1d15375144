import type { VideoViewProps } from '@corvane/platform/video-types';
import { act, fireEvent, render, screen } from '@testing-library/react';

import { CoreVideoPlayer } from './core-video-player';

const film = {} as VideoViewProps;
jest.mock('@corvane/platform/video', () => ({
  VideoView: (props: VideoViewProps) => void Object.assign(film, props),
}));

const isPlaying = () => screen.queryByRole('button', { name: 'Pause' }) !== null;

test('a film plays once it is loaded and drawn, and begins anew after a failure, even one that follows its end', () => {
  const onEnd = jest.fn();
  const onClose = jest.fn();
  const player = (
    <CoreVideoPlayer content={{ video_url: 'film.mp4' }} firstFrameUrl="still.webp" {...{ onEnd, onClose }} />
  );
  render(player);
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);

  for (const _attempt of [1, 2]) {
    act(() => film.onLoad?.(10));
    expect(isPlaying()).toBe(false);
    act(() => film.onFirstFrame?.());
    expect(isPlaying()).toBe(true);
    expect(screen.getByRole('slider')).toBeTruthy();
    act(() => film.onEnd?.());
    expect(isPlaying()).toBe(false);
    expect(screen.queryByRole('slider')).toBeNull();
    act(() => film.onError?.('decode'));
    fireEvent.click(screen.getByText('Tap to retry'));
  }
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('a record without a film can only be closed', () => {
  const onClose = jest.fn();
  render(<CoreVideoPlayer content={{ subtitle_url: 'film.vtt' }} onEnd={() => {}} onClose={onClose} />);
  fireEvent.click(screen.getByText('Tap to close'));
  expect(onClose).toHaveBeenCalledTimes(1);
});
