import { dismissKeyboard } from '@corvane/platform/keyboard';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ACTIVE_OPACITY } from '@/foundation/constants';
import { navigateToStoryPage } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { selectStoryById } from '@/store/stories/story-selectors';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { SectionIdContext } from '@/ui/scroll/feed-rest';
import { InTurn } from '@/ui/scroll/in-turn';
import { useStyles } from '@/ui/use-styles';

import { HOME_SCENE_STORIES_HORIZONTAL_SPACING, STORY_COVER_SIZE } from './home-spacing';
import { Cover } from './sections/cover';
import { CARD_HEIGHT, StoryChapters } from './story-chapters';
import { describeStoryProgress } from './story-progress-text';

export const SINGLE_STORY_ITEM_HEIGHT = STORY_COVER_SIZE.height + spacing.m + CARD_HEIGHT + spacing.xxxl;

/** One stored story with all its chapters. */
export function HomeSceneSingleStoryItem({ storyId }: { storyId: number }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const story = useAppSelector(selectStoryById(storyId));
  const progress = describeStoryProgress(story);
  const progressColor = progress.isDone
    ? commonColor[colorScheme].success.text
    : commonColor[colorScheme].streak.active.text;

  function onPressTitle() {
    dismissKeyboard();
    void navigateToStoryPage({ props: { storyId } });
  }

  return (
    <View style={styles.item}>
      <View style={styles.header}>
        <View style={styles.shadow}>
          <Cover of={story} {...STORY_COVER_SIZE} onPress={onPressTitle} />
        </View>
        <TouchableOpacity
          activeOpacity={ACTIVE_OPACITY}
          onPress={onPressTitle}
          style={styles.texts}
          focusable={false}
          accessible={false}
        >
          <CorvaneText type="heading-20-semi-bold" style={styles.title}>
            {story.title}
          </CorvaneText>
          <CorvaneText type="heading-16-semi-bold" numberOfLines={2} style={styles.subtitle}>
            {story.subtitle}
          </CorvaneText>
          <CorvaneText type="subtext-14-semi-bold" style={{ color: progressColor }}>
            {progress.text}
          </CorvaneText>
        </TouchableOpacity>
      </View>
      <InTurn placeholder={<View style={styles.chapters} />}>
        <SectionIdContext value={storyId}>
          <StoryChapters story={story} />
        </SectionIdContext>
      </InTurn>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    item: { gap: spacing.m, marginBottom: spacing.xxxl },
    header: { flexDirection: 'row', gap: spacing.s, paddingHorizontal: HOME_SCENE_STORIES_HORIZONTAL_SPACING },
    shadow: { borderRadius: 16, boxShadow: '0px 2px 6px rgba(0, 0, 0, 0.2)' },
    texts: { flex: 1, justifyContent: 'center' },
    title: { color: text.primary },
    subtitle: { color: text.secondary },
    chapters: { height: CARD_HEIGHT },
  });
};
