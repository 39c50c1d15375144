import { useEffect, useState } from 'react';

import { Analytics } from '@/foundation/reports/analytics';
import { Events } from '@/foundation/reports/events';
import { recommendOnboardingCharacters } from '@/store/onboarding/recommend-onboarding-characters';
import { type HistoricalFigure, SETUP_STORY_PICK_CONTROLLER } from '@/store/onboarding/setup-story-pick-controller';

import { HISTORICAL_FIGURES } from './historical-figures';

const LONGEST_WAIT_MS = 5000;

/** Those whom the server recommends if it is asked, and answers in time; else the built-in ones. None while it is out. */
export function useOfferedGuides({ isServerAsked }: { isServerAsked: boolean }) {
  const [guides, setGuides] = useState<HistoricalFigure[] | undefined>(isServerAsked ? undefined : HISTORICAL_FIGURES);

  useEffect(() => {
    const experimentVersion = isServerAsked ? 2 : 1;
    Analytics.logEvent(Events.onboarding.abTriggerAllStoriesSetupPicks, { experimentVersion }, ['amplitude']);
    if (!isServerAsked) return undefined;

    let isWanted = true;
    function show(figures: HistoricalFigure[]) {
      isWanted = false;
      clearTimeout(timer);
      setGuides(figures);
    }
    const timer = setTimeout(() => show(HISTORICAL_FIGURES), LONGEST_WAIT_MS);
    recommendOnboardingCharacters({ answers: [] }).then(
      ({ recommended_characters: figures, user_profile_title: title }) => {
        if (!isWanted) return;
        if (figures.length === 0) return show(HISTORICAL_FIGURES);
        SETUP_STORY_PICK_CONTROLLER.setSetupUserProfileTitle(title);
        SETUP_STORY_PICK_CONTROLLER.setSetupChosenCharacter(figures[0]);
        show(figures);
      },
      () => isWanted && show(HISTORICAL_FIGURES),
    );
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isServerAsked]);

  return guides;
}
