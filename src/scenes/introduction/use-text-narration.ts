import { useEffect, useState } from 'react';
import { cancelAnimation, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as narrationSession } from '@/audio/narration/narration-session';
import { buildMarkKey } from '@/audio/scene/mark-keys';
import { useSceneAudio, useScenePlaybackLocation } from '@/audio/scene/scene-audio-context';
import { useLatest } from '@/ui/use-latest';

import { useTimers } from '@/ui/use-timers';

const CHAPTER_INTRODUCTION_ITEM_DURATION = 4000;
/** Where the voice decides when a text is over. */
const LONGEST_TEXT_MS = 60_000;
const START_DELAY_MS = 300;

type TextNarrationOptions = { textsCount: number; moveToNext: () => void };

/** Speaks the texts of an introduction, and asks for the next one when a text is over. */
export function useTextNarration({ textsCount, moveToNext }: TextNarrationOptions) {
  const controller = useSceneAudio();
  const latest = useLatest({ controller, moveToNext });
  const timers = useTimers();
  /** Of the current text, from 0 to 100. */
  const widthProgressSv = useSharedValue(0);

  const [narration] = useState(() => {
    let step: 'idle' | 'running' | 'advancing' | 'over' = 'idle';
    let isHeaderPaused = false;
    let isWaitingForNarrationEnd = false;
    let duration = CHAPTER_INTRODUCTION_ITEM_DURATION;

    function advance() {
      if (step !== 'running') return;
      step = 'advancing';
      latest.current.moveToNext();
    }

    /** On phones a value that was just set can't be read back yet, so whoever sets one hands it over. */
    function startProgress(from = widthProgressSv.get()) {
      const endText = () =>
        (!isWaitingForNarrationEnd || !narrationSession.getCurrentTrackTotalDuration()) && advance();
      const rest = (duration * (100 - from)) / 100;
      // It tells the time, so it runs also where the system has switched motion off.
      const timing = { duration: rest, reduceMotion: ReduceMotion.Never };
      widthProgressSv.set(
        withTiming(100, timing, (isFinished) => {
          if (isFinished) scheduleOnRN(endText);
        }),
      );
    }

    function startNarrationAndProgress(markKey: string) {
      latest.current.controller.playMark({ markKey });
      isWaitingForNarrationEnd = latest.current.controller.voicedNarrationsEnabled && hasNarration(markKey);
      duration = getProgressDuration(isWaitingForNarrationEnd);
      step = 'running';
      startProgress(0);
    }

    /** An index beyond the last text ends the narration. */
    function start(index: number) {
      timers.cancelAll();
      isHeaderPaused = false;
      isWaitingForNarrationEnd = false;
      cancelAnimation(widthProgressSv);
      widthProgressSv.set(0);
      const isText = index >= 0 && index < textsCount;
      latest.current.controller.shouldResumeNarrationOnForeground = isText;
      if (!isText) {
        step = 'over';
        latest.current.controller.pauseNarration();
        return;
      }
      const markKey = buildMarkKey({ scene: 'chapter-introduction', introIndex: index });
      if (index === 0) startNarrationAndProgress(markKey);
      else timers.later(() => startNarrationAndProgress(markKey), START_DELAY_MS);
    }

    /** Holds the bar; the voice goes on. */
    function pause() {
      isHeaderPaused = true;
      timers.cancelAll();
      cancelAnimation(widthProgressSv);
    }

    function resume() {
      isHeaderPaused = false;
      if (step === 'running') startProgress();
    }

    function finishVoice() {
      if (!isWaitingForNarrationEnd || isHeaderPaused) return;
      isWaitingForNarrationEnd = false;
      cancelAnimation(widthProgressSv);
      advance();
    }

    return { start, pause, resume, finishVoice };
  });

  useEffect(() => {
    const unsubscribe = controller.onNarrationSegmentFinished(narration.finishVoice);
    return () => {
      unsubscribe();
      timers.cancelAll();
      controller.pauseNarration();
    };
  }, [controller, narration, timers]);

  useScenePlaybackLocation((location) => (location === 'background' ? narration.pause() : narration.resume()));

  return { ...narration, widthProgressSv };
}

/** It may have failed to load, or still be on its way. */
const hasNarration = (markKey: string) =>
  narrationSession.getCurrentTrackMarks()?.some(({ value }) => value === markKey) ?? false;

function getProgressDuration(isWaitingForNarrationEnd: boolean) {
  if (!isWaitingForNarrationEnd) return CHAPTER_INTRODUCTION_ITEM_DURATION;
  const spoken = ((narrationSession.getCurrentMarkDuration() ?? 0) * 1000) / narrationSession.getRate();
  return spoken || LONGEST_TEXT_MS;
}
