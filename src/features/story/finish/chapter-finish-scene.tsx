import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { Keyframe, useAnimatedStyle } from 'react-native-reanimated';

import { ChapterFinishSvg, LastChapterFinishSvg } from '@/artwork/drawings';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { ImageWrapper } from '@/ui/images/image-wrapper';

import { QUIZ_PICTURES } from '@/scenes/quiz/quiz-pictures';
import { useStoryContext } from '../story-context';
import { useFinishTurn } from './use-finish-turn';

const BACKGROUND_SIZE = 1800;
const { width, height } = SCREEN_DIMENSIONS_CONTROLLER;

/** A short celebration after a chapter's quizzes. It moves on by itself. */
export function ChapterFinishScene() {
  const { isCurrentChapterTheLastOne, moveToNextScene } = useStoryContext();
  const angleSv = useFinishTurn({ moveToNextScene });
  const turnStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${angleSv.value}deg` }] }));
  const Title = isCurrentChapterTheLastOne ? LastChapterFinishSvg : ChapterFinishSvg;

  return (
    <View style={styles.scene}>
      <LinearGradient
        colors={['#ED8919', '#F48C41']}
        start={{ x: 0.5, y: 0.5 }}
        end={{ x: 0, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View style={[styles.background, turnStyle]}>
        <ImageWrapper source={QUIZ_PICTURES.celebration} contentFit="cover" style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View accessible role="img" aria-label="Chapter finished" entering={TITLE_ENTERING} style={styles.title}>
        <Title width={0.8 * width} />
      </Animated.View>
    </View>
  );
}

const TITLE_ENTERING = new Keyframe({
  from: { transform: [{ translateY: height }] },
  to: { transform: [{ translateY: 0 }] },
})
  .delay(1500)
  .duration(1000);

const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden' },
  background: {
    position: 'absolute',
    left: (width - BACKGROUND_SIZE) / 2,
    top: (height - BACKGROUND_SIZE) / 2,
    width: BACKGROUND_SIZE,
    height: BACKGROUND_SIZE,
  },
  title: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
