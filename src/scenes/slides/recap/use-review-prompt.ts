import { useEffect } from 'react';

import { getExperimentVariant } from '@/foundation/experiments/experiments';
import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import { showTrustPilotReviewAction } from '@/foundation/storage/view-object-actions';
import { navigateToTrustPilotRatePage } from '@/navigation/page-openers';

const DELAY = 1200;

const shouldShowTrustPilotReview = () =>
  getExperimentVariant('crvmobile_trustpilot_review', true) === true &&
  !VIEW_OBJECT_CONTROLLER.getObject().modal.trustpilot.showedTrustpilotReview;

/** Asks for a review at the end of a chapter: once, whatever the reader does with it. */
export function useReviewPrompt({ isFromPath }: { isFromPath: boolean }) {
  useEffect(() => {
    const timer = setTimeout(() => {
      if (!shouldShowTrustPilotReview()) return;
      showTrustPilotReviewAction();
      void navigateToTrustPilotRatePage({});
    }, DELAY);
    return () => clearTimeout(timer);
  }, [isFromPath]);
}
