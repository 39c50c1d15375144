import type { Animated } from 'react-native';

const START = 0;
const END = 100;

/** A header that comes down as the page scrolls, for lists that move the toolkit's own animated value. */
export function usePathHeaderAnimation({ scrollY }: { scrollY?: Animated.Value }) {
  const follow = (from: number, to: number) =>
    scrollY?.interpolate({ inputRange: [START, END], outputRange: [from, to], extrapolate: 'clamp' });
  return {
    animatedHeaderStyle: scrollY ? { opacity: follow(0, 1), transform: [{ translateY: follow(-50, 0) }] } : null,
    animatedBorderStyle: scrollY ? { opacity: follow(0, 1) } : null,
  };
}
