import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import type { VideoViewProps } from '@corvane/platform/video-types';
import { router } from 'expo-router';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { setOverlayController } from '@/foundation/controller-slots';
import { navigateToPathPage, navigateToVideoPage } from '@/navigation/navigation';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';

import { VideoPage } from './video-page';

const film = {} as VideoViewProps;
jest.mock('@corvane/platform/video', () => ({
  VideoView: (props: VideoViewProps) => void Object.assign(film, props),
}));

const showToast = jest.fn();
setOverlayController({ showToast } as never);

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const close = () => fireEvent.click(screen.getByLabelText('Close'));
const breakDown = () => film.onError?.('decode');

test.each<[name: string, leave: () => unknown, expected: { toasts: number; isSeen?: boolean }]>([
  ['a double tap on close', () => [close(), close()], { toasts: 0 }],
  ['two errors', () => [breakDown(), breakDown()], { toasts: 1 }],
  ['an error and a tap', () => [breakDown(), close()], { toasts: 1 }],
  ['the system back after the last picture', () => router.back(), { toasts: 0, isSeen: true }],
])('%s leaves a film once, and the path stays open', async (_name, leave, { toasts, isSeen }) => {
  showToast.mockClear();
  const logEvent = jest.spyOn(Analytics, 'logEvent');
  await openHome({ 'bv.PathPage': () => <p data-testid="page">Path</p>, 'bv.VideoPage': VideoPage });
  await go(() => navigateToPathPage({ props: { pathId: 1 } }));
  const cutscene = { id: 1, title: 'Prologue', video_url: 'film.mp4' };
  await go(() => navigateToVideoPage({ props: { cutscene, path: { id: 1, title: 'Road' }, node: {} } }));
  expect(screen.getByTestId('bv.VideoPage')).toBeTruthy();

  if (isSeen) {
    act(() => film.onEnd?.());
    await wait(300);
  }
  await go(leave);
  expect(screen.queryByTestId('bv.VideoPage')).toBeNull();
  expect(getPlainPages()).toEqual(['Home', 'Path']);
  expect(logEvent.mock.calls.filter(([name]) => name === Events.path.pathNodeComplete)).toHaveLength(1);
  expect(showToast).toHaveBeenCalledTimes(toasts);
});
