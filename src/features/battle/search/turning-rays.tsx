/*
 * Draws faint rays, enlarged 3.5 times, that turn slowly about their middle. One shared angle
 * links the effect, which starts and stops the timing, to the animated style, so the turning needs
 * no React renders.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { RadialRaysSvg } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/constants';

/** In degrees, and the milliseconds that they take: a turn lasts 80 seconds. */
const TURNS = 3600;
const TURNING = { duration: 800_000, easing: Easing.linear };

/** The light behind a search. At rest it keeps its place. */
export function TurningRays({ screenHeight, isResting }: { screenHeight: number; isResting: boolean }) {
  const angle = useSharedValue(0);
  useEffect(() => {
    if (isResting) return undefined;
    // Goes on from the angle where it last stopped, so the end of a rest makes no jump. Each
    // repeat falls back to its start, unseen because 3600 degrees are ten whole turns.
    angle.set(withRepeat(withTiming(angle.get() + TURNS, TURNING), -1));
    return () => cancelAnimation(angle);
  }, [angle, isResting]);
  const turn = useAnimatedStyle(() => ({ transform: [{ scale: 3.5 }, { rotate: `${angle.value}deg` }] }));
  return (
    <Animated.View style={[styles.rays, { top: -0.3 * screenHeight }, turn]}>
      <RadialRaysSvg width={screenWidth} height={screenHeight} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ rays: { position: 'absolute', opacity: 0.05, pointerEvents: 'none' } });
