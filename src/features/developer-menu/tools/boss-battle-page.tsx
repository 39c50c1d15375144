/*
 * Lets a developer pick a story and opens it with its chapter quizzes already completed. On mount
 * the page loads the stories into local state and offers them in a dropdown. The launch button
 * then hands the chosen id to a function that completes the quizzes, reads the story again and
 * navigates. That function deals with its own failures, so the page only has to keep track of its
 * loading state.
 */
import type { Story } from '@corvane/contract/story';
import { showSystemAlert } from '@corvane/platform/system-alert';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getStory, setChapterQuizAsCompleted } from '@/api/story-calls';
import { navigateToStoryPage } from '@/navigation/page-openers';
import { store } from '@/store/store';
import { fetchAllStories } from '@/store/stories/story-thunks';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneChip } from '@/ui/corvane-chip';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { LaunchForm } from './launch-form';

/** Leads straight to the battle at a story's end. */
export function DeveloperMenuBossBattlePage() {
  const { styles } = useStyles(createStyleSheet);
  // Undefined means that the request is still running, which shows the loading row. An empty array
  // means that it has ended without stories, and the list stays blank.
  const [stories, setStories] = useState<Story[]>();
  const [selected, setSelected] = useState<Story>();
  const [isListOpen, setIsListOpen] = useState(false);
  const [isPreparing, setIsPreparing] = useState(false);

  useEffect(() => {
    // Sorts a copy, because `sort` changes the array in place and this one belongs to the reply.
    const sort = (unsorted: Story[]) => setStories([...unsorted].sort((a, b) => a.title.localeCompare(b.title)));
    const callbacks = {
      onRequestSuccess: (reply: { stories: Story[] }) => sort(reply.stories),
      // A failed request ends as an empty list, as otherwise the loading row would stay for good.
      onRequestFail: () => setStories([]),
    };
    void store.dispatch(fetchAllStories(callbacks));
  }, []);

  async function go() {
    // The button is disabled without a selection; this check also narrows the type for the call
    // below.
    if (!selected) return;
    setIsPreparing(true);
    await openBossBattle(selected.id);
    // Reached after a failure too, since `openBossBattle` catches its errors and doesn't reject.
    // If it began to throw, the button would stay in its loading state.
    setIsPreparing(false);
  }

  return (
    <LaunchForm
      pageName="bv.DeveloperMenuBossBattlePage"
      heading="Complete all chapters of a story -> Start Boss Battle"
      warning="WARNING: Make sure you have selected the correct story to avoid any unexpected problems"
      state={isPreparing ? 'loading' : selected ? 'enabled' : 'disabled'}
      onGo={() => void go()}
    >
      <CorvaneText style={styles.text}>Select a story</CorvaneText>
      <CorvaneChip
        title={selected?.title ?? 'Select a story'}
        rightDetailType="dropdown"
        aria-expanded={isListOpen}
        onPress={() => setIsListOpen(!isListOpen)}
      />
      {isListOpen && (
        <ScrollView nestedScrollEnabled tabIndex={0} style={styles.list}>
          {stories ? (
            stories.map((story) => (
              <PressableScale
                key={story.id}
                role="button"
                style={styles.row}
                onPress={() => {
                  setSelected(story);
                  // Picking a story closes the list, and the chip then shows the chosen title.
                  setIsListOpen(false);
                }}
              >
                <CorvaneText style={styles.text}>{story.title}</CorvaneText>
              </PressableScale>
            ))
          ) : (
            <View style={styles.row}>
              <CorvaneText style={styles.text}>Loading stories...</CorvaneText>
            </View>
          )}
        </ScrollView>
      )}
    </LaunchForm>
  );
}

/** Finishes every chapter's quiz first. */
export async function openBossBattle(storyId: number) {
  try {
    // This first read serves only to learn the chapter ids.
    const { chapters } = (await getStory(storyId)).story;
    // The calls run at the same time. One failure leads to the alert at once, while the others
    // carry on and finished quizzes stay completed. A story without chapters passes straight
    // through.
    await Promise.all(chapters.map(({ id }) => setChapterQuizAsCompleted({ chapterId: id })));
    // Read again after the quizzes, because the first reply was made before they were completed
    // and the story page is given this object.
    const { story } = await getStory(storyId);
    // Refreshes the stories in the store without holding up the navigation. No callbacks are
    // passed, so the list on the page above keeps its state.
    void store.dispatch(fetchAllStories());
    // Awaited so that a rejected navigation also ends in the alert.
    await navigateToStoryPage({ props: { storyId, story } });
  } catch {
    showSystemAlert({
      title: 'Boss Battle (Dev Menu)',
      message: 'Failed to prepare boss battle. Please try again.',
    });
  }
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    list: { maxHeight: 200, borderRadius: borderRadius.small, backgroundColor: surfaces.top },
    row: { padding: spacing.m },
    text: { color: text.primary },
  });
};
