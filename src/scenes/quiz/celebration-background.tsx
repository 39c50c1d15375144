import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { ImageWrapper } from '@/ui/images/image-wrapper';

import { QUIZ_PICTURES } from './quiz-pictures';

const SIZE = 1800;

/** Rays that turn behind a title. The angle is in degrees. */
export function CelebrationBackground({ angleSv }: { angleSv: SharedValue<number> }) {
  const { width, height } = SCREEN_DIMENSIONS_CONTROLLER;
  const turnStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${angleSv.value}deg` }] }));
  return (
    <>
      <LinearGradient
        colors={['#ED8919', '#F48C41']}
        start={{ x: 0.5, y: 0.5 }}
        end={{ x: 0, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View style={[styles.rays, { left: (width - SIZE) / 2, top: (height - SIZE) / 2 }, turnStyle]}>
        <ImageWrapper source={QUIZ_PICTURES.celebration} contentFit="cover" style={StyleSheet.absoluteFill} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({ rays: { position: 'absolute', width: SIZE, height: SIZE } });
