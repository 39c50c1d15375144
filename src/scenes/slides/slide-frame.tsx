import { memo, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { SlideLeavingContext } from './exiting-view';
import { SlideView } from './slide-view';
import { SlidesSceneContext, type SlidesSceneContextValue } from './slides-scene-context';

const FADE_MS = 300;
/** Longer than it fades, so that whatever still moves in it comes to its end. */
export const LEAVING_MS = 600;
const DROP = 25;

type SlideFrameProps = {
  /** As it is, or for a slide that leaves, as it was when it was left. */
  context: SlidesSceneContextValue;
  isLeaving: boolean;
};

/** One slide on its way in, through its steps, and out. */
export const SlideFrame = memo(function SlideFrame({ context, isLeaving }: SlideFrameProps) {
  const { currentSlide } = context;
  const leavingSv = useSharedValue(0);
  useEffect(() => {
    if (isLeaving) leavingSv.set(withTiming(1, { duration: FADE_MS }));
  }, [isLeaving, leavingSv]);
  const leavingStyle = useAnimatedStyle(() => ({
    opacity: 1 - leavingSv.value,
    transform: [{ translateY: DROP * leavingSv.value }],
  }));

  return (
    <SlidesSceneContext value={context}>
      <SlideLeavingContext value={isLeaving}>
        <Animated.View
          entering={currentSlide?.type === 'recap' ? undefined : FadeInDown} // a recap's sheet moves by itself
          aria-hidden={isLeaving}
          style={[StyleSheet.absoluteFill, isLeaving && styles.leaving]}
        >
          <Animated.View style={[styles.slide, leavingStyle]}>
            {currentSlide && <SlideView slide={currentSlide} />}
          </Animated.View>
        </Animated.View>
      </SlideLeavingContext>
    </SlidesSceneContext>
  );
});

const styles = StyleSheet.create({ slide: { flex: 1 }, leaving: { pointerEvents: 'none' } });
