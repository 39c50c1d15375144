import { fireEvent, render, screen } from '@testing-library/react';

import { useVideoSeek } from './use-video-seek';
import { VideoSeekBar } from './video-seek-bar';

const SeekBar = (film: Parameters<typeof useVideoSeek>[0]) => <VideoSeekBar {...useVideoSeek(film)} />;

test.each([
  [0, 40, ['ArrowRight', 'ArrowLeft'], [4, 0]],
  [39, 40, ['ArrowRight', 'ArrowLeft'], [40, 35]],
  [0, 0, ['ArrowRight'], []],
])('at %d of %d seconds the keys %j seek to %j', (position, duration, keys, times) => {
  const onSeek = jest.fn();
  render(<SeekBar position={position} duration={duration} onSeek={onSeek} />);
  for (const key of keys) fireEvent.keyDown(screen.getByRole('slider'), { key });
  expect(onSeek.mock.calls.flat()).toEqual(times);
});
