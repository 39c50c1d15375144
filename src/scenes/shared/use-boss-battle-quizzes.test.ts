import { renderHook } from '@testing-library/react';

import { setOverlayController } from '@/foundation/controller-slots';
import { pass } from '@/testing/clock-and-chance';
import { fakeServer } from '@/testing/fake-server';
import { createQuiz } from '@/testing/stories';

import type { StoryScene } from './story-scene';
import { useBossBattleQuizzes } from './use-boss-battle-quizzes';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const [first, second] = [createQuiz(1, 'A?'), createQuiz(2, 'B?')];
const unknown = { ...createQuiz(3, 'C?'), type: 'crossword' };

type Answer = { status?: number; quizzes?: object[]; delay?: number };

function open(answers: Answer[], isAskedOnce = false) {
  const server = fakeServer({
    async 'GET /v1/story/3/boss_battle/quiz/'() {
      const { status, quizzes, delay = 0 } = answers.shift() ?? {};
      await new Promise((resolve) => setTimeout(resolve, delay));
      return { status, body: { quizzes } };
    },
  });
  const showToast = jest.fn();
  setOverlayController({ showToast } as never);
  const goBack = jest.fn();
  const { result, rerender } = renderHook((scene) => useBossBattleQuizzes({ storyId: 3, scene, isAskedOnce, goBack }), {
    initialProps: 'boss-battle-intro' as StoryScene,
  });
  return { server, result, goTo: rerender, goBack, showToast };
}

test.each<[string, Answer]>([
  ['a refusal', { status: 500 }],
  ['no questions', { quizzes: [] }],
  ['only questions of an unknown kind', { quizzes: [unknown] }],
])('%s ends a battle before it begins', async (_case, answer) => {
  const { result, goBack, showToast } = open([answer]);
  await pass(10);
  await pass(10);
  expect(result.current).toEqual([]);
  expect([goBack.mock.calls.length, showToast.mock.calls.length]).toEqual([1, 1]);
});

test('late questions start a match that waits, and leave a running one alone', async () => {
  const { result, goTo, goBack } = open([
    { quizzes: [first, unknown], delay: 6000 },
    { quizzes: [second], delay: 6000 },
  ]);
  await pass(4000);
  goTo('boss-battle');
  await pass(3000);
  expect(result.current).toEqual([first]);
  goTo('boss-battle-results');
  goTo('boss-battle-intro');
  await pass(4000);
  goTo('boss-battle');
  await pass(3000);
  expect(result.current).toEqual([first]);
  expect(goBack).not.toHaveBeenCalled();
});

test('a path asks once for the questions of a battle, and leaves one that has none', async () => {
  const { server, goTo, goBack, showToast } = open([{ quizzes: [], delay: 6000 }], true);
  await pass(4000);
  goTo('boss-battle');
  await pass(60_000);
  expect(server.requests).toHaveLength(1);
  expect([goBack.mock.calls.length, showToast.mock.calls.length]).toEqual([1, 1]);
});
