import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import { ImageWrapper } from '../images/image-wrapper';

const PICTURE = require('../../../assets/assets/setup/historical-figures/HistoricFiguresCarousel.webp');
export const IMAGE_WIDTH = 1803;
export const IMAGE_HEIGHT = 240;
const TIMING = { duration: 40_000, easing: Easing.linear };

/** Portraits that pass by without end: the second copy takes the place of the first. */
export function OnboardingCarouselRow() {
  const translateXSv = useSharedValue(0);
  useEffect(() => translateXSv.set(withRepeat(withTiming(-IMAGE_WIDTH, TIMING), -1)), [translateXSv]);
  const stripStyle = useAnimatedStyle(() => ({ transform: [{ translateX: translateXSv.value }] }));
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.strip, stripStyle]}>
        <ImageWrapper source={PICTURE} contentFit="contain" style={styles.picture} />
        <ImageWrapper source={PICTURE} contentFit="contain" style={styles.picture} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { width: '100%', height: IMAGE_HEIGHT, overflow: 'hidden' },
  strip: { flexDirection: 'row', width: 2 * IMAGE_WIDTH },
  picture: { width: IMAGE_WIDTH, height: IMAGE_HEIGHT },
});
