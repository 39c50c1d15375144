/*
 * Shows the programme of stories and connects its scene to this app. Storage says whether the
 * trailer plays on opening, remote values say what is out, and the callbacks open a story or
 * report a press or the trailer. Those that need nothing from the page stand outside it and so
 * stay the same between renders.
 */
import { APPS, SOLVEXA_SECTIONS, SolvexaDiscoveryScene } from '@corvane/core-components';
import { roundSeconds, summarizePlayback } from '@corvane/core-components/video/watch-tracker';
import { type ComponentProps, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { storage } from '@/foundation/storage/storage';
import { readInteger } from '@/foundation/texts/read-integer';
import { navigateToStoryPage } from '@/navigation/navigation';
import { useBackHandler } from '@/ui/use-back-handler';
import { useClosePage } from '@/ui/use-close-page';
import { useIsPageCovered } from '@/ui/use-is-page-covered';
import { useStatusBarStyle } from '@/ui/use-status-bar-style';

import { useSolvexaContentStates } from './use-solvexa-content-states';

type SceneProps = ComponentProps<typeof SolvexaDiscoveryScene>;

const TRAILER_SEEN_KEY = 'solvexa_trailer_seen';

/** The programme that the sister apps share. Its trailer plays by itself at the first visit. */
export function SolvexaDiscoveryPage() {
  const { closePage } = useClosePage();
  const isCovered = useIsPageCovered();
  const contentStates = useCompleteContentStates();
  // Read once, before the effect below sets the key, so the answer holds for the whole first visit
  // even when the page renders again.
  const [isFirstVisit] = useState(() => !storage.getBoolean(TRAILER_SEEN_KEY));
  useStatusBarStyle('light');
  useBackHandler(closePage);
  // Runs on mount: opening the page already counts as having seen the trailer, however little of
  // it was played.
  useEffect(() => {
    storage.set(TRAILER_SEEN_KEY, true);
    Analytics.logEvent(Events.solvexa.viewDiscoveryPage, {}, ['amplitude']);
  }, []);

  return (
    <View testID="bv.SolvexaDiscoveryPage" style={{ flex: 1 }}>
      <SolvexaDiscoveryScene
        currentApp={APPS.CORVANE}
        contentStates={contentStates}
        showTrailerOnMount={isFirstVisit}
        isCovered={isCovered}
        onBack={closePage}
        onContentPress={openStory}
        onGetAppPress={logGetApp}
        onTrailerWatched={logTrailer}
      />
    </View>
  );
}

/** A story of ours that the remote value doesn't know isn't out yet. */
function useCompleteContentStates() {
  const states = useSolvexaContentStates();
  // The remote states come last and win over the defaults. With only 147 in the record, 142 keeps
  // coming-soon; with no record, spreading undefined adds nothing and the defaults stand.
  return useMemo(() => ({ ...OWN_STORIES_TO_COME, ...states }), [states]);
}

const OWN_STORIES_TO_COME = Object.fromEntries(SOLVEXA_SECTIONS.corvane.items.map(({ id }) => [id, 'coming-soon']));

const openStory: SceneProps['onContentPress'] = ({ id }) => {
  const storyId = readInteger(id);
  // An id that yields no integer opens nothing.
  if (storyId !== undefined) void navigateToStoryPage({ props: { storyId } });
};

const logGetApp: SceneProps['onGetAppPress'] = (app) => {
  const properties = { entry_point: 'meldra-discovery-page', app_name: app };
  Analytics.logEvent(Events.solvexa.getAppCta, properties, ['amplitude']);
};

const logTrailer: SceneProps['onTrailerWatched'] = ({ isReplay, durationSeconds, completed, didSeek, ...watched }) => {
  // Fits the scene's report to what summarizePlayback takes: the seconds watched serve as the
  // position, and a completed trailer as one that has looped.
  const playback = { ...watched, currentTime: watched.secondsWatched, duration: durationSeconds, hasLooped: completed };
  const properties = {
    ...summarizePlayback({ ...playback, didSeek }),
    durationSeconds: roundSeconds(durationSeconds),
    completed,
    didSeek,
    isReplay,
  };
  Analytics.logEvent(Events.solvexa.viewVideo, properties, ['amplitude']);
};
