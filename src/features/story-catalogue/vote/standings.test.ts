import { arrangePodium, getStandings } from './standings';

const list = (...votes: (number | undefined)[]) => votes.map((count, id) => ({ id, votes: count, upcoming_story: {} }));

test.each<[(number | undefined)[], number | undefined, string]>([
  [[1, 1, 1], undefined, '0:33 1:33 2:34'],
  [[4, 2, 0], 2, '0:57 1:29 2:14'],
  [[2, 2, 2], 0, '0:43 1:28 2:29'],
  [[0, 0, 0], 1, '1:100 0:0 2:0'],
  [[0, undefined, 0], undefined, '0:0 1:0 2:0'],
  [[29, 57, 14], undefined, '1:57 0:29 2:14'],
  [[], undefined, ''],
])('votes %p and the choice %p give %p', (votes, choice, expected) => {
  const standings = getStandings(list(...votes), choice);
  expect(standings.map(({ choiceId, percentage }) => `${choiceId}:${percentage}`).join(' ')).toBe(expected);
});

test.each([
  [1, '0'],
  [2, '1 0'],
  [4, '1 0 2 3'],
])('of %p, the winner stands in the middle as soon as there is one', (count, expected) => {
  const standings = getStandings(list(...[9, 5, 3, 1].slice(0, count)));
  expect(
    arrangePodium(standings)
      .map(({ choiceId }) => choiceId)
      .join(' '),
  ).toBe(expected);
});
