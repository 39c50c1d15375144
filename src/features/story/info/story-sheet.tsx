import type { Chapter } from '@corvane/contract/story';
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import type { ColorScheme } from '@/theme/common-color';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { SceneSheet } from '@/ui/sheet/scene-sheet';
import { useStyles } from '@/ui/use-styles';

import { useStoryContext } from '../story-context';
import { StoryChapterRow } from './story-chapter-row';
import { StoryDescription } from './story-description';

type StorySheetProps = { onPressChapter: (press: { chapter: Chapter; index: number }) => void };

/** The story's description and chapters, in a sheet that covers half of the screen or most of it. */
export function StorySheet({ onPressChapter }: StorySheetProps) {
  const { styles } = useStyles(createStyleSheet);
  const { story, chapters } = useStoryContext();
  const { height } = SCREEN_DIMENSIONS_CONTROLLER;
  const snapPoints = [height * 0.5, height * 0.85];

  const animatedIndex = useSharedValue(0);
  const insetStyle = useAnimatedStyle(() => ({
    paddingTop: interpolate(animatedIndex.value, [0, 1], [0, 36], Extrapolation.CLAMP),
  }));

  return (
    <SceneSheet snapPoints={snapPoints} animatedIndex={animatedIndex}>
      <BottomSheetFlatList
        data={chapters}
        keyExtractor={({ id }: Chapter) => `chapters-list-${id}`}
        renderItem={({ item: chapter, index }: { item: Chapter; index: number }) => (
          <StoryChapterRow {...{ story, chapter }} onPress={() => onPressChapter({ chapter, index })} />
        )}
        ListHeaderComponent={
          <Animated.View style={insetStyle}>
            <StoryDescription story={story} />
          </Animated.View>
        }
        contentContainerStyle={styles.list}
        showsVerticalScrollIndicator={false}
      />
    </SceneSheet>
  );
}

const ROOM_FOR_FOOTER = 100;

const createStyleSheet = (_colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    list: { paddingBottom: getPageBottomPadding(insets.bottom) + ROOM_FOR_FOOTER },
  });
