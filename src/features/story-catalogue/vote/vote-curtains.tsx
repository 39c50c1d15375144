import type { RiveFile } from '@corvane/platform/rive';
import type { RiveHandle } from '@corvane/platform/rive-types';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { APP_HOSTS } from '@/foundation/build/app-keys';
import { RiveWrapper } from '@/ui/rive/rive-wrapper';

type VoteCurtainsProps = {
  /** Loaded before it is needed, or curtain and sound would come apart. */
  file?: RiveFile;
  areClosed: boolean;
  onClosed: () => void;
  onOpened: () => void;
};

export const CURTAINS_URL = `${APP_HOSTS.staticAddress}/rives/vote-curtains.riv`;

const PAUSE_MS = 500;
/** For an animation that is missing or broken: nobody waits before a closed stage for ever. */
const PATIENCE_MS = 4000;

/** Fall as soon as they appear, and rise on what has changed behind them. */
export function VoteCurtains({ file, areClosed, onClosed, onOpened }: VoteCurtainsProps) {
  const rive = useRef<RiveHandle>(null);
  const open = useEffectEvent(() => {
    rive.current?.play();
    SoundsAndSoundtracks.getInstance().playCurtainOpenSound();
  });
  const giveUp = useEffectEvent(() => {
    if (!areClosed) onClosed();
    onOpened();
  });
  useEffect(() => {
    const opening = areClosed ? setTimeout(() => open(), PAUSE_MS) : undefined;
    const end = setTimeout(() => giveUp(), (areClosed ? PAUSE_MS : 0) + PATIENCE_MS);
    return () => {
      clearTimeout(opening);
      clearTimeout(end);
    };
  }, [areClosed]);

  return (
    <RiveWrapper
      riveFile={file}
      riveRef={rive}
      animationName="exit_animation"
      fitType="cover"
      backgroundColorHex=""
      containerStyle={styles.layer}
      riveStyle={styles.curtains}
      onRiveEvent={areClosed ? onOpened : onClosed}
    />
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 20, width: '100%', height: '100%' },
  curtains: { width: '100%', height: '100%' },
});
