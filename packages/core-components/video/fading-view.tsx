import type { ComponentProps } from 'react';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

/** Comes and goes softly. */
export const FadingView = (props: ComponentProps<typeof Animated.View>) => (
  <Animated.View entering={fadeIn} exiting={fadeOut} {...props} />
);

const fadeIn = FadeIn.duration(200);
const fadeOut = FadeOut.duration(200);
