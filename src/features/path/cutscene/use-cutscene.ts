import type { Cutscene, Path } from '@corvane/contract/path';
import type { VideoHandle } from '@corvane/platform/video-types';
import { addAppStateListener } from '@corvane/platform/app-state';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { overlayController } from '@/foundation/controller-slots';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { useClosePage } from '@/ui/use-close-page';
import { useIsPageCovered } from '@/ui/use-is-page-covered';
import { useTimers } from '@/ui/use-timers';

export type CutscenePageProps = {
  cutscene: Cutscene;
  /** Named by the report that it was seen, which needs the node too. */
  path?: Pick<Path, 'id' | 'title'>;
  node?: object;
  nodeOrder?: number;
};

export const VIDEO_END_FADE_DURATION = 500;
const VIDEO_END_NAVIGATION_DELAY = 200;

/** Plays one film. Its end, the close button and a broken film all lead back, and the first of them counts. */
export function useCutscene({ cutscene, path, node, nodeOrder = 0 }: CutscenePageProps) {
  const { closePage, leaveOnce } = useClosePage();
  const { later } = useTimers();
  const video = useRef<VideoHandle>(null);
  const [isPlaying, setIsPlaying] = useState(true);
  const [isControlShown, setIsControlShown] = useState(false);
  const [isOver, setIsOver] = useState(false);

  function changePlaying(next: boolean) {
    setIsPlaying(next);
    setIsControlShown(false);
    if (next) video.current?.play();
    else video.current?.pause();
  }

  function sendCutsceneDoneEvent() {
    if (!path || !node) return;
    const properties = {
      pathTitle: path.title,
      pathId: path.id,
      nodeType: 'cutscene',
      cutsceneTitle: cutscene.title,
      nodeOrder,
    };
    Analytics.logEvent(Events.path.pathNodeComplete, properties, ['amplitude']);
  }
  const leave = () =>
    leaveOnce(() => {
      sendCutsceneDoneEvent();
      closePage();
    });

  const rest = useEffectEvent((isInFront: boolean) => {
    changePlaying(false);
    setIsControlShown(isInFront);
  });
  useEffect(() => addAppStateListener((state) => rest(state === 'active')), []);
  const isCovered = useIsPageCovered();
  useEffect(() => {
    if (isCovered) video.current?.pause();
  }, [isCovered]);

  // Seen to its end, it is done, even if the reader goes back before the page does.
  const endWithPage = useEffectEvent(() => isOver && leaveOnce(sendCutsceneDoneEvent));
  useEffect(() => () => void endWithPage(), []);

  return {
    video,
    isPlaying,
    isControlShown,
    isOver,
    leave,
    toggle: () => changePlaying(!isPlaying),

    /** A film that another hand has paused, or the browser, waits for the reader's, with the button in sight. */
    followPlayer(isNowPlaying: boolean) {
      if (isNowPlaying === isPlaying || isOver) return;
      setIsPlaying(isNowPlaying);
      setIsControlShown(!isNowPlaying);
    },

    end() {
      if (isOver) return;
      setIsOver(true);
      changePlaying(false);
      later(leave, VIDEO_END_FADE_DURATION + VIDEO_END_NAVIGATION_DELAY);
    },

    onVideoError(error: string) {
      if (isOver) return;
      leaveOnce(() => {
        const properties = { cutsceneTitle: cutscene.title, videoUrl: cutscene.video_url, error };
        Analytics.logEvent(Events.stability.videoPlaybackError, properties, ['amplitude']);
        overlayController?.showToast({ type: 'error-toast', errorText: PAGES_STRINGS['bv.VideoPage'].error });
        sendCutsceneDoneEvent();
        closePage();
      });
    },
  };
}
