import type { Story } from '@corvane/contract/story';
import { LinearGradient } from 'expo-linear-gradient';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { isUserInBossBattle } from '@/store/stories/story-progress';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';

import { CorvaneText } from '../corvane-text';
import { useStyles } from '../use-styles';
import { ChapterCircles } from './chapter-circles';
import { CharacterMedallion } from './character-medallion';
import { summarizeStoryProgress } from './story-progress-summary';

const FILL_COLORS = ['#4EC669', '#C4D778'] as const;

/** A story's hero, how much is left of it, and its chapters as stations of a bar. */
export function StoryGamifiedProgress({ story }: { story: Story }) {
  const { styles } = useStyles(createStyleSheet);
  const { chapters, my_progress } = story;
  const summary = useMemo(() => summarizeStoryProgress({ chapters, my_progress }), [chapters, my_progress]);

  return (
    <View style={styles.strip}>
      <View style={styles.header}>
        <CharacterMedallion character={story.main_character} />
        <View style={styles.texts}>
          <CorvaneText type="heading-16-semi-bold" numberOfLines={2} style={styles.title}>
            {story.title}
          </CorvaneText>
          <CorvaneText type="subtext-14-regular" style={styles.subtitle}>
            {isUserInBossBattle(story)
              ? PAGES_STRINGS['bv.StoryPage'].bossBattleNextScene.bossBattleNext
              : describeChaptersLeft(summary.chaptersLeft)}
          </CorvaneText>
        </View>
      </View>
      <View style={styles.bar}>
        <View style={styles.ledge} />
        <View style={styles.track}>
          <LinearGradient
            colors={FILL_COLORS}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[styles.fill, { width: `${summary.progressPercentage}%` }]}
          />
        </View>
        <ChapterCircles {...summary} />
      </View>
    </View>
  );
}

function describeChaptersLeft(count: number) {
  const { chapterLeft, chaptersLeft } = COMMON_STRINGS.homeScene.storyProgress;
  return `${count} ${count === 1 ? chapterLeft : chaptersLeft}`.toLowerCase();
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    strip: { width: '100%' },
    header: { flexDirection: 'row', paddingTop: spacing.s },
    // The bar and its circles reach up into the header.
    texts: { flex: 1, justifyContent: 'flex-end', marginLeft: spacing.s, paddingBottom: spacing.xl },
    title: { lineHeight: scaleToFontSettings(19), color: text.primary },
    subtitle: { color: text.secondary },
    bar: { width: '95%', height: 20, marginTop: -12, marginBottom: 8 },
    ledge: {
      position: 'absolute',
      top: 2,
      left: 0,
      right: 0,
      height: 20,
      borderRadius: 8,
      backgroundColor: text.primary,
    },
    track: {
      height: 20,
      borderWidth: 1.5,
      borderRadius: 8,
      borderColor: text.primary,
      backgroundColor: surfaces.top,
      overflow: 'hidden',
    },
    fill: { height: '100%', borderRadius: 6.5, borderRightWidth: 1, borderColor: text.primary },
  });
};
