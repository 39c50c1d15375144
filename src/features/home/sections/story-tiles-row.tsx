import type { Story } from '@corvane/contract/story';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ACTIVE_OPACITY, screenWidth } from '@/foundation/constants';
import { navigateToStoryPage } from '@/navigation/navigation';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { HOME_SCENE_STORIES_HORIZONTAL_SPACING } from '../home-spacing';
import { Cover } from './cover';
import { SectionRow } from './section-row';

/** Wider for larger text, or it would break within a name. */
const TILE_WIDTH = 0.33 * Math.max(screenWidth, scaleToFontSettings(320));

/** Small tiles side by side, each of which opens its story. */
export function StoryTilesRow({ stories }: { stories: Story[] }) {
  return (
    <SectionRow
      items={stories}
      renderItem={(story, index) => <StoryTile key={index} story={story} />}
      shownFirst={3}
      contentContainerStyle={rowStyles.content}
    />
  );
}

function StoryTile({ story }: { story: Story }) {
  const { styles } = useStyles(createStyleSheet);
  const openStory = () => void navigateToStoryPage({ props: { storyId: story.id } });
  return (
    <View style={styles.tile}>
      <Cover of={story} width={TILE_WIDTH} height={TILE_WIDTH * 1.5} onPress={openStory} />
      {/* The cover is the button for the keyboard and for screen readers. */}
      <TouchableOpacity
        activeOpacity={ACTIVE_OPACITY}
        onPress={openStory}
        style={styles.text}
        focusable={false}
        accessible={false}
        aria-hidden
      >
        <CorvaneText type="heading-16-semi-bold" style={styles.title}>
          {story.title}
        </CorvaneText>
      </TouchableOpacity>
    </View>
  );
}

const rowStyles = StyleSheet.create({
  content: {
    minHeight: TILE_WIDTH * 1.5 + spacing.s + 24,
    gap: spacing.m,
    paddingHorizontal: HOME_SCENE_STORIES_HORIZONTAL_SPACING,
  },
});

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    tile: { width: TILE_WIDTH },
    text: { marginTop: spacing.s, paddingLeft: spacing.s },
    title: { color: commonColor[colorScheme].text.primary },
  });
