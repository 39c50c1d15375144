import { renderHook } from '@testing-library/react';

import { setStorageValue } from '@/foundation/storage/storage';
import * as devAccount from '@/store/session/is-dev-account';
import { WithStore } from '@/testing/with-store';

import { useSurveyStatus } from './survey-testing-page';

test.each([
  [undefined, false, { count: 0, willOpen: false }],
  [0, false, { count: 0, willOpen: false }],
  [2, false, { count: 2, willOpen: true }],
  [3, false, { count: 3, willOpen: false }],
  [4, true, { count: 4, willOpen: false }],
])('with %s chapters pretended and a survey completed (%s): %j', (mock, isCompleted, expected) => {
  jest.spyOn(devAccount, 'isDevAccount').mockReturnValue(true);
  setStorageValue('total_completed_chapters_mock', mock);
  setStorageValue('is_in_app_feedback_survey_completed', isCompleted);
  const { result } = renderHook(useSurveyStatus, { wrapper: WithStore });
  expect(result.current).toMatchObject({ ...expected, mock });
});
