import { useEffect } from 'react';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { useShowDemoStoryExperiment } from '@/store/onboarding/switches';
import { DEMO_STORIES } from '@/ui/onboarding/content/onboarding-content';

const DELAY_MS = 1000;

/** Has the soundtracks of the demo stories ready while the onboarding can still lead to one. */
export function useDemoAssets() {
  const { isDemoStoryExperimentEnabled } = useShowDemoStoryExperiment();
  useEffect(() => {
    if (!isDemoStoryExperimentEnabled) return undefined;
    const timer = setTimeout(() => void prefetchDemoStoryAssets(), DELAY_MS);
    return () => {
      clearTimeout(timer);
      void SoundsAndSoundtracks.getInstance().clearPrefetchedSoundtracks();
    };
  }, [isDemoStoryExperimentEnabled]);
}

async function prefetchDemoStoryAssets() {
  const soundtracks = DEMO_STORIES.flatMap(({ soundtrack_url }) => soundtrack_url ?? []);
  await SoundsAndSoundtracks.getInstance().prefetchSoundtracks(soundtracks);
}
