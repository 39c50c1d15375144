/*
 * Checks the arithmetic of points, streak bonuses, missed questions and the opponent's thinking
 * time with worked values.
 */
import { getMaxStreakBonus, getOpponentAnswerDelay, getStreakBonus } from './match-rules';
import { drawMissedQuestions, getAnswerPoints, getMaxPossibleScore } from './match-scoring';

test('speed and streaks pay', () => {
  expect([2, 3, 7].map(getStreakBonus)).toEqual([0, 25, 45]);
  // Ten right answers pay bonuses from the third on: 25 + 30 + … + 60 = 340. With 200 for each
  // question that makes 2340.
  expect([0, 2, 10].map(getMaxStreakBonus)).toEqual([0, 0, 340]);
  expect(getMaxPossibleScore(10)).toBe(2340);
  // 100 for the answer, 70 for seven seconds and 30 for a streak of four.
  expect(getAnswerPoints({ secondsLeft: 7, streak: 4 }).total).toBe(200);
  expect(getAnswerPoints({ secondsLeft: 0, streak: 1 }).total).toBe(100);
});

test.each([
  [0.7, 3],
  [0.75, 2],
  [1, 0],
  [undefined, 0],
])('an opponent who is right with a chance of %s misses %s of ten questions', (chance, missed) => {
  expect(drawMissedQuestions(10, chance).size).toBe(missed);
});

test('an opponent without response times of its own thinks as long as the kind of question takes', () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  const opponent = (from: number, to: number) => ({
    opponent: { username: '', difficulty: { response_time_seconds_min: from, response_time_seconds_max: to } },
    quizzes: [],
  });
  const quiz = { id: 1, title: '', type: 'true-false', data: { is_true: true } } as const;
  expect(getOpponentAnswerDelay(quiz, opponent(4, 8))).toBe(6000);
  // A minimum of 0 counts as not given, so the range for true-false applies: the middle of 2000
  // and 6000.
  expect(getOpponentAnswerDelay(quiz, opponent(0, 8))).toBe(4000);
  expect(getOpponentAnswerDelay()).toBe(5500);
  jest.restoreAllMocks();
});
