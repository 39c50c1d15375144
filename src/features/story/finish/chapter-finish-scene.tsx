import { StyleSheet, View } from 'react-native';
import Animated, { Keyframe } from 'react-native-reanimated';

import { ChapterFinishSvg, LastChapterFinishSvg } from '@/artwork/drawings';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { CelebrationBackground } from '@/scenes/quiz/celebration-background';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { useStoryContext } from '../story-context';
import { useFinishTurn } from './use-finish-turn';

const { width, height } = SCREEN_DIMENSIONS_CONTROLLER;

/** A short celebration after a chapter's quizzes. It moves on by itself. */
export function ChapterFinishScene() {
  const { isCurrentChapterTheLastOne, moveToNextScene } = useStoryContext();
  const angleSv = useFinishTurn({ moveToNextScene });
  const Title = isCurrentChapterTheLastOne ? LastChapterFinishSvg : ChapterFinishSvg;

  return (
    <View style={styles.scene}>
      <CelebrationBackground angleSv={angleSv} />
      <Animated.View
        accessible
        role="img"
        aria-label={PAGES_STRINGS['bv.StoryPage'].chapterFinished}
        entering={TITLE_ENTERING}
        style={styles.title}
      >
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
  title: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
