import type { Chapter, Story } from '@corvane/contract/story';
import { StyleSheet, View } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { navigateToStoryPage } from '@/navigation/navigation';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { ChapterCard } from '@/ui/chapter/chapter-card';
import { numberToRoman } from '@/ui/chapter/number-to-roman';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { DrawerTemplate } from '@/ui/templates/drawer/drawer-template';
import { DrawerTemplateContent } from '@/ui/templates/drawer/drawer-template-content';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

import { SMALL_CHAPTER_CARD_TEXTS } from './small-chapter-card';

type ChapterUnavailableDrawerPageProps = {
  story: Story;
  /** The one that was pressed. */
  chapter: Chapter;
  /** The one that comes first. */
  currentChapter: Chapter;
  isStoryInProgress: boolean;
  /** Takes the chapter over; the story page opens at it otherwise. */
  continueChapter?: (chapterId: number) => void;
};

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.ChapterUnavailableDrawerPage': ChapterUnavailableDrawerPageProps;
  }
}

const CARD_WIDTH = (screenWidth - 2 * spacing.m) * 0.5;

/** Tells which chapter to finish first, and offers to start it. */
export function ChapterUnavailableDrawerPage(props: ChapterUnavailableDrawerPageProps) {
  const { story, currentChapter, isStoryInProgress, continueChapter } = props;
  const { styles } = useStyles(createStyleSheet);
  const { closePage, leaveOnce } = useClosePage();
  const buttonText = isStoryInProgress
    ? ACTIONS_STRINGS.startChapter(numberToRoman(currentChapter.order + 1))
    : ACTIONS_STRINGS.startStory;

  const startChapter = () =>
    leaveOnce(() => {
      closePage();
      if (continueChapter) continueChapter(currentChapter.id);
      else void navigateToStoryPage({ props: { storyId: story.id, chapterId: currentChapter.id } });
    });

  return (
    <DrawerTemplate drawerContentDisabled={false} bottomSheetProps={{ backgroundStyle: styles.sheet }}>
      <DrawerTemplateContent contentStyle={styles.content}>
        <View style={styles.header}>
          <DialogTitle type="heading-20-semi-bold" style={styles.text}>
            {PAGES_STRINGS['bv.ChapterUnavailableDrawerPage'].title}
          </DialogTitle>
          <CorvaneText type="heading-16-regular" style={styles.text}>
            {describe(props)}
          </CorvaneText>
        </View>
        <ChapterCard
          chapter={currentChapter}
          width={CARD_WIDTH}
          height={CARD_WIDTH * 1.77}
          {...SMALL_CHAPTER_CARD_TEXTS}
        />
        <PrimaryButton
          text={buttonText.toLocaleUpperCase()}
          onPress={startChapter}
          containerStyle={styles.button}
          useGestureHandler
        />
      </DrawerTemplateContent>
    </DrawerTemplate>
  );
}

function describe({ story, chapter, currentChapter, isStoryInProgress }: ChapterUnavailableDrawerPageProps) {
  const { storyInProgress, storyNotStarted } = PAGES_STRINGS['bv.ChapterUnavailableDrawerPage'];
  if (!isStoryInProgress) return `${storyNotStarted.part1}${story.title}${storyNotStarted.part2}`;
  const { part1, part2, part3 } = storyInProgress;
  const numeralOf = ({ order }: Chapter) => numberToRoman(order + 1);
  return `${part1}${numeralOf(currentChapter)}${part2}${story.title}${part3}${numeralOf(chapter)}.`;
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    sheet: { backgroundColor: surfaces.surface },
    content: { alignItems: 'center', gap: spacing.xl },
    header: { gap: spacing.xs },
    text: { textAlign: 'center', color: text.primary },
    button: { paddingHorizontal: 0 }, // the longest numerals need the room on a small screen
  });
};
