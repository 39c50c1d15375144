import type { Chapter } from '@corvane/contract/story';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { spacing } from '@/theme/spacing';

import { useTimers } from '@/ui/use-timers';
import { ChapterIntroductionTextItem } from './chapter-introduction-text-item';
import { calculateSnapPoints } from './text-places';
import type { IntroductionReading } from './use-introduction-reading';

type Reading = Pick<IntroductionReading, 'textListTranslateYSv' | 'textListSnapPointsSv'>;

const SETTLE_MS = 300;

/** The texts in a column, which slides until the current one is in its middle. */
export function ChapterIntroductionTextList({
  currentChapter,
  reading,
}: {
  currentChapter: Chapter;
  reading: Reading;
}) {
  const { textListTranslateYSv, textListSnapPointsSv } = reading;
  const texts = currentChapter.introduction?.texts ?? [];
  const listHeightRef = useRef(0);
  const itemsHeightRef = useRef(new Map<number, number>());
  const { later } = useTimers();

  function measureText(index: number, height: number) {
    const heights = itemsHeightRef.current;
    if (heights.size === texts.length) return; // the places are fixed by now
    heights.set(index, height);
    if (heights.size === texts.length) later(placeTexts, SETTLE_MS);
  }

  function placeTexts() {
    const heights = texts.map((_, index) => itemsHeightRef.current.get(index) ?? 0);
    textListSnapPointsSv.set(calculateSnapPoints(listHeightRef.current, heights));
  }

  const listStyle = useAnimatedStyle(() => ({ transform: [{ translateY: textListTranslateYSv.value }] }));
  return (
    <Animated.View
      style={[styles.list, listStyle]}
      onLayout={({ nativeEvent }) => {
        listHeightRef.current = nativeEvent.layout.height;
      }}
    >
      {texts.map((text, index) => (
        <ChapterIntroductionTextItem
          key={index}
          {...{ text, index, currentChapter, reading }}
          onHeight={(height) => measureText(index, height)}
        />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1, paddingHorizontal: spacing.xxxl } });
