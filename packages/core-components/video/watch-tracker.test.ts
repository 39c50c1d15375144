import { createWatchTracker, summarizePlayback } from './watch-tracker';

type Tracker = ReturnType<typeof createWatchTracker>;

const play = (tracker: Tracker, from: number, to: number) => {
  for (let time = from; time <= to; time += 0.25) tracker.progress(time);
};

test.each<[string, (tracker: Tracker) => void, [seconds: number, percent: number, forward: number]]>([
  [
    'left at 12 s, seen again and left at 15 s',
    (tracker) => {
      play(tracker, 0, 12);
      tracker.restart();
      play(tracker, 12, 15);
    },
    [15, 38, 0],
  ],
  [
    'dragged 30 s forward and back again',
    (tracker) => {
      play(tracker, 0, 1);
      play(tracker, 31.004, 32);
      play(tracker, 3, 4);
    },
    [4, 10, 30],
  ],
  [
    'seen to its end, and once more from the beginning',
    (tracker) => {
      play(tracker, 0, 39.75);
      tracker.end();
      play(tracker, 0, 2);
    },
    [40, 100, 0],
  ],
  ['left before it was loaded', () => {}, [0, 0, 0]],
])('a film %s', (_name, watch, [secondsWatched, percentWatched, totalSeekForwardSeconds]) => {
  const tracker = createWatchTracker();
  if (secondsWatched > 0) tracker.load(40);
  tracker.load(NaN);
  watch(tracker);
  const data = tracker.getPlaybackData();
  expect(summarizePlayback(data)).toEqual({ secondsWatched, percentWatched, totalSeekForwardSeconds });
  expect(data.didSeek).toBe(totalSeekForwardSeconds > 0);
});
