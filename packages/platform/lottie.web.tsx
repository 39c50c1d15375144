import type { AnimationItem } from 'lottie-web';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { loadLottieLibrary } from './lottie-library';
import type { LottieViewProps } from './lottie-types';

const FITS = { contain: 'xMidYMid meet', cover: 'xMidYMid slice' };

export function LottieView({ source, autoPlay, loop, speed, fit, style, ref }: LottieViewProps) {
  const box = useRef<HTMLDivElement>(null);
  const player = useRef<AnimationItem>(null);
  const isWanted = useRef(autoPlay); // to play, as soon as there is a player

  useImperativeHandle(
    ref,
    () => ({
      play() {
        isWanted.current = true;
        player.current?.play();
      },
      reset() {
        isWanted.current = false;
        player.current?.goToAndStop(0, true);
      },
    }),
    [],
  );

  useEffect(() => {
    let isGone = false;
    const showNothing = () => undefined; // without a connection
    void loadLottieLibrary().then((lottie) => {
      if (isGone || !box.current) return;
      const animation = lottie.loadAnimation({
        container: box.current,
        renderer: 'svg',
        loop,
        autoplay: false,
        animationData: JSON.parse(JSON.stringify(source)), // the player writes into it
        rendererSettings: { preserveAspectRatio: FITS[fit] },
      });
      // By itself the player stops a whole frame early.
      animation.addEventListener('complete', () => animation.goToAndStop(source.op - source.ip - 0.01, true));
      animation.setSpeed(speed);
      player.current = animation;
      if (isWanted.current) animation.play();
    }, showNothing);
    return () => {
      isGone = true;
      player.current?.destroy();
      player.current = null;
      isWanted.current = autoPlay;
    };
  }, [source, autoPlay, loop, speed, fit]);

  return (
    <View style={style}>
      <div ref={box} style={{ width: '100%', height: '100%' }} />
    </View>
  );
}
