import { act, fireEvent, screen } from '@testing-library/react';
import type { ReactNode } from 'react';

import { updateOnboardingTooltipAction } from '@/store/profile/profile-actions';
import { keepOrder, pass } from '@/testing/clock-and-chance';
import { fakeServer } from '@/testing/fake-server';
import { createChapter, createQuiz, STORY } from '@/testing/stories';
import { renderWithStore } from '@/testing/with-store';

import { BossBattleQuizzesSceneWrapper } from './boss-battle-quizzes-scene';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/bottom-sheet'));
jest.mock('@/ui/sheet/scene-sheet', () => ({ SceneSheet: ({ children }: { children: ReactNode }) => children }));
jest.mock('@/ui/rive/rive-wrapper', () => ({ RiveWrapper: () => null }));

beforeEach(() => {
  jest.useFakeTimers();
  keepOrder();
  fakeServer({});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const CLOCK_START = 2500;
const QUESTIONS = [1, 2, 3, 4].map((id) => createQuiz(id, `Question ${id}`));

function start() {
  const moveToNextScene = jest.fn();
  const { store } = renderWithStore(
    <BossBattleQuizzesSceneWrapper
      navigation={{ moveToNextScene, closePage: () => {} }}
      storyData={{ story: STORY, currentChapter: createChapter([]) }}
      bossBattleData={{ bossBattleQuizzes: QUESTIONS, updateBossBattleResults: () => {} }}
    />,
  );
  return { store, moveToNextScene };
}

const readClock = () => screen.getByTestId('match-clock').textContent;
const answer = (title: string) => act(async () => fireEvent.click(screen.getAllByText(title).slice(-1)[0]));

test('the clock waits until the rules have been read, however quickly their button is pressed', async () => {
  const { store } = start();
  act(() => {
    store.dispatch(updateOnboardingTooltipAction({ onboardingTooltips: { bossBattleOnboarding: true } }));
  });
  for (const button of ['CONTINUE', 'CONTINUE', 'START BATTLE']) {
    expect(screen.queryByText('Question 1')).toBeNull();
    await answer(button);
    await answer(button);
    await pass(200);
  }
  await pass(300);
  expect(screen.getByText('Question 1')).toBeTruthy();
  await pass(CLOCK_START + 1000);
  expect(readClock()).toBe('9');
});

test('the time stands still from an answer to the next question, and the last one ends the match', async () => {
  const { moveToNextScene } = start();
  for (const { title } of QUESTIONS) {
    await pass(CLOCK_START + 100);
    await pass(3000);
    expect(screen.getByText(title)).toBeTruthy();
    await answer('right');
    await pass(200); // a press acts a moment later
    await pass(1800);
    expect(readClock()).toBe('7');
    await pass(3000);
  }
  expect(moveToNextScene).not.toHaveBeenCalled();
  await pass(1500);
  expect(moveToNextScene).toHaveBeenCalledTimes(1);
});
