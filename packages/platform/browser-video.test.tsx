import { fireEvent, render } from '@testing-library/react';

import { VideoView } from './video';
import type { VideoHandle } from './video-types';

test('a looping film in a browser tells each pass and goes on, unless it was paused', () => {
  const play = jest.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  jest.spyOn(HTMLMediaElement.prototype, 'pause').mockReturnValue();
  jest.spyOn(HTMLMediaElement.prototype, 'load').mockReturnValue();
  const film: { current: VideoHandle | null } = { current: null };
  const onEnd = jest.fn();
  const { container } = render(<VideoView ref={film} source="a.mp4" isLooping onEnd={onEnd} />);
  const element = container.querySelector('video') as HTMLVideoElement;
  const isAtEnd = jest.spyOn(element, 'ended', 'get').mockReturnValue(true);

  fireEvent.play(element);
  fireEvent.pause(element); // as every film does at its end
  fireEvent.ended(element);
  expect([onEnd.mock.calls.length, play.mock.calls.length]).toEqual([1, 1]);

  isAtEnd.mockReturnValue(false);
  film.current?.pause();
  fireEvent.pause(element);
  fireEvent.ended(element); // sought there
  expect([onEnd.mock.calls.length, play.mock.calls.length]).toEqual([2, 1]);
});
