import { useEffect } from 'react';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { getExperimentVariant } from '@/foundation/experiments/experiments';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';

/** Reports, once for each installation, that a new account takes part in the experiment. */
export const useHideChapterQuizzesTrigger = () => useEffect(triggerHideChapterQuizzes, []);

export function triggerHideChapterQuizzes() {
  if (getStorageValue('ab_hide_chapter_quizzes_triggered')) return;
  if (!getStorageValue('did_signup_on_current_version')) return;
  const experimentVariant = getExperimentVariant('ab_hide_chapter_quizzes', true);
  if (!experimentVariant) return;
  setStorageValue('ab_hide_chapter_quizzes_triggered', true);
  Analytics.logEvent(Events.story.abTriggerHideChapterQuizzes, { experimentVariant }, ['amplitude']);
}
