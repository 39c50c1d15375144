import { act, render } from '@testing-library/react';
import { createRef } from 'react';

import { LoadingSuccessLottie, OpenDeepDiveDarkLottie } from './animations';
import { type LottieHandle, LottiePlayer } from './lottie-player';

jest.mock('@corvane/platform/lottie-library', () => ({
  loadLottieLibrary: () =>
    new Promise((resolve) => setTimeout(() => resolve(jest.requireActual('lottie-web/build/player/lottie_light')), 50)),
}));
// The library tries a canvas out as it loads, and then draws without one.
HTMLCanvasElement.prototype.getContext = (() => ({ fillRect() {} })) as never;
// Now, or a busy machine would spend the animation's time on it.
jest.requireActual('lottie-web/build/player/lottie_light');

const wait = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

/** How large the check mark is drawn, in hundredths; nothing while its layer isn't shown. */
function sizeOfCheckMark(container: HTMLElement) {
  const path = container.querySelector('svg path[fill="rgb(255,255,255)"]');
  if (!path || path.closest('[style*="display: none"]')) return undefined;
  const size = /matrix\(([\d.]+)/.exec(path.closest('g[style]')?.getAttribute('transform') ?? '')?.[1];
  return Math.round(Number(size) * 100);
}

test('a play that comes before the player is ready is held, and rests on its last frame', async () => {
  const handle = createRef<LottieHandle>();
  const { container } = render(<LottiePlayer ref={handle} source={LoadingSuccessLottie} speed={10} />);
  act(() => handle.current?.play());
  expect(container.querySelector('svg')).toBeNull();
  await wait(400);
  // One frame later its layers end and nothing is left.
  expect(sizeOfCheckMark(container)).toBe(96);
  act(() => handle.current?.reset());
  expect(sizeOfCheckMark(container)).toBeUndefined();
});

test('an animation that fades away leaves nothing behind', async () => {
  const { container } = render(<LottiePlayer autoPlay source={OpenDeepDiveDarkLottie} speed={10} />);
  await wait(400);
  const discs = [...container.querySelectorAll('svg path')].map((disc) =>
    Number(disc.parentElement?.getAttribute('opacity')),
  );
  expect(discs).toHaveLength(2);
  expect(Math.max(...discs)).toBeLessThan(0.001);
});
