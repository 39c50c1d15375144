/*
 * Plays whole matches through the real provider and engine, with fake timers, a fake server and a
 * store. `start` renders the scene with a probe that exposes the current context value; the tests
 * then let time pass with `pass`, act on that value and look at it again. The times are sums of
 * the reading time, the ticks and the pause between questions, so a change to any of those moves
 * the moments checked here.
 */
import type { BattleData } from '@corvane/contract/battle';
import type { Quiz } from '@corvane/contract/quiz';
import { act } from '@testing-library/react';

import { updateOnboardingTooltipAction } from '@/store/profile/profile-actions';
import { keepOrder, pass } from '@/testing/clock-and-chance';
import { fakeServer, type Routes } from '@/testing/fake-server';
import { createChapter, createQuiz, STORY } from '@/testing/stories';
import { renderWithStore } from '@/testing/with-store';

import { type MatchContextValue, useBossBattleQuizzesSceneContext } from './boss-battle-quizzes-scene-context';
import { BossBattleQuizzesSceneProvider } from './boss-battle-quizzes-scene-provider';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. The value is read at each call, so a test can change it and render
 * again.
 */
let mockIsCovered = false;
jest.mock('@/ui/use-is-page-covered', () => ({ useIsPageCovered: () => mockIsCovered }));

beforeEach(() => {
  mockIsCovered = false;
  jest.useFakeTimers();
  keepOrder();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Reading time of a title with up to five words: 2100 ms hidden and 400 ms of fade-in.
 */
const CLOCK_START = 2500;
/**
 * From the start of the clock: ten ticks down to 0 and one more for the time-out.
 */
const TIME_OUT = 11_000;
/**
 * The request that leaving a story's match is expected to send.
 */
const LOST = 'POST /v1/story/3/boss_battle/result/';

const QUESTIONS = [createQuiz(1, 'A?'), createQuiz(2, 'B?'), createQuiz(3, 'C?')];

type Start = { questions?: Quiz[]; battleData?: BattleData; routes?: Routes };

function start({ questions = QUESTIONS, battleData, routes = { [LOST]: () => ({}) } }: Start = {}) {
  const server = fakeServer(routes);
  // The probe replaces `now` at each render. Tests must read it through `match`, since a value
  // taken out earlier keeps the old state.
  const match = {} as { now: MatchContextValue };
  // Nothing is stored by these mocks; they only show which results were written and in which
  // order.
  const record = { updateBossBattleResults: jest.fn(), resetBossBattleResults: jest.fn() };
  const closePage = jest.fn();
  function Probe() {
    match.now = useBossBattleQuizzesSceneContext();
    return null;
  }
  const scene = (bossBattleQuizzes: Quiz[]) => (
    <BossBattleQuizzesSceneProvider
      navigation={{ moveToNextScene: () => {}, closePage }}
      storyData={{ story: STORY, currentChapter: createChapter([]) }}
      bossBattleData={{ ...record, bossBattleQuizzes }}
      multiplayerData={battleData && { battleData, isFromBattleScene: true }}
    >
      <Probe />
    </BossBattleQuizzesSceneProvider>
  );
  const { rerender, unmount, store } = renderWithStore(scene(questions));
  return { server, match, record, closePage, unmount, store, setQuestions: (next: Quiz[]) => rerender(scene(next)) };
}

/**
 * Answers the question now shown, taken from `QUESTIONS` by position. The engine compares ids, so
 * a match with other questions would ignore an answer whose id doesn't fit.
 */
const answer = ({ now }: { now: MatchContextValue }, isCorrect: boolean) =>
  act(() => now.onUserAnswer({ quiz: QUESTIONS[now.currentQuizIndex], answer: 0, isCorrect }));

test('a time-out after the opponent has answered leads on by one question', async () => {
  const { match } = start();
  // Nine ticks have passed, which leaves 1 second; the time-out comes two seconds later.
  await pass(CLOCK_START + 9000);
  expect(match.now).toMatchObject({ opponentAnswered: true, userAnswered: false, timeRemaining: 1 });
  await pass(2000);
  expect(match.now).toMatchObject({ userAnswered: true, questionResults: ['incorrect', 'unanswered', 'unanswered'] });
  await pass(2000);
  expect(match.now).toMatchObject({ currentQuizIndex: 1, userAnswered: false, opponentAnswered: false });
  // If the opponent's answer and the time-out had each scheduled a step, the match would have
  // moved on too far.
  await pass(CLOCK_START);
  expect(match.now.currentQuizIndex).toBe(1);
});

test('answers are scored by the seconds left, and both sides’ answers end a question', async () => {
  const { match, record } = start();
  expect(record.resetBossBattleResults.mock.invocationCallOrder[0]).toBeLessThan(
    record.updateBossBattleResults.mock.invocationCallOrder[0],
  );
  // Three ticks leave 7 seconds: 100 + 70 = 170 points.
  await pass(CLOCK_START + 3000);
  answer(match, true);
  answer(match, false); // too late
  // Long enough for the points, which are added 400 ms after the answer.
  await pass(500);
  expect(match.now).toMatchObject({ playerScore: 170, currentStreak: 1, timeRemaining: 7 });
  await pass(2500); // the opponent needs six seconds
  expect(match.now).toMatchObject({ opponentScore: 150, currentQuizIndex: 0 });
  await pass(2000);
  expect(match.now.currentQuizIndex).toBe(1);
  expect(record.updateBossBattleResults).toHaveBeenCalledWith(
    expect.objectContaining({ playerScore: 170, quiz: expect.objectContaining({ id: 1, isCorrect: true }) }),
  );
});

test('no time runs out while another page covers the match', async () => {
  const { match, setQuestions } = start();
  await pass(CLOCK_START + 3000);
  const cover = (isCovered: boolean) => {
    mockIsCovered = isCovered;
    // A new array makes the scene render again, so that the mock is read anew; with its length
    // unchanged, the match keeps its position and results.
    setQuestions([...QUESTIONS]);
  };
  cover(true);
  await pass(TIME_OUT + 5000);
  expect(match.now).toMatchObject({ currentQuizIndex: 0, userAnswered: false });
  cover(false);
  // The question starts over after the cover: reading time, the full clock, then the pause of two
  // seconds.
  await pass(CLOCK_START + TIME_OUT + 2000);
  expect(match.now.currentQuizIndex).toBe(1);
});

test('a late tap on the question before doesn’t count for the next', async () => {
  const { match } = start();
  await pass(CLOCK_START + TIME_OUT + 2000);
  expect(match.now.currentQuizIndex).toBe(1);
  // The id of the first question no longer matches the one on display, so the engine drops this
  // answer.
  act(() => match.now.onUserAnswer({ quiz: QUESTIONS[0], answer: 0, isCorrect: true }));
  await pass(500);
  expect(match.now).toMatchObject({ userAnswered: false, playerScore: 0 });
});

test('a right answer stays right when the opponent is slower than the clock', async () => {
  // At least 20 seconds, while the question ends 11 seconds after its clock starts.
  const difficulty = { correct_answer_chance: 1, response_time_seconds_min: 20, response_time_seconds_max: 21 };
  const { match } = start({ battleData: { opponent: { username: 'Rival', difficulty }, quizzes: QUESTIONS } });
  // Given before the clock starts, so all ten seconds are left: 100 + 100 points and no bonus for
  // a streak of one.
  answer(match, true);
  await pass(CLOCK_START + TIME_OUT);
  expect(match.now).toMatchObject({ currentStreak: 1, playerScore: 200, opponentScore: 0 });
  expect(match.now.questionResults[0]).toBe('correct');
  await pass(2000);
  expect(match.now.currentQuizIndex).toBe(1);
});

test('a match that has ended can’t be lost by leaving it, and one that was left doesn’t end', async () => {
  const ended = start({ questions: [QUESTIONS[0]] });
  await pass(CLOCK_START + TIME_OUT + 2000);
  expect(ended.match.now.isQuizCompleted).toBe(true);
  act(() => ended.match.now.exitBattle());
  await pass(0);
  expect(ended.server.requests).toEqual([]);
  expect(ended.closePage).not.toHaveBeenCalled();

  const left = start({ questions: [QUESTIONS[0]] });
  // The question is over, but the match completes only after the pause of two seconds. Leaving
  // falls in between, and the scheduled step must then find the match over.
  await pass(CLOCK_START + TIME_OUT);
  act(() => left.match.now.exitBattle());
  await pass(3000);
  expect(left.match.now.isQuizCompleted).toBe(false);
  expect(left.server.count(LOST)).toBe(1);
  expect(left.closePage).toHaveBeenCalledTimes(1);
});

test('a server that doesn’t answer holds nobody in a match for more than three seconds', async () => {
  // The promise never settles, so only the time limit of three seconds can end the wait.
  const routes: Routes = { [LOST]: () => new Promise(() => {}) };
  const waiting = start({ routes });
  act(() => waiting.match.now.exitBattle());
  await pass(2900);
  expect(waiting.closePage).not.toHaveBeenCalled();
  await pass(200);
  expect(waiting.closePage).toHaveBeenCalledTimes(1);

  const gone = start({ routes });
  act(() => gone.match.now.exitBattle());
  // Once the scene is gone, the end of the wait must not close a page, as another one may be on
  // display.
  gone.unmount(); // with the phone's back button
  await pass(5000);
  expect(gone.closePage).not.toHaveBeenCalled();
});

test('without questions nothing runs, and leaving reports nothing; late ones start the match', async () => {
  const { match, server, closePage, setQuestions } = start({ questions: [] });
  await pass(30_000);
  expect(match.now).toMatchObject({ timeRemaining: 10, opponentScore: 0, isQuizCompleted: false });
  const tenWords = createQuiz(1, 'one two three four five six seven eight nine ten');
  setQuestions([tenWords]);
  // Ten words take 5000 ms to read: the clock is still waiting after 4900 and running after 5100.
  await pass(4900);
  expect(match.now).toMatchObject({ numberOfContents: 1, isTimerRunning: false });
  await pass(200);
  expect(match.now.isTimerRunning).toBe(true);
  setQuestions([]);
  // Without questions there is no report to wait for, so the page closes within the same call.
  act(() => match.now.exitBattle());
  expect(closePage).toHaveBeenCalledTimes(1);
  expect(server.requests).toEqual([]);
});

test('the rules are read before the clock starts', async () => {
  const { match, store } = start();
  act(() => {
    store.dispatch(updateOnboardingTooltipAction({ onboardingTooltips: { bossBattleOnboarding: true } }));
  });
  // Far longer than a whole question would take, yet the time must still stand at 10.
  await pass(30_000);
  expect(match.now).toMatchObject({ showInstructions: true, showQuizContent: false, timeRemaining: 10 });
  act(() => match.now.handleInstructionsClose());
  await pass(300);
  expect(match.now).toMatchObject({ showInstructions: false, showQuizContent: true, isTimerRunning: false });
  // The reading time begins only after the instructions are closed, so the clock needs its full
  // 2500 ms from there.
  await pass(CLOCK_START);
  expect(match.now.isTimerRunning).toBe(true);
});
