import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';

import { StoriesProgressBars } from './stories-progress-bars';
import { useStoryMoves } from './use-story-moves';

const slides = ['caravans', 'traders', 'wits'];
// The test's page has no width.
const LEFT = { x: -1 };
const RIGHT = { x: 1 };

let moves: ReturnType<typeof useStoryMoves<string>>;
function Stories() {
  const latest = useStoryMoves({ slides, autoStart: true, startDelay: 300 });
  useEffect(() => {
    moves = latest;
  });
  return (
    <StoriesProgressBars
      ref={latest.bars}
      numberOfItems={slides.length}
      currIndexSv={latest.currIndexSv}
      moveToNextWorklet={latest.moveToNextWorklet}
    />
  );
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const current = () => slides[moves.currIndexSv.get()];
async function tapAt(place: { x: number }) {
  const finger = createGestureController(moves.tap);
  finger.begin(place);
  finger.activate(place);
  finger.end(place);
  await pass(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  render(<Stories />);
});
afterEach(() => jest.useRealTimers());

test('a held slide goes on with the time that was left', async () => {
  await pass(300 + 2000);
  const finger = createGestureController(moves.hold);
  finger.begin();
  finger.activate();
  await pass(9000);
  expect(current()).toBe('caravans');
  finger.end();
  await pass(2900);
  expect(current()).toBe('caravans');
  await pass(200);
  expect(current()).toBe('traders');
});

test('a tap before the start keeps bar and slide together, and the last slide stays', async () => {
  await pass(100);
  await tapAt(RIGHT);
  await pass(4900);
  expect(current()).toBe('traders');
  await pass(200);
  expect(current()).toBe('wits');
  await pass(9000);
  await tapAt(RIGHT);
  expect(current()).toBe('wits');
  await tapAt(LEFT);
  expect(current()).toBe('traders');
});
