import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView as PlayerView } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import { addAppStateListener } from './app-state';
import type { VideoViewProps } from './video-types';

/** In seconds. */
const END = 0.3;

export function VideoView({
  ref,
  source,
  isAutoPlaying = false,
  isLooping = false,
  volume = 1,
  mixesWithOthers = false,
  fit = 'contain',
  audioLanguage,
  subtitleLanguage,
  buffer,
  style,
  onLoad,
  onFirstFrame,
  onBuffer,
  onProgress,
  onPlayingChange,
  onEnd,
  onError,
}: VideoViewProps) {
  const player = useVideoPlayer(source || null, (created) => {
    created.loop = isLooping;
    created.volume = volume;
    created.audioMixingMode = mixesWithOthers ? 'mixWithOthers' : 'auto';
    created.timeUpdateEventInterval = onProgress ? 0.25 : 0;
    if (buffer) {
      const { ahead, beforePlaying = 2, avoidsStalling = true } = buffer;
      created.bufferOptions = {
        preferredForwardBufferDuration: ahead,
        minBufferForPlayback: beforePlaying,
        waitsToMinimizeStalling: avoidsStalling,
      };
    }
    if (isAutoPlaying) created.play();
  });

  const isHeld = useRef(false);
  useImperativeHandle(ref, () => ({
    play() {
      isHeld.current = false;
      player.play();
    },
    pause() {
      isHeld.current = true;
      player.pause();
    },
    seekTo: (currentTime) => void Object.assign(player, { currentTime }),
  }));
  useEffect(() => void Object.assign(player, { volume }), [player, volume]);
  useEffect(() => {
    if (!isAutoPlaying || !isLooping) return undefined;
    // The system has paused it when the app was left, and only a film with controls has a button to go on.
    return addAppStateListener((state) => {
      if (state === 'active' && !isHeld.current) player.play();
    });
  }, [player, isAutoPlaying, isLooping]);

  function chooseSubtitles() {
    const subtitleTrack = player.availableSubtitleTracks.find(({ language }) => language === subtitleLanguage) ?? null;
    Object.assign(player, { subtitleTrack });
  }
  const changeSubtitles = useEffectEvent(chooseSubtitles);
  useEffect(() => changeSubtitles(), [subtitleLanguage]);

  useEventListener(player, 'sourceLoad', ({ duration }) => {
    chooseSubtitles();
    const audioTrack = player.availableAudioTracks.find(({ language }) => language === audioLanguage);
    if (audioTrack) Object.assign(player, { audioTrack });
    onLoad?.(duration);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime, player.duration));
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    const isHeldUp = player.status === 'loading' || player.duration - player.currentTime < END;
    if (isPlaying || !isHeldUp) onPlayingChange?.(isPlaying);
  });
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status, error }) => {
    onBuffer?.(status === 'loading');
    if (status === 'error') onError?.(error?.message ?? '');
  });

  return (
    <PlayerView
      player={player}
      nativeControls={false}
      contentFit={fit}
      surfaceType="textureView" // the other kind ignores rounded corners and fades
      style={style}
      onFirstFrameRender={onFirstFrame}
    />
  );
}
