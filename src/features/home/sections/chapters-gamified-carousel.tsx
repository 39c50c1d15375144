import type { Story } from '@corvane/contract/story';
import { createSnapRow, SNAP_START } from '@corvane/core-components/utilities/scroll-snap';
import { StyleSheet, View } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { navigateToStoryPage } from '@/navigation/navigation';
import { isChapterCompleted, isUserInBossBattle } from '@/store/stories/story-progress';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { ChapterCard } from '@/ui/chapter/chapter-card';
import { StoryGamifiedProgress } from '@/ui/chapter/story-gamified-progress';
import { CorvaneText } from '@/ui/corvane-text';
import { InTurn } from '@/ui/scroll/in-turn';
import { useStyles } from '@/ui/use-styles';

import { SectionRow } from './section-row';
import { StoryGamifiedBossBattleItem } from './story-gamified-boss-battle-item';
import { useUpdateChaptersProgress } from './update-chapters-progress';

type ChaptersGamifiedCarouselProps = { section: { label?: string; title?: string; objects: Story[] } };

const CARD_WIDTH = screenWidth * 0.8 - spacing.xxl;
const CARD_SIZE = { width: CARD_WIDTH, height: CARD_WIDTH * 1.5 };
const PROGRESS_HEIGHT = 110;
const PAGE_GAP = spacing.xl;
const SNAP_ROW = createSnapRow(spacing.xxxl);

/** A page for each story: how far it is, and the chapter or the battle that comes next. */
export function ChaptersGamifiedCarousel({ section }: ChaptersGamifiedCarouselProps) {
  const { styles } = useStyles(createStyleSheet);
  const { updatedSection } = useUpdateChaptersProgress(section);
  if (updatedSection.objects.length === 0) return null;

  return (
    <View style={styles.section}>
      <CorvaneText type="heading-18-semi-bold" role="heading" style={styles.label}>
        {section.label || section.title}
      </CorvaneText>
      <SectionRow
        items={updatedSection.objects}
        shownFirst={2}
        snapToInterval={CARD_WIDTH + PAGE_GAP}
        decelerationRate="fast"
        style={SNAP_ROW}
        contentContainerStyle={styles.pages}
        renderItem={(story) => (
          <View key={story.id} style={[styles.page, SNAP_START]}>
            <StoryPageContent story={story} />
          </View>
        )}
      />
    </View>
  );
}

function StoryPageContent({ story }: { story: Story }) {
  const { styles } = useStyles(createStyleSheet);
  const openStory = () => void navigateToStoryPage({ props: { storyId: story.id } });
  const nextChapter = story.chapters.find(({ id }) => !isChapterCompleted({ story, chapterId: id }));
  return (
    <>
      <InTurn placeholder={<View style={styles.progress} />}>
        <PressableScale onPress={openStory}>
          <StoryGamifiedProgress story={story} />
        </PressableScale>
      </InTurn>
      <InTurn placeholder={<View style={CARD_SIZE} />}>
        {isUserInBossBattle(story) ? (
          <StoryGamifiedBossBattleItem story={story} onPress={openStory} {...CARD_SIZE} />
        ) : (
          <ChapterCard
            chapter={nextChapter}
            onPress={openStory}
            hasThickBorder
            subTitleType="subtext-14-allcaps"
            titleType="heading-16-semi-bold"
            {...CARD_SIZE}
          />
        )}
      </InTurn>
    </>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    section: { gap: spacing.m, marginVertical: spacing.xl },
    label: { marginHorizontal: spacing.xxxl, color: commonColor[colorScheme].text.primary },
    pages: {
      minHeight: PROGRESS_HEIGHT + spacing.m + CARD_SIZE.height + spacing.xs,
      gap: PAGE_GAP,
      paddingLeft: spacing.xxxl,
      paddingRight: 2 * spacing.xxxl + spacing.s,
    },
    progress: { height: PROGRESS_HEIGHT },
    page: { width: CARD_WIDTH, gap: spacing.m },
  });
