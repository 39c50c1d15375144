import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { BossBattleNextRibbonSvg } from '@/artwork/drawings';
import { ACTIVE_OPACITY, SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { GamifiedPrimaryButton } from '@/scenes/shared/gamified-primary-button';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { getPageBottomPadding, PAGE_TOP_PADDING } from '@/ui/buttons/page-paddings';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

import { useStoryContext } from './story-context';

const TEXTS = PAGES_STRINGS['bv.StoryPage'].bossBattleNextScene;
const CARD_BACK: number = require('../../../assets/assets/chapter_preview_card.webp');

/** The story is told, and its hero waits for a battle. */
export function BossNextScene() {
  const { styles } = useStyles(createStyleSheet);
  const { story, moveToNextScene, goBack } = useStoryContext();
  const hero = story.main_character;
  return (
    <View style={styles.scene}>
      <LinearGradient colors={['#F86143', 'rgba(255, 130, 27, 0)']} style={styles.glow} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <View style={styles.cards}>
          <ImageWrapper source={CARD_BACK} contentFit="fill" style={[styles.card, styles.leftCard]} />
          <ImageWrapper source={CARD_BACK} contentFit="fill" style={[styles.card, styles.rightCard]} />
          {hero && <ImageWrapper source={hero.card_image_url} contentFit="fill" style={styles.heroCard} />}
          <View style={styles.ribbon}>
            <BossBattleNextRibbonSvg width={BOSS_NEXT_SCENE_CARD_WIDTH} height={0.15 * BOSS_NEXT_SCENE_CARD_WIDTH} />
          </View>
        </View>
        <CorvaneText type="heading-18-semi-bold" style={[styles.text, styles.secondary]}>
          {TEXTS.storyComplete}
        </CorvaneText>
        <CorvaneText type="heading-32-extra-bold" role="heading" style={styles.text}>
          {TEXTS.bossBattleNext}
        </CorvaneText>
        <CorvaneText type="heading-16-regular" style={[styles.text, styles.secondary]}>
          {TEXTS.bossBattleNextDescriptionFirst}
        </CorvaneText>
        {hero && (
          <CorvaneText type="heading-16-regular" style={[styles.text, styles.secondary]}>
            {TEXTS.bossBattleNextDescriptionSecond.part1}
            {hero.name}
            {TEXTS.bossBattleNextDescriptionSecond.part2}
          </CorvaneText>
        )}
      </ScrollView>
      <View style={styles.footer}>
        <GamifiedPrimaryButton onPress={moveToNextScene} />
        <TouchableOpacity accessibilityRole="button" activeOpacity={ACTIVE_OPACITY} onPress={goBack}>
          <CorvaneText type="body-16-semi-bold" style={styles.secondary}>
            {TEXTS.comeBackLater}
          </CorvaneText>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const { height: SCREEN_HEIGHT } = SCREEN_DIMENSIONS_CONTROLLER;
const HERO_SCALE = 1.2;
const ROOM_FOR_TEXTS = 410;
/** Lower on a short screen, so that all texts can be seen. */
const CARD_HEIGHT = Math.min(0.3 * SCREEN_HEIGHT, (SCREEN_HEIGHT - ROOM_FOR_TEXTS) / HERO_SCALE);
const BOSS_NEXT_SCENE_CARD_WIDTH = 0.66 * CARD_HEIGHT;
const HERO_CARD = { width: HERO_SCALE * BOSS_NEXT_SCENE_CARD_WIDTH, height: HERO_SCALE * CARD_HEIGHT };

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    scene: { flex: 1, paddingTop: PAGE_TOP_PADDING, backgroundColor: surfaces.background },
    glow: { position: 'absolute', top: 0, left: 0, right: 0, height: SCREEN_HEIGHT / 2 },
    content: {
      flexGrow: 1,
      justifyContent: 'center',
      alignItems: 'center',
      gap: spacing.xs,
      paddingHorizontal: spacing.l,
    },
    cards: { ...HERO_CARD, alignItems: 'center', justifyContent: 'center', marginBottom: spacing.xl },
    card: { position: 'absolute', width: BOSS_NEXT_SCENE_CARD_WIDTH, height: CARD_HEIGHT },
    leftCard: { transform: [{ rotate: '-10deg' }] },
    rightCard: { transform: [{ rotate: '15deg' }] },
    heroCard: { ...HERO_CARD, borderRadius: borderRadius.small },
    ribbon: { position: 'absolute', top: 25 },
    text: { textAlign: 'center', color: text.primary },
    secondary: { color: text.secondary },
    footer: {
      alignItems: 'center',
      gap: spacing.m,
      paddingTop: spacing.m,
      paddingBottom: getPageBottomPadding(insets.bottom),
    },
  });
};
