import type { Story } from '@corvane/contract/story';
import { StyleSheet, TouchableHighlight, View } from 'react-native';

import { CaretRightSvg } from '@/artwork/drawings';
import { commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';

import { getCardWidth } from './stories-carousel-sizes';

export type CarouselCardProps = {
  item: Story;
  onPress: () => void;
  /** A lone card is wider. */
  storiesLength: number;
};

export function CarouselStoryCard({ item, onPress, storiesLength }: CarouselCardProps) {
  return (
    <TouchableHighlight
      accessibilityRole="button"
      underlayColor={commonColor.transparent}
      onPress={onPress}
      style={{ width: getCardWidth(storiesLength) }}
    >
      <View style={styles.card}>
        <View style={styles.texts}>
          <CorvaneText type="heading-20-semi-bold" style={styles.title}>
            {item.title}
          </CorvaneText>
          <CorvaneText type="subtext-14-semi-bold" style={styles.subtitle}>
            {item.subtitle}
          </CorvaneText>
        </View>
        <CaretRightSvg fill={text.primary} />
      </View>
    </TouchableHighlight>
  );
}

const { text } = commonColor.light;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    padding: spacing.m,
    borderRadius: borderRadius.medium,
    backgroundColor: commonColor.white,
    overflow: 'hidden',
  },
  texts: { flex: 1 },
  title: { color: text.primary },
  subtitle: { color: hexToRgba(text.primary, 0.6) },
});
