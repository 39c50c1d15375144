/*
 * Draws a pressable card for one battle topic, with its picture, its title and a badge that counts
 * wins. useCountUp decides which number the badge shows and animates it. The card is built in
 * layers: a dark edge first, the framed picture over it, then the title and the badge.
 */
import type { BattleTopic } from '@corvane/contract/battle';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { TrophySvg } from '@/artwork/drawings';
import { BATTLE_TEXTS } from '@/texts/pages/battle';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { getBlurhashSource } from '@/ui/images/blurhash-source';
import { ImageWrapper } from '@/ui/images/image-wrapper';

import { useCountUp } from './use-count-up';

export type TopicCardProps = {
  cardSize: number;
  topicId: BattleTopic;
  title: string;
  imageSource: string;
  blurhash: string;
  topicWinsCount: number;
  onPress: () => void;
};

/** Looks the same in every colour scheme. */
export function TopicCard(props: TopicCardProps) {
  const { cardSize, topicId, title, imageSource, blurhash, topicWinsCount, onPress } = props;
  // shownWins can lag behind topicWinsCount while a win waits to be counted up. The accessibility
  // label takes topicWinsCount, so it tells the new number from the start.
  const { shownWins, badgeStyle, numberStyle } = useCountUp(topicId, topicWinsCount);
  return (
    <PressableScale
      accessibilityLabel={BATTLE_TEXTS.topicCard(title, topicWinsCount)}
      onPress={onPress}
      containerStyle={styles.cell}
      style={{ height: cardSize }}
    >
      <View style={styles.edge} />
      <View style={styles.card}>
        <ImageWrapper
          source={imageSource}
          placeholder={getBlurhashSource(blurhash)}
          contentFit="cover"
          style={styles.picture}
        />
        <LinearGradient colors={SHADE} start={SHADE_START} style={styles.shade} />
      </View>
      <CorvaneText type="heading-18-extra-bold" {...LIMITED_GROWTH} style={styles.title}>
        {title}
      </CorvaneText>
      <Animated.View style={[styles.badge, badgeStyle]}>
        <View style={styles.trophy}>
          <TrophySvg width={15} height={15} />
        </View>
        <Animated.View style={numberStyle}>
          <CorvaneText type="heading-16-extra-bold" style={styles.wins}>
            {shownWins}
          </CorvaneText>
        </Animated.View>
      </Animated.View>
    </PressableScale>
  );
}

const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.75)'] as const;
/**
 * The fade starts a quarter of the way down, so the top of the picture stays clear and the darkest
 * part lies at the bottom, behind the title.
 */
const SHADE_START = { x: 0.5, y: 0.25 };

const { light, dark } = commonColor;
/**
 * The corner's own radius wins over borderRadius: corners(48, 18) gives 48 at the top left and 18
 * at the other three.
 */
const corners = (first: number, others: number) => ({ borderRadius: others, borderTopLeftRadius: first });

/**
 * The inner radii follow the card's padding of 6: 48 - 6 = 42 and 18 - 6 = 12. The shade repeats
 * that 6 as its offsets, because padding doesn't move an absolute child, so change them together.
 * The title's minWidth outweighs its 70% on cards narrower than about 137.
 */
const styles = StyleSheet.create({
  cell: { flex: 1 },
  edge: {
    position: 'absolute',
    left: -1,
    right: -1,
    bottom: -4,
    height: 50,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: light.text.primary,
  },
  card: {
    flex: 1,
    ...corners(48, 18),
    borderWidth: 2,
    borderColor: light.text.primary,
    padding: 6,
    backgroundColor: dark.text.primary,
  },
  picture: { flex: 1, ...corners(42, 12), backgroundColor: '#17756B' },
  shade: { position: 'absolute', top: 6, right: 6, bottom: 6, left: 6, ...corners(42, 12) },
  title: {
    position: 'absolute',
    left: spacing.m,
    bottom: spacing.l,
    width: '70%',
    minWidth: 96, // the longest word needs it
    color: dark.text.primary,
    lineHeight: 20,
  },
  badge: {
    position: 'absolute',
    top: -2,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.xs,
    borderWidth: 2,
    borderColor: light.text.primary,
    borderRadius: 999,
    backgroundColor: light.surfaces.top,
  },
  trophy: { transform: [{ rotate: '-10.17deg' }] },
  wins: { color: light.text.primary },
});
