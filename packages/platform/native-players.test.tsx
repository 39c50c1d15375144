import { act, render } from '@testing-library/react';

import type { RiveFile } from './rive';
import type { RiveHandle } from './rive-types';
import type { VideoHandle } from './video-types';

const mockPlayer = {
  playing: false,
  availableSubtitleTracks: [],
  play: () => void (mockPlayer.playing = true),
  pause: () => void (mockPlayer.playing = false),
};
jest.mock('expo', () => ({ useEventListener() {} }));
jest.mock('expo-video', () => ({
  VideoView: () => null,
  useVideoPlayer(_source: string, setUp: (player: object) => void) {
    const react = jest.requireActual<typeof import('react')>('react');
    return react.useState(() => (setUp(mockPlayer), mockPlayer))[0];
  },
}));

/** As the native side does for a name that the file lacks. */
const mockRefuse = () => {
  throw new Error('No such input');
};
jest.mock('@rive-app/react-native', () => ({
  Alignment: {},
  DataBindMode: {},
  Fit: {},
  RiveView({ hybridRef }: { hybridRef: { f: (view: object) => void } }) {
    const react = jest.requireActual<typeof import('react')>('react');
    react.useEffect(() => hybridRef.f({ triggerInput: mockRefuse, setTextRunValue: mockRefuse }), [hybridRef]);
    return null;
  },
}));

// The endings choose the phones' form, where a test would get the browser's.
const { RivePlayer } = jest.requireActual<typeof import('./rive')>('./rive.tsx');
const { VideoView } = jest.requireActual<typeof import('./video')>('./video.native.tsx');

function leaveAndReturn() {
  mockPlayer.playing = false; // the system's doing
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  }
  visibility.mockRestore();
}

test('an animation without the expected inputs and texts harms nobody', () => {
  let handle: RiveHandle | null = null;
  render(<RivePlayer file={{} as RiveFile} autoplay onHandle={(next) => (handle = next)} onError={() => {}} />);
  expect(handle).not.toBeNull();
  const { triggerInput, setTextRunValue } = handle as unknown as RiveHandle;
  expect(() => [triggerInput('next'), setTextRunValue('name', 'Cleopatra')]).not.toThrow();
});

test('after the app was left, a looping film goes on unless its reader has paused it', () => {
  const film: { current: VideoHandle | null } = { current: null };
  const { rerender } = render(<VideoView ref={film} source="a.mp4" isAutoPlaying isLooping />);
  leaveAndReturn();
  expect(mockPlayer.playing).toBe(true);
  film.current?.pause();
  leaveAndReturn();
  expect(mockPlayer.playing).toBe(false);
  film.current?.play();
  rerender(<VideoView ref={film} source="a.mp4" isAutoPlaying />);
  leaveAndReturn();
  expect(mockPlayer.playing).toBe(false);
});
