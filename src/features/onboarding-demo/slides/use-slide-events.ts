import { useEffect, useRef } from 'react';

import { Analytics, Events } from '@/foundation/reports/analytics';

const STEPS = ['slide-1-step', 'slide-2-step', 'slide-question-step', 'slide-3-step'];

/** Reports each slide when it first shows. */
export function useSlideEvents(slideIndex: number) {
  const reportedCount = useRef(0);
  useEffect(() => {
    const step = STEPS.at(slideIndex);
    if (!step || slideIndex < reportedCount.current) return;
    reportedCount.current = slideIndex + 1;
    Analytics.logEvent(Events.onboarding.demoStoryOnboardingStep, { step }, ['amplitude']);
    if (slideIndex === 0) Analytics.logEvent(Events.onboarding.onboardingStep, { step: 'demo-step' }, ['amplitude']);
  }, [slideIndex]);
}
