import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Quiz } from '@corvane/contract/quiz';
import type { Chapter } from '@corvane/contract/story';

import { readFeed } from '../model/content-files.ts';
import { checkDuel } from './duel-rules.ts';
import { findFaults } from './find-faults.ts';
import { checkMarks, checkStory } from './story-rules.ts';

test('the content has no faults', () => {
  assert.deepEqual(findFaults(), []);
});

test('what is announced is still ahead years later', (context) => {
  context.mock.timers.enable({ apis: ['Date'], now: Date.parse('2031-05-01') });
  const { upcoming_stories, votes } = readFeed(assert.fail);
  const dates = upcoming_stories.flatMap(({ release_date }) => release_date || []);
  assert.ok([votes[0].end_date, ...dates].every((date) => /^2031-0[5-9]/.test(date)));
});

const text = `<p>${'A sentence of some length. '.repeat(6)}</p>`;

const chapter = (order: number, changes: Partial<Chapter> = {}): Chapter => ({
  id: 100 + order,
  order,
  title: 'A chapter',
  image_url: '',
  total_slides: 1,
  introduction: { texts: [] },
  slides: [{ id: 1, type: 'illustration', data: { contents: [{ title: 'A title', description_html: text }] } }],
  quizzes: [{ id: 1, title: 'A question?', type: 'true-false', data: { is_true: true } }],
  ...changes,
});

const pick = (correct_answer: number | string): Chapter['quizzes'] => [
  {
    id: 7,
    title: 'Which one is it?',
    type: 'multiple-choice',
    data: { answers: [20, 21].map((id) => ({ id, title: `Number ${id}` })), correct_answer },
  },
];

const faultsOf = (changes: Partial<Chapter>) => {
  const faults: string[] = [];
  const cover = { id: 1, title: '', subtitle: '', image_url: '', time_period: '', location: '', description_html: '' };
  checkStory({ ...cover, chapters: [chapter(0, changes), chapter(1), chapter(2)] }, (fault) => faults.push(fault));
  return faults;
};

for (const [what, changes, expected] of [
  ['a sound chapter', { quizzes: pick(21) }, []],
  ['no slides', { slides: [] }, ['chapter 1: has no slides']],
  ['no quizzes', { quizzes: [] }, ['chapter 1: has no quizzes']],
  ['an answer key that is text', { quizzes: pick('21') }, ['chapter 1: quiz 7: no answer has the id "21"']],
] satisfies [string, Partial<Chapter>, string[]][])
  test(`${what}: ${expected.length} faults`, () => assert.deepEqual(faultsOf(changes), expected));

test('marks have to name every text and lie within the sound', () => {
  const tellOf = (marks: { value: string; time: number }[]) => {
    const faults: string[] = [];
    checkMarks(chapter(0), marks, 10, (fault) => faults.push(fault));
    return faults;
  };
  assert.deepEqual(tellOf([{ value: 'slide_1_0', time: 0 }]), []);
  assert.deepEqual(tellOf([]), ['nobody speaks slide_1_0']);
  assert.deepEqual(tellOf([{ value: 'slide_1_0', time: 10_500 }]), ['mark slide_1_0 lies beyond the end of its sound']);
});

const trueFalse = (id: number, is_true: boolean, title = `Is number ${id} true?`): Quiz => ({
  id,
  title,
  type: 'true-false',
  data: { is_true },
});
const first = (id: number, one: string, other: string): Quiz => ({
  id,
  title: 'Which came first?',
  type: 'timeline',
  data: { reference_event_text: one, compared_event_text: other, is_reference_event_first: id % 2 === 0 },
});

for (const [what, quizzes, expected] of [
  ['sound questions', [trueFalse(1, true), trueFalse(2, false), first(3, 'Bread', 'Soup')], []],
  ['one id for two', [trueFalse(1, true), trueFalse(1, false, 'Another one?')], ['ids used twice: 1']],
  ["a chapter's question", [trueFalse(1, true, 'Is it old?')], ['quiz 1 has been asked before: "Is it old?"']],
  [
    'the same two events the other way round',
    [first(1, 'Soup', 'Bread'), first(2, 'Bread', 'Soup')],
    ['quiz 2 has been asked before: "Bread / Soup"'],
  ],
  [
    'a long answer',
    [first(1, 'Soup', 'Bread with more butter than anybody needs')],
    ['quiz 1: an answer of 41 characters, not 1 to 30: "Bread with more butter than anybody needs"'],
  ],
  [
    'always the same answer',
    [trueFalse(1, true), trueFalse(2, true)],
    ["right answers of true-false questions aren't spread evenly over their places: 2, 0"],
  ],
] satisfies [string, Quiz[], string[]][])
  test(`a duel with ${what}: ${expected.length} faults`, () => {
    const faults: string[] = [];
    checkDuel(quizzes, quizzes.length, (fault) => faults.push(fault), [trueFalse(9, true, 'Is it old?')]);
    assert.deepEqual(
      faults.filter((fault) => !fault.startsWith('has no ')),
      expected,
    );
  });

test('a duel needs enough questions, of all kinds', () => {
  const faults: string[] = [];
  checkDuel([trueFalse(1, true)], 10, (fault) => faults.push(fault));
  assert.deepEqual(faults, [
    'has 1 questions, not 10 or more',
    ...['binary-choice', 'multiple-choice', 'timeline', 'character-picker'].map((kind) => `has no ${kind} question`),
  ]);
});
