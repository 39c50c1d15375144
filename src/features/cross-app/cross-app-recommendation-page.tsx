/*
 * Shows a recommendation for another app as a page of its own. The recommendation is turned into
 * content, recomputed only when it changes, and without content the page draws nothing. Pressing
 * the call to action reports the app's name and closes the page.
 */
import type { Recommendation } from '@corvane/contract/recommendation';
import { CoreCrossAppRecommendationScene, toRecommendationContent } from '@corvane/core-components';
import { useMemo } from 'react';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';
import { useClosePage } from '@/ui/use-close-page';
import { useStatusBarStyle } from '@/ui/use-status-bar-style';

type CrossAppRecommendationPageProps = { recommendation: Recommendation };

/**
 * Adds this page's name and props to the shared PageProps by declaration merging.
 */
declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.CrossAppRecommendationPage': CrossAppRecommendationPageProps;
  }
}

/** Leads from a chapter to what a sister app has on its subject. */
export function CrossAppRecommendationPage({ recommendation }: Partial<CrossAppRecommendationPageProps>) {
  const content = useMemo(() => toRecommendationContent(recommendation), [recommendation]);
  const { closePage } = useClosePage();
  useCloseIfForgotten(content);
  useStatusBarStyle('light');
  // Stands below the hooks, since React needs the same ones in each render.
  if (!content) return null;

  function leaveForApp() {
    // TypeScript doesn't carry the check above into a function declaration, hence the question
    // mark.
    const properties = { entry_point: 'meldra-mid-content', app_name: content?.app };
    Analytics.logEvent(Events.solvexa.getAppCta, properties, ['amplitude']);
    closePage();
  }
  return (
    <CoreCrossAppRecommendationScene
      testID="bv.CrossAppRecommendationPage"
      recommendation={content}
      currentAppName="Corvane"
      onClose={closePage}
      onCtaPress={leaveForApp}
    />
  );
}
