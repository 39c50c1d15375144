import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

import {
  CHAPTER_INTRODUCTION_SCENE_BOTTOM_CLOUDS_HEIGHT as BOTTOM_HEIGHT,
  CHAPTER_INTRODUCTION_SCENE_TOP_CLOUDS_HEIGHT as TOP_HEIGHT,
  INTRODUCTION_CLOUDS,
} from './introduction-pictures';

/** They come in from the upper and the lower edge, and leave that way too. */
export function IntroductionClouds({ introCloudsSv }: { introCloudsSv: SharedValue<number> }) {
  const { colorScheme } = useStyles();
  const pictures = INTRODUCTION_CLOUDS[colorScheme === 'light' ? 'light' : 'dark'];
  const topStyle = useAnimatedStyle(() => ({
    opacity: introCloudsSv.value,
    transform: [{ translateY: (introCloudsSv.value - 1) * TOP_HEIGHT }],
  }));
  const bottomStyle = useAnimatedStyle(() => ({
    opacity: introCloudsSv.value,
    transform: [{ translateY: (1 - introCloudsSv.value) * BOTTOM_HEIGHT }],
  }));
  return (
    <>
      <Animated.View style={[styles.clouds, styles.top, topStyle]}>
        <ImageWrapper source={pictures.top} contentFit="cover" style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[styles.clouds, styles.bottom, bottomStyle]}>
        <ImageWrapper source={pictures.bottom} contentFit="cover" style={StyleSheet.absoluteFill} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  clouds: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  top: { top: 0, height: TOP_HEIGHT },
  bottom: { bottom: 0, height: BOTTOM_HEIGHT },
});
