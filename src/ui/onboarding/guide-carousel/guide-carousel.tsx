import { createSnapRow, SNAP_START } from '@corvane/core-components/utilities/scroll-snap';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { SCREEN_HEIGHT } from '@/foundation/constants';
import { commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { useStyles } from '@/ui/use-styles';

import { CONTENT_PICKS_CARD_SIZE, GuideCard } from './guide-card';
import type { GuideChoice } from './use-guide-choice';
import { useGuideReveal } from './use-guide-reveal';

type GuideCarouselProps = {
  choice: GuideChoice;
  /** Whether the other cards fade out behind the close-up. */
  hidesOthers?: boolean;
};

/** Cards to swipe through. A press on any of them picks the one in front, and shows it from near. */
export function GuideCarousel({ choice, hidesOthers = false }: GuideCarouselProps) {
  const { colorScheme } = useStyles();
  const { figures, centredIndex, isChosen } = choice;
  const { reveal, overlayStyle, othersStyle, groundStyle, ...layers } = useGuideReveal({ hidesOthers });
  // oxlint-disable-next-line react/exhaustive-deps -- once
  useEffect(() => (isChosen ? reveal() : undefined), [isChosen]);
  const list = useRef<ScrollViewInstance>(null);
  const centred = figures.at(centredIndex);
  const page = commonColor[colorScheme].surfaces.background;

  return (
    <View style={styles.area}>
      <Animated.View style={othersStyle}>
        <ScrollView
          ref={list}
          horizontal
          scrollEnabled={!isChosen}
          snapToInterval={CONTENT_PICKS_CARD_SIZE.width}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={choice.onScroll}
          onMomentumScrollEnd={choice.onMomentumScrollEnd}
          style={SNAP_ROW}
          contentContainerStyle={styles.cards}
        >
          {figures.map(({ character }, index) => (
            <View key={`content-picks-item-${index}`} style={SNAP_START}>
              <PressableScale
                accessibilityLabel={character.name}
                // A keyboard picks whom it has reached.
                onFocus={() => list.current?.scrollTo({ x: index * width, animated: false })}
                onPress={choice.choose}
              >
                <GuideCard guide={character} />
              </PressableScale>
            </View>
          ))}
        </ScrollView>
      </Animated.View>
      {centred && (
        <Animated.View style={[styles.overlay, overlayStyle, !isChosen && styles.untouchable]}>
          <GuideCard guide={centred.character} {...layers} />
          <Animated.View style={[styles.ground, groundStyle]}>
            <LinearGradient
              colors={[hexToRgba(page, 0), page, page]}
              locations={[0, GROUND_FADE / SCREEN_HEIGHT, 1]}
              style={styles.fill}
            />
          </Animated.View>
        </Animated.View>
      )}
    </View>
  );
}

const SNAP_ROW = createSnapRow(spacing.xl);
const { width, height } = CONTENT_PICKS_CARD_SIZE;
/** Where the grown figure ends, below the card. */
const GROUND_FADE = 0.25 * height;

const styles = StyleSheet.create({
  area: { width: height, height },
  cards: { paddingLeft: spacing.xl, paddingRight: spacing.xl + spacing.xxxxl },
  overlay: { position: 'absolute', left: spacing.xl, top: 0, width, height, zIndex: 10 },
  untouchable: { pointerEvents: 'none' },
  // The close-up fades into the page before the figure ends.
  ground: { position: 'absolute', top: height, left: -spacing.xl, width: height, height: SCREEN_HEIGHT },
  fill: { flex: 1 },
});
