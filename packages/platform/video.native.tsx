import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView as PlayerView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';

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
  buffer,
  style,
  onLoad,
  onFirstFrame,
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
      created.bufferOptions = {
        preferredForwardBufferDuration: buffer.ahead,
        minBufferForPlayback: buffer.beforePlaying,
        waitsToMinimizeStalling: true,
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

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.(duration));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime, player.duration));
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    const isHeldUp = player.status === 'loading' || player.duration - player.currentTime < END;
    if (isPlaying || !isHeldUp) onPlayingChange?.(isPlaying);
  });
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status, error }) => {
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
