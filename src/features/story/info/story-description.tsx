import type { Story } from '@corvane/contract/story';
import { StyleSheet, View } from 'react-native';

import { BossBattleNextRibbonSvg, BossBattleSwordsSvg } from '@/artwork/drawings';
import { StoryStatus } from '@/foundation/enumerations';
import { isUserInBossBattle } from '@/store/stories/story-progress';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { HtmlText } from '@/ui/html/html-text';
import { useStyles } from '@/ui/use-styles';

import { StoryCharacters } from './story-characters';

export const BOSS_BATTLE_RIBBON_HEIGHT = 30;
const SWORDS_IMAGE_SIZE = 45;

/** All that the sheet tells about a story before its chapters. */
export function StoryDescription({ story }: { story: Story }) {
  const { styles } = useStyles(createStyleSheet);
  const { title, subtitle, time_period, location, description_html } = story;
  return (
    <>
      <View style={styles.texts}>
        {story.status === StoryStatus.EarlyAccess && (
          <CorvaneText type="subtext-14-allcaps" style={styles.earlyAccess}>
            {COMMON_STRINGS.earlyAccess.toUpperCase()}
          </CorvaneText>
        )}
        {isUserInBossBattle(story) && <BossBattleRibbon />}
        <CorvaneText type="heading-28-extra-bold" role="heading" style={styles.title}>
          {title}
        </CorvaneText>
        <CorvaneText type="heading-16-semi-bold" style={styles.subtitle}>
          {subtitle}
        </CorvaneText>
        <CorvaneText type="subtext-14-semi-bold" style={styles.period}>
          {time_period}
        </CorvaneText>
        <CorvaneText type="subtext-14-allcaps" style={styles.location}>
          {location}
        </CorvaneText>
        <View style={styles.description}>
          <HtmlText htmlString={description_html} />
        </View>
      </View>
      <StoryCharacters mainCharacter={story.main_character} featuredCharacters={story.featured_characters} />
      {story.chapters.length > 0 && (
        <CorvaneText type="heading-20-semi-bold" role="heading" style={[styles.title, styles.chapters]}>
          {COMMON_STRINGS.chapters}
        </CorvaneText>
      )}
    </>
  );
}

const BossBattleRibbon = () => (
  <View style={ribbonStyles.ribbon}>
    <BossBattleNextRibbonSvg width={BOSS_BATTLE_RIBBON_HEIGHT * 6.6} height={BOSS_BATTLE_RIBBON_HEIGHT} />
    <BossBattleSwordsSvg width={SWORDS_IMAGE_SIZE} height={SWORDS_IMAGE_SIZE} style={ribbonStyles.swords} />
  </View>
);

const ribbonStyles = StyleSheet.create({
  ribbon: { alignSelf: 'flex-start', marginBottom: spacing.xs },
  swords: { position: 'absolute', left: -13.25, top: -7.25 },
});

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text, brand, pro } = commonColor[colorScheme];
  return StyleSheet.create({
    texts: { marginHorizontal: spacing.xxxl, paddingTop: spacing.xl },
    earlyAccess: { color: pro.text.primary },
    title: { color: text.primary },
    subtitle: { color: text.secondary },
    period: { marginTop: spacing.l, color: text.primary },
    location: { color: brand.primary },
    description: { marginTop: spacing.m },
    chapters: { marginHorizontal: spacing.xxxl, marginTop: spacing.l, marginBottom: spacing.m },
  });
};
