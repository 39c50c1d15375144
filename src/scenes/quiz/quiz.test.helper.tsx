import type { Chapter, Quiz, Story } from '@corvane/contract/story';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { postLoginAction } from '@/store/profile/profile-actions';
import { buildStore } from '@/store/store';
import { rootReducer } from '@/store/store-state';
import { EMPTY_STORY } from '@/store/stories/story-selectors';

/** Leaves every shuffled list as it is. */
export const keepOrder = () => jest.spyOn(Math, 'random').mockReturnValue(0.999);

export const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

export function renderWithStore(children: ReactNode, { isLoggedIn = false } = {}) {
  const store = buildStore(rootReducer(undefined, { type: 'start' }));
  if (isLoggedIn) store.dispatch(postLoginAction());
  const wrapper = (props: { children: ReactNode }) => <Provider store={store} {...props} />;
  return { store, ...render(children, { wrapper }) };
}

/** An outgoing question stays in the page for a moment; one that enters with an animation counts as hidden here. */
export const getQuestion = () => screen.getAllByRole('heading', { hidden: true }).at(-1)?.textContent;

/** A button acts a moment after it was let go. */
export async function press(...texts: string[]) {
  for (const text of texts) fireEvent.click(screen.getAllByText(text).slice(-1)[0]);
  await pass(150);
}

export const createQuiz = (id: number, title: string): Quiz => ({
  id,
  title,
  type: 'binary-choice',
  data: { answers: [{ title: 'right' }, { title: 'wrong' }], correct_answer: 0 },
});

export const createChapter = (quizzes: Quiz[]): Chapter => ({ ...EMPTY_CHAPTER, id: 5, order: 0, title: 'I', quizzes });

export const STORY: Story = { ...EMPTY_STORY, id: 3, title: 'Cleopatra' };
