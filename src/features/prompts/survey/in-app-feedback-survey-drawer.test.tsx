import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { router } from 'expo-router';

import { Analytics } from '@/foundation/reports/analytics';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';
import { navigateToInAppFeedbackSurveyDrawer, navigateToSettingsPage } from '@/navigation/navigation';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';
import { WithStore } from '@/testing/with-store';

import { InAppFeedbackSurveyDrawer } from './in-app-feedback-survey-drawer';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/bottom-sheet'));

const logEvent = jest.spyOn(Analytics, 'logEvent');
const SurveyScreen = (props: { onDrawerClose?: () => void }) => (
  <WithStore>
    <InAppFeedbackSurveyDrawer {...props} />
  </WithStore>
);

beforeEach(() => {
  jest.useFakeTimers();
  logEvent.mockClear();
  setStorageValue('is_in_app_feedback_survey_completed', undefined);
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

async function press(role: 'checkbox' | 'button', name: string) {
  const control = screen.getByRole(role, { name });
  fireEvent.click(control);
  fireEvent.click(control); // twice, as an impatient reader would
  if (role === 'checkbox') fireEvent.click(control);
  await wait(300);
}

const totalCompletedChapters = 0;
const VIEWED = ['In App Feedback Survey Viewed', { totalCompletedChapters }];
const DISMISSED = ['In App Feedback Survey Dismissed', { step: 2, totalCompletedChapters }];
const SUBMITTED = [
  [
    'In App Feedback Survey What Enjoyed Submitted',
    { selectedOptions: ['quizzesHandsOn', 'storiesEngaging'], totalCompletedChapters },
  ],
  [
    'In App Feedback Survey What Needs Improvement Submitted',
    { selectedOptions: ['tooManyBugs'], totalCompletedChapters },
  ],
];

test.each([
  ['submitted', () => press('button', 'Submit'), SUBMITTED],
  ['dismissed', () => press('button', 'Close'), [DISMISSED]],
  ['left by the browser’s Back', () => act(async () => router.back()), [DISMISSED]],
])('a survey that is %s tells its opener once', async (_, leave, events) => {
  const onDrawerClose = jest.fn();
  await openHome({ 'bv.InAppFeedbackSurveyDrawer': SurveyScreen });
  await go(() => navigateToSettingsPage());
  await go(() => navigateToInAppFeedbackSurveyDrawer({ props: { onDrawerClose } }));
  await press('button', 'Next'); // in vain: nothing is chosen
  await press('checkbox', 'Quizzes make the experience more hands-on');
  await press('checkbox', 'Stories are engaging');
  await press('button', 'Next');
  await press('checkbox', 'Too many issues or bugs');
  expect(onDrawerClose).not.toHaveBeenCalled();

  await leave();
  await wait(2000);
  expect(getPlainPages()).toEqual(['Home', 'Settings']);
  expect(onDrawerClose).toHaveBeenCalledTimes(1);
  expect(getStorageValue('is_in_app_feedback_survey_completed')).toBe(events === SUBMITTED || undefined);
  expect(logEvent.mock.calls.map(([name, properties]) => [name, properties])).toEqual([VIEWED, ...events]);
});
