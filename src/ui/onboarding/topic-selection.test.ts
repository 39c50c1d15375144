import { toggleTopic } from './topic-selection';

const MEDIEVAL = ['medieval-history', 'byzantine-empire'];
const ANTIQUITY = ['classical-antiquity', 'ancient-greece', 'roman-empire', 'persian-empire'];

test.each([
  ['a topic joins at the end', ['world-war-1'], 'mesopotamia', ['world-war-1', 'mesopotamia']],
  ['a chosen one goes', ['world-war-1', 'mesopotamia'], 'world-war-1', ['mesopotamia']],
  ['a category brings its topics', [], 'classical-antiquity', ANTIQUITY],
  [
    'also where one of them is chosen already',
    ['roman-empire'],
    'classical-antiquity',
    ['roman-empire', 'classical-antiquity', 'ancient-greece', 'persian-empire'],
  ],
  [
    'and takes all of them with it',
    ['persian-empire', ...MEDIEVAL, 'classical-antiquity'],
    'classical-antiquity',
    MEDIEVAL,
  ],
  ['but outlives the loss of its topics', MEDIEVAL, 'byzantine-empire', ['medieval-history']],
])('%s', (_case, selected, pressed, expected) => {
  expect(toggleTopic(selected, pressed)).toEqual(expected);
});

test('where topics may stand twice, both go at once', () => {
  const selected = toggleTopic(['byzantine-empire'], 'medieval-history', { repeatsTopics: true });
  expect(selected).toEqual(['byzantine-empire', ...MEDIEVAL]);
  expect(toggleTopic(selected, 'byzantine-empire')).toEqual(['medieval-history']);
});
