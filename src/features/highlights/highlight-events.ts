import { type PlaybackData, summarizePlayback } from '@corvane/core-components/video/watch-tracker';

import { Analytics, Events } from '@/foundation/reports/analytics';

import type { Highlight } from './highlight';

type ScrolledHighlight = Omit<PlaybackData, 'currentTime'> & { item: Highlight; secondsWatched: number };

/** What was seen of a film, when its reader has moved on to another one. */
export function logScrollHighlight({ item, secondsWatched, ...playback }: ScrolledHighlight) {
  const summary = summarizePlayback({ ...playback, currentTime: secondsWatched });
  Analytics.logEvent(
    Events.highlights.scrollHighlight,
    {
      highlightTitle: item.title,
      duration: playback.duration,
      highlightId: item.id,
      storyId: item.storyId,
      secondsWatched: summary.secondsWatched,
      percentWatched: summary.percentWatched,
      didSeek: playback.didSeek,
      totalSeekForwardSeconds: summary.totalSeekForwardSeconds,
    },
    ['amplitude'],
  );
}

type OpenedStory = { highlightId: string; highlightTitle: string; storyId: number; storyTitle: string };

export function logRedirectToStoryPreview({ highlightId, highlightTitle, storyId, storyTitle }: OpenedStory) {
  const properties = { highlightTitle, storyTitle, highlightId, storyId };
  Analytics.logEvent(Events.highlights.redirectHighlightsToStoryPreview, properties, ['amplitude']);
}
