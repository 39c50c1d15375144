import { getFormattedTopicTitle } from './battle-topics';
import { getBossBattleMilestoneMessage, getRandomBossBattleResultTitle } from './battle-result-texts';

test('only the first, fifth and tenth win on a topic are worth a word', () => {
  const wins = Array.from({ length: 21 }, (_, count) => count);
  expect(wins.filter((count) => getBossBattleMilestoneMessage(count, 'britain'))).toEqual([1, 5, 10]);
});

test.each([
  { hasWon: true, scores: [200, 100], title: 'GOOD JOB!' },
  { hasWon: false, scores: [100, 100], title: 'SO CLOSE!' },
  { hasWon: false, scores: [75, 100], title: 'SO CLOSE!' },
  { hasWon: false, scores: [74, 100], title: 'GOOD EFFORT!' },
  { hasWon: false, scores: [49, 100], title: 'ALMOST!' },
  { hasWon: false, scores: [24, 100], title: 'REMATCH?' },
  { hasWon: false, scores: [0, 0], title: 'REMATCH?' },
  { hasWon: false, scores: [], title: 'REMATCH?' },
])('$scores is called "$title"', ({ hasWon, scores, title }) => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  expect(getRandomBossBattleResultTitle(hasWon, ...scores)).toBe(title);
});

test('a topic that the app doesn’t know has a title all the same', () => {
  expect([getFormattedTopicTitle('united-states'), getFormattedTopicTitle('atlantis')]).toEqual([
    'United States',
    'TOPIC',
  ]);
});
