import type { VideoViewProps } from '@corvane/platform/video-types';
import { act, screen } from '@testing-library/react';

import { setPageFocus } from '@/testing/page-focus';
import { renderWithStore } from '@/testing/with-store';

import type { HighlightHandle } from './highlight-film';
import { HighlightVideoItem } from './highlight-video-item';

const mockFilm = { isPlaying: false, props: {} as VideoViewProps };
jest.mock('@corvane/platform/video', () => ({
  VideoView(props: VideoViewProps) {
    jest.requireActual<typeof import('react')>('react').useImperativeHandle(props.ref, () => ({
      play: () => void (mockFilm.isPlaying = true),
      pause: () => void (mockFilm.isPlaying = false),
      seekTo() {},
    }));
    mockFilm.props = props;
    return null;
  },
}));
jest.mock('@/ui/use-is-page-covered', () => {
  const { useIsFocused } = jest.requireActual<typeof import('@/testing/page-focus')>('@/testing/page-focus');
  return { useIsPageCovered: () => !useIsFocused() };
});
jest.mock('@/navigation/navigation', () => ({}));

const ITEM = {
  id: '3',
  videoId: 'cleopatra-1',
  storyId: 14,
  title: 'The Queen in the Sack',
  description: '',
  url: 'https://corvane.example/film.mp4',
  thumbnailUrl: undefined,
  captionsUrl: undefined,
  characterImageUrl: undefined,
};

function showFilm() {
  const handle: { current: HighlightHandle | null } = { current: null };
  const draw = (isActive: boolean) => (
    <HighlightVideoItem ref={handle} item={ITEM} isActive={isActive} shouldRenderVideo height={770} />
  );
  const { rerender } = renderWithStore(draw(false));
  return {
    handle,
    look: (isActive: boolean) => {
      rerender(draw(isActive));
      return mockFilm.isPlaying;
    },
  };
}

test('a film that fails in view says so, and plays when its reader comes back', () => {
  const { look } = showFilm();
  expect(look(true)).toBe(true);
  act(() => mockFilm.props.onError?.('decode'));
  expect(screen.getByText('Failed to load video')).toBeTruthy();
  mockFilm.isPlaying = false;
  look(false);
  expect(look(true)).toBe(true);
  expect(screen.queryByText('Failed to load video')).toBeNull();
});

test('a film goes on where it was left, which is no seek', () => {
  const { look, handle } = showFilm();
  const play = (from: number, to: number) => {
    for (let time = from; time <= to; time++) act(() => mockFilm.props.onProgress?.(time, 20));
  };
  look(true);
  play(0, 12);
  expect(look(false)).toBe(false);
  expect(handle.current?.getPlaybackData()).toMatchObject({ currentTime: 12 });
  expect(look(true)).toBe(true);
  play(13, 15);
  expect(handle.current?.getPlaybackData()).toMatchObject({ currentTime: 15, didSeek: false });
});

test('a covered film rests until its reader goes on, and none begins under a cover', () => {
  const { look } = showFilm();
  const cover = (isCovered: boolean) => {
    setPageFocus(!isCovered);
    return mockFilm.isPlaying;
  };
  look(true);
  expect([cover(true), cover(false)]).toEqual([false, false]);
  cover(true);
  look(false);
  expect([look(true), cover(false)]).toEqual([false, true]);
});
