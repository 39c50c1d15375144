import {
  DEMO_LESSONS,
  DEMO_STORIES,
  DEMO_STORY_CHARACTER_TO_STORY_MAP,
  generateCharacter,
  HISTORICAL_FIGURES,
} from './onboarding-content';

test.each([
  ['helping-others', 'leading-team', 'making-world-better', 'The Inspiring Guide', [0, 1, 2]],
  ['stand-up-right', 'training-warriors', 'fighting-for-beliefs', 'The Compassionate Leader', [12, 13, 14]],
  ['brilliant-solution', 'building-alliances', 'fighting-for-beliefs', 'The Insightful Champion', [4, 9, 14]],
  ['build-something-successful', 'leading-team', 'getting-bottom-of-problems', 'The Visionary Innovator', [8, 1, 6]],
])('who answers %s, %s and %s is %s', (answer1, answer2, answer3, name, places) => {
  const characters = places.map((place) => HISTORICAL_FIGURES[place]);
  expect(generateCharacter({ answer1, answer2, answer3 })).toEqual({ name, characters });
});

test('an answer to another question gives no guides', () => {
  const answers = { answer1: 'leading-team', answer2: 'leading-team', answer3: 'making-world-better' };
  expect(generateCharacter(answers)).toBeUndefined();
});

test('the file host has all that the demo stories show and play', () => {
  const files = jest.requireActual<{ existsSync(path: string): boolean }>('node:fs');
  const addresses = JSON.stringify(DEMO_STORIES).match(/http[^"]+/g) ?? [];
  const missing = addresses.filter((address) => {
    const path = address.replace(/^.*\/static\//, '');
    return !files.existsSync(`server/${path.startsWith('stories/') ? 'content' : 'static'}/${path}`);
  });
  expect(addresses.length).toBeGreaterThan(30);
  expect(missing).toEqual([]);
});

test('each demo guide leads a story of four slides that teaches a lesson', () => {
  expect(DEMO_STORY_CHARACTER_TO_STORY_MAP).toEqual({ 54: 32, 72: 45, 65: 44 });
  expect(
    DEMO_STORIES.map(({ id, chapters: [{ slides }, ...others] }) => [
      id,
      others.length,
      slides?.map(({ type }) => type),
    ]),
  ).toEqual([45, 32, 44].map((id) => [id, 0, ['illustration', 'illustration', 'binary-choice', 'illustration']]));
  expect(DEMO_LESSONS.map(({ id }) => id)).toEqual([45, 32, 44]);
});
