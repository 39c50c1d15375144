import { act } from '@testing-library/react';

import { pass } from '@/testing/clock-and-chance';
import { STORY } from '@/testing/stories';
import { renderWithStore } from '@/testing/with-store';

import { BossBattleIntroScene } from './boss-battle-intro-scene';

let sendEvent: () => void;
jest.mock('@/ui/rive/rive-wrapper', () => ({
  RiveWrapper({ onRiveEvent }: { onRiveEvent: () => void }) {
    sendEvent = onRiveEvent;
    return null;
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['four seconds after the first event', { events: [500, 1500], movesAt: 4500 }],
  ['after ten seconds without an event', { events: [], movesAt: 10_000 }],
])('the intro leads on %s, once', async (_case, { events, movesAt }) => {
  const moveToNextScene = jest.fn();
  // As in the app, the scene goes when it has led on.
  const scene = <BossBattleIntroScene navigation={{ moveToNextScene: leave }} storyData={{ story: STORY }} />;
  const { unmount } = renderWithStore(scene);
  function leave() {
    moveToNextScene();
    unmount();
  }
  let now = 0;
  const passUntil = async (time: number) => {
    await pass(time - now);
    now = time;
  };
  for (const time of events) {
    await passUntil(time);
    act(sendEvent);
  }
  await passUntil(movesAt - 10);
  expect(moveToNextScene).not.toHaveBeenCalled();
  await passUntil(movesAt + 10);
  expect(moveToNextScene).toHaveBeenCalledTimes(1);
});

test('an intro that is left early leads nowhere', async () => {
  const moveToNextScene = jest.fn();
  const { unmount } = renderWithStore(
    <BossBattleIntroScene navigation={{ moveToNextScene }} storyData={{ story: STORY }} />,
  );
  act(sendEvent);
  await pass(2000);
  unmount();
  await pass(20_000);
  expect(moveToNextScene).not.toHaveBeenCalled();
});
