import { StyleSheet, TouchableHighlight, View } from 'react-native';

import { BossBattleNextRibbonSvg, BossBattleSwordsSvg } from '@/artwork/drawings';
import { commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';

import { useBossBattleSubtitle } from './use-boss-battle-subtitle';
import type { CarouselCardProps } from './carousel-story-card';
import { getCardWidth } from './stories-carousel-sizes';

export const STORY_ANIMATED_CAROUSEL_BOSS_BATTLE_RIBBON_HEIGHT = 32;
const RIBBON_HEIGHT = STORY_ANIMATED_CAROUSEL_BOSS_BATTLE_RIBBON_HEIGHT;

/** The card of a story of which only the boss battle is left. */
export function StoryAnimatedCarouselBossBattle({ item, onPress, storiesLength }: CarouselCardProps) {
  const subtitle = useBossBattleSubtitle();
  const character = item.main_character;
  return (
    <TouchableHighlight
      accessibilityRole="button"
      underlayColor={commonColor.transparent}
      onPress={onPress}
      style={[styles.slot, { width: getCardWidth(storiesLength) }]}
    >
      <View>
        <View style={styles.card}>
          <ImageWrapper source={character?.card_image_url} contentFit="cover" style={styles.picture} />
          <View style={styles.texts}>
            <CorvaneText type="heading-20-semi-bold" style={styles.title}>
              {character?.name}
            </CorvaneText>
            <CorvaneText type="subtext-14-regular" style={styles.subtitle}>
              {subtitle}
            </CorvaneText>
          </View>
          <BossBattleSwordsSvg width={40} height={40} />
        </View>
        <View style={styles.ribbon}>
          <BossBattleNextRibbonSvg width={6.6 * RIBBON_HEIGHT} height={RIBBON_HEIGHT} />
        </View>
      </View>
    </TouchableHighlight>
  );
}

const { text } = commonColor.light;

const styles = StyleSheet.create({
  // The list clips what reaches out of it, so the ribbon's room belongs to the slot.
  slot: { paddingTop: (RIBBON_HEIGHT * 2) / 3 },
  ribbon: { position: 'absolute', top: (-RIBBON_HEIGHT * 2) / 3, left: spacing.s, pointerEvents: 'none' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingRight: spacing.s,
    borderRadius: borderRadius.medium,
    backgroundColor: commonColor.white,
    overflow: 'hidden',
  },
  picture: { width: 60, height: 90 },
  texts: { flex: 1, marginLeft: spacing.xs },
  title: { color: text.primary },
  subtitle: { fontStyle: 'italic', lineHeight: scaleToFontSettings(17), color: hexToRgba(text.primary, 0.6) },
});
