import { CoreVideoControls } from '@corvane/core-components/video/core-video-controls';
import type { CoreVideoControlsHandle } from '@corvane/core-components/video/core-video-controls-props';
import { STORY_FILM } from '@corvane/core-components/video/story-film';
import { createWatchTracker, type PlaybackData } from '@corvane/core-components/video/watch-tracker';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { navigateToStoryPage } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { selectStoryById } from '@/store/stories/story-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { useIsPageCovered } from '@/ui/use-is-page-covered';

import type { Highlight } from './highlight';
import { logRedirectToStoryPreview } from './highlight-events';

export type HighlightHandle = { getPlaybackData: () => PlaybackData };

type HighlightFilmProps = {
  ref?: Ref<HighlightHandle>;
  item: Highlight;
  /** In view, on the tab in front. */
  isActive: boolean;
  onError: () => void;
};

/** Plays as soon as it comes into view, and rests out of it. What covers it pauses it until its reader goes on. */
export function HighlightFilm({ ref, item, isActive, onError }: HighlightFilmProps) {
  const { id, storyId, title, characterImageUrl, captionsUrl } = item;
  const storyTitle = useAppSelector(selectStoryById(storyId))?.title ?? '';
  const isCovered = useIsPageCovered();
  const controls = useRef<CoreVideoControlsHandle>(null);
  const [tracker] = useState(createWatchTracker);
  const [startsPaused] = useState(!isActive || isCovered);
  const [isResting, setIsResting] = useState(false);
  useImperativeHandle(ref, () => tracker, [tracker]);

  const isDue = useRef(false);
  useEffect(() => {
    isDue.current = isActive;
    if (isActive) tracker.restart();
  }, [isActive, tracker]);
  useEffect(() => {
    if (!isActive || isCovered) controls.current?.pause();
    else if (isDue.current) {
      isDue.current = false;
      controls.current?.play();
    }
  }, [isActive, isCovered]);

  function openStory() {
    controls.current?.pause();
    logRedirectToStoryPreview({ highlightId: id, highlightTitle: title, storyId, storyTitle });
    void navigateToStoryPage({ props: { storyId } });
  }

  return (
    <CoreVideoControls
      ref={controls}
      source={{ uri: item.url }}
      poster={item.thumbnailUrl}
      {...STORY_FILM}
      repeat
      initialPaused={startsPaused}
      showCloseButton={false}
      showMuteButton={isResting}
      videoTitle={title}
      videoDescription={item.description}
      characterImage={characterImageUrl === undefined ? undefined : { uri: characterImageUrl }}
      characterImageLabel={PAGES_STRINGS['bv.HighlightsScene'].openStory}
      onCharacterImagePress={openStory}
      customSubtitleOverlayUrl={captionsUrl}
      initialSubtitlesEnabled={captionsUrl !== undefined}
      customSubtitleOverlayContainerStyle={styles.captions}
      customSubtitleOverlayTextContainerStyle={styles.captionsBox}
      customSubtitleOverlayTextStyle={styles.captionsText}
      bottomBarStyle={styles.bottomBar}
      onLoad={({ duration }) => tracker.load(duration)}
      onProgress={({ currentTime }) => tracker.progress(currentTime)}
      onEnd={tracker.end}
      onError={onError}
      // A film that waits out of view shows no button that would go as soon as it's there.
      onPlaybackStateChanged={({ isPlaying, isSeeking }) => setIsResting(isActive && !isPlaying && !isSeeking)}
    />
  );
}

const styles = StyleSheet.create({
  captions: { zIndex: 10 },
  captionsBox: { borderRadius: 8 },
  captionsText: { fontFamily: 'Rubik-Regular' },
  bottomBar: { paddingBottom: 0 },
});
