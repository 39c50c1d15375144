import type { Quiz } from '@corvane/contract/quiz';
import { fireEvent, screen } from '@testing-library/react';

import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { setOverlayController } from '@/foundation/controller-slots';
import { keepOrder, pass } from '@/testing/clock-and-chance';
import { fakeServer, type Routes } from '@/testing/fake-server';
import { createChapter, createQuiz, STORY } from '@/testing/stories';
import { renderWithStore } from '@/testing/with-store';

import { QuizzesSceneWrapper } from './quizzes-scene-wrapper';

beforeEach(() => {
  jest.useFakeTimers();
  keepOrder();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const COMPLETION = 'POST /v1/chapter/5/progress/';
const ABC = [createQuiz(1, 'A?'), createQuiz(2, 'B?'), createQuiz(3, 'C?')];

function start({ chapter = createChapter(ABC), isLoggedIn = true, routes = { [COMPLETION]: () => ({}) } as Routes }) {
  const server = fakeServer(routes);
  const moveToNextScene = jest.fn();
  const scene = (currentChapter = chapter) => (
    <QuizzesSceneWrapper
      navigation={{ moveToNextScene, closePage: () => {} }}
      storyData={{ story: STORY, currentChapter, chapters: [currentChapter], isCurrentChapterTheLastOne: true }}
      soundControls={{ showSoundSettings: () => {} }}
      pathData={{ isFromPath: false }}
    />
  );
  return { server, moveToNextScene, scene, ...renderWithStore(scene(), { isLoggedIn }) };
}

/** An outgoing question stays in the page for a moment; one that enters with an animation counts as hidden here. */
const getQuestion = () => screen.getAllByRole('heading', { hidden: true }).at(-1)?.textContent;

/** A button acts a moment after it was let go. */
async function press(...texts: string[]) {
  for (const text of texts) fireEvent.click(screen.getAllByText(text).slice(-1)[0]);
  await pass(150);
}

async function answer(choice: string) {
  await press(choice);
  await press('CONTINUE', 'CONTINUE'); // an impatient reader
  await pass(1000);
}

test('a quiz answered wrongly comes back at the end, and the chapter is completed once', async () => {
  const { server, moveToNextScene } = start({});
  const questions = [];
  for (const choice of ['right', 'wrong', 'right', 'right']) {
    expect(moveToNextScene).not.toHaveBeenCalled();
    questions.push(getQuestion());
    await answer(choice);
  }
  expect(questions).toEqual(['A?', 'B?', 'C?', "Let's try again...B?"]);
  expect(moveToNextScene).toHaveBeenCalledTimes(1);
  expect(server.requests.filter(({ name }) => name === COMPLETION).map(({ body }) => body)).toEqual([
    JSON.stringify({ finish_quiz: true }),
  ]);
});

test('without an account the story goes on and nothing is sent', async () => {
  const { server, moveToNextScene } = start({ chapter: createChapter([ABC[0]]), isLoggedIn: false });
  await answer('right');
  expect(moveToNextScene).toHaveBeenCalledTimes(1);
  expect(server.requests).toEqual([]);
});

test('a completion that fails is told, and holds nobody up', async () => {
  const showToast = jest.fn();
  setOverlayController({ showToast } as never);
  const { moveToNextScene } = start({ chapter: createChapter([ABC[0]]), routes: {} });
  await answer('right');
  expect(moveToNextScene).toHaveBeenCalledTimes(1);
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'error-toast' }));
});

test('quizzes that nobody can answer are left out; a chapter of nothing else is passed', async () => {
  const unknown = { ...ABC[0], type: 'crossword' } as unknown as Quiz;
  const hopeless: Quiz = { id: 8, title: '?', type: 'multiple-choice', data: { answers: [], correct_answer: 1 } };

  const mixed = start({ chapter: createChapter([unknown, hopeless, ABC[1]]) });
  await answer('right');
  expect(mixed.moveToNextScene).toHaveBeenCalledTimes(1);
  mixed.unmount();

  const empty = start({ chapter: EMPTY_CHAPTER });
  await pass(1000);
  expect(empty.moveToNextScene).not.toHaveBeenCalled(); // it has not arrived yet
  empty.rerender(empty.scene(createChapter([unknown])));
  await pass(1000);
  expect(empty.moveToNextScene).toHaveBeenCalledTimes(1);
});
