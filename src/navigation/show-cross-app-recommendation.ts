import { getRecommendation } from '@/api/recommendation-calls';
import { isOperationKivoEnabled } from '@/foundation/experiments/kivo-campaign';
import { Analytics, Events } from '@/foundation/reports/analytics';

import { navigateToCrossAppRecommendationPage } from './page-openers';

type ReadChapter = { storyId?: number; chapterId?: number };

/**
 * Opens what a sister app has on the subject of a chapter, while their campaign runs, and tells whether it did. Nobody
 * wants it over the next chapter: `isStillWanted` is asked when the server has answered.
 */
export async function showCrossAppRecommendation(
  { storyId, chapterId }: ReadChapter,
  isStillWanted: () => boolean = () => true,
) {
  if (!isOperationKivoEnabled() || !storyId || !chapterId) return false;
  const recommendation = await getRecommendation({ storyId, chapterId });
  if (!recommendation || !isStillWanted()) return false;
  Analytics.logEvent(Events.solvexa.viewRecommendation, { targetApp: recommendation.app, storyId }, ['amplitude']);
  return navigateToCrossAppRecommendationPage({ props: { recommendation } }).then(
    () => true,
    () => false,
  );
}
