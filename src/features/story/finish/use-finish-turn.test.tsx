import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setStorageValue } from '@/foundation/storage/storage';
import { completeChapterQuizAction, fetchStoryAction } from '@/store/stories/stories-slice';
import { store } from '@/store/store';
import { EMPTY_STORY } from '@/store/stories/story-selectors';

import { useFinishTurn } from './use-finish-turn';

const mockOpenSurvey = jest.fn();
jest.mock('@/navigation/page-openers', () => ({ navigateToInAppFeedbackSurveyDrawer: mockOpenSurvey }));

const chapters = [1, 2].map((id) => ({ id, order: id - 1, title: '', image_url: '', total_slides: 1 }));
const moveToNextScene = jest.fn();

async function pass(seconds: number) {
  for (let second = 0; second < seconds; second++) await act(async () => jest.advanceTimersByTime(1000));
}

beforeEach(() => {
  jest.useFakeTimers();
  moveToNextScene.mockClear();
  mockOpenSurvey.mockReset().mockResolvedValue(undefined);
  store.dispatch(fetchStoryAction({ story: { ...EMPTY_STORY, id: 1, chapters } }));
});
afterEach(() => jest.useRealTimers());

function finishChapters(count: number) {
  for (const { id } of chapters.slice(0, count))
    store.dispatch(completeChapterQuizAction({ storyId: 1, chapterId: id }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return renderHook(() => useFinishTurn({ moveToNextScene }), { wrapper });
}

test('after the first chapter, the celebration moves on by itself', async () => {
  finishChapters(1);
  await pass(4);
  expect(moveToNextScene).not.toHaveBeenCalled();
  await pass(10);
  expect(moveToNextScene).toHaveBeenCalledTimes(1);
  expect(mockOpenSurvey).not.toHaveBeenCalled();
});

test('after the second, it waits for the survey, then moves on once', async () => {
  finishChapters(2);
  await pass(10);
  expect(mockOpenSurvey).toHaveBeenCalledTimes(1);
  expect(moveToNextScene).not.toHaveBeenCalled();

  setStorageValue('is_in_app_feedback_survey_completed', true);
  act(() => mockOpenSurvey.mock.calls[0][0].props.onDrawerClose());
  await pass(10);
  expect(moveToNextScene).toHaveBeenCalledTimes(1);
  expect(mockOpenSurvey).toHaveBeenCalledTimes(1);
  setStorageValue('is_in_app_feedback_survey_completed', undefined);
});

test('a survey that may not open holds nobody up', async () => {
  mockOpenSurvey.mockRejectedValue(undefined);
  finishChapters(2);
  await pass(10);
  expect(moveToNextScene).toHaveBeenCalledTimes(1);
});
