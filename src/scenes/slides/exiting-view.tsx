import { type ComponentProps, createContext, use } from 'react';
import Animated from 'react-native-reanimated';

/** Whether the slide around is on its way out. */
export const SlideLeavingContext = createContext(false);

/** A part of a slide that leaves in its own way, unless the whole slide goes. */
export function ExitingView({ exiting, ...props }: ComponentProps<typeof Animated.View>) {
  const isSlideLeaving = use(SlideLeavingContext);
  return <Animated.View exiting={isSlideLeaving ? undefined : exiting} {...props} />;
}
