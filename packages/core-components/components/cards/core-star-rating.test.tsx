import { splitAt } from './core-review-card';
import { getStarCascadeDurationMs } from './core-star-rating';

test.each([
  [0, 0, 240],
  [2, 3, 240],
  [0, 5, 460],
  [5, 1, 405],
])('a change from %d to %d stars takes %d ms', (from, to, duration) => {
  expect(getStarCascadeDurationMs(from, to)).toBe(duration);
});

test.each([
  ['Great! A GREAT app', 'great', ['', 'Great', '! A ', 'GREAT', ' app']],
  ['2 + 2 (or so.)', '(or so.', ['2 + 2 ', '(or so.', ')']],
  ['Nothing here', 'c++', ['Nothing here']],
  ['Everything', '', ['Everything']],
])('a review is split at a phrase as it is written: %s', (review, phrase, pieces) => {
  expect(splitAt(review, phrase)).toEqual(pieces);
});
