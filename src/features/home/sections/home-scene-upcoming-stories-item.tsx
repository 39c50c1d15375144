import { createSnapRow, SNAP_START } from '@corvane/core-components/utilities/scroll-snap';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { BellNavSvg } from '@/artwork/drawings';
import { ACTIVE_OPACITY, screenWidth } from '@/foundation/constants';
import { selectUpcomingStoriesWithNotification, useSelectViewObject } from '@/foundation/storage/view-object';
import { navigateToStoryPage } from '@/navigation/navigation';
import type { AnnouncedStory } from '@/store/stories/home-sections';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { ANDROID_FONT_SCALE } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { HOME_SCENE_STORIES_HORIZONTAL_SPACING } from '../home-spacing';
import { Cover } from './cover';
import { readReleaseDay } from './release-day';
import { SectionHeading } from './section-heading';
import { SectionRow } from './section-row';
import { changeUpcomingStoryNotificationStatus } from './upcoming-story-reminder';

type HomeSceneUpcomingStoriesItemProps = { section: { title?: string; objects: AnnouncedStory[] } };

export const UPCOMING_STORY_WIDTH = 0.75 * screenWidth;
const COVER_WIDTH = Math.min(0.33 * UPCOMING_STORY_WIDTH, 144);
/** Two, and a third for larger text. */
const SUBTITLE_LINES = Math.ceil(2 * ANDROID_FONT_SCALE);
const SNAP_ROW = createSnapRow(HOME_SCENE_STORIES_HORIZONTAL_SPACING);

/** Announced stories, each with a bell for a reminder. */
export function HomeSceneUpcomingStoriesItem({ section: { title, objects } }: HomeSceneUpcomingStoriesItemProps) {
  if (objects.length === 0) return null;
  return (
    <View style={rowStyles.section}>
      <SectionHeading title={title} />
      <SectionRow
        items={objects}
        renderItem={(story) => <UpcomingStoryItem key={story.id} story={story} />}
        shownFirst={2}
        snapToInterval={UPCOMING_STORY_WIDTH}
        decelerationRate="fast"
        style={SNAP_ROW}
        contentContainerStyle={rowStyles.content}
      />
    </View>
  );
}

function UpcomingStoryItem({ story }: { story: AnnouncedStory }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const isReminded = useSelectViewObject(selectUpcomingStoriesWithNotification)[story.id] ?? false;
  const release = readReleaseDay(story.release_date);
  const openStory = () => void navigateToStoryPage({ props: { storyId: story.id, isUpcomingStory: true } });

  return (
    <View style={[styles.item, SNAP_START]}>
      {release && (
        <View style={styles.date}>
          <CorvaneText type="subtext-14-semi-bold" style={styles.dateText}>
            {release.month}
          </CorvaneText>
          <CorvaneText type="heading-24-extra-bold" style={styles.dateText}>
            {release.day}
          </CorvaneText>
        </View>
      )}
      <Cover of={story} width={COVER_WIDTH} height={COVER_WIDTH * 1.5} onPress={openStory} />
      <View style={styles.texts}>
        <CorvaneText type="heading-16-semi-bold" style={styles.title}>
          {story.title}
        </CorvaneText>
        <CorvaneText type="subtext-14-regular" numberOfLines={SUBTITLE_LINES} style={styles.title}>
          {story.subtitle}
        </CorvaneText>
        <TouchableOpacity
          accessibilityRole="switch"
          aria-checked={isReminded}
          accessibilityLabel={`${COMMON_STRINGS.homeScene.upcomingStories.notifyMe}: ${story.title}`}
          activeOpacity={ACTIVE_OPACITY}
          onPress={() => changeUpcomingStoryNotificationStatus(story.id, !isReminded)}
          style={styles.reminder}
        >
          <BellNavSvg active={isReminded} fill={commonColor[colorScheme].warning.text} />
          <CorvaneText type="subtext-14-semi-bold" style={styles.reminderText}>
            {COMMON_STRINGS.homeScene.upcomingStories.notifyMe}
          </CorvaneText>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const rowStyles = StyleSheet.create({
  section: { gap: spacing.s, marginVertical: spacing.xxxl },
  content: { minHeight: COVER_WIDTH * 1.5, paddingLeft: HOME_SCENE_STORIES_HORIZONTAL_SPACING, paddingRight: 72 },
});

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text, warning } = commonColor[colorScheme];
  return StyleSheet.create({
    item: { width: UPCOMING_STORY_WIDTH, flexDirection: 'row', gap: spacing.s, paddingRight: spacing.m },
    date: { alignItems: 'flex-end' },
    dateText: { color: text.disabled },
    texts: { flex: 1, justifyContent: 'center', gap: 4 },
    title: { color: text.primary },
    reminder: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 32 },
    reminderText: { color: warning.text },
  });
};
