import type { Chapter } from '@corvane/contract/story';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { CHAPTER_CARD_BOTTOM_DEFAULT_SIZE, ChapterCardBottomSvg } from '@/artwork/drawings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { spacing } from '@/theme/spacing';

import { CorvaneText } from '../corvane-text';
import { CONTENT_GLOW } from '../shadow-presets';
import { numberToRoman } from './number-to-roman';

const { height: BAND_HEIGHT, width: BAND_WIDTH } = CHAPTER_CARD_BOTTOM_DEFAULT_SIZE;

export type ChapterCardTexts = {
  titleType?: CorvaneTextType;
  subTitleType?: CorvaneTextType;
  textContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  /** Under the title. */
  bottomComponent?: ReactNode;
};

/** The coloured band at the foot of a chapter card, and the texts on it. */
export function ChapterCardBottom({
  chapter,
  width,
  titleType = 'heading-24-extra-bold',
  subTitleType = 'subtext-14-semi-bold',
  textContainerStyle,
  titleStyle,
  subtitleStyle,
  bottomComponent,
}: ChapterCardTexts & { chapter: Chapter; width: number }) {
  const { card_color, order, title } = chapter;
  return (
    <>
      <View style={styles.band}>
        <ChapterCardBottomSvg
          width={width}
          height={(width * BAND_HEIGHT) / BAND_WIDTH}
          componentColor={card_color && `#${card_color}`}
        />
      </View>
      <View style={[styles.texts, textContainerStyle]}>
        <CorvaneText type={subTitleType} style={[styles.text, subtitleStyle]}>
          {`${COMMON_STRINGS.chapter.toUpperCase()} ${numberToRoman(order + 1)}`}
        </CorvaneText>
        <CorvaneText type={titleType} numberOfLines={2} style={[styles.text, titleStyle]}>
          {title}
        </CorvaneText>
        {bottomComponent}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    zIndex: 1,
    bottom: 0,
    left: 0,
    ...CONTENT_GLOW,
  },
  texts: { position: 'absolute', zIndex: 2, bottom: spacing.xl, left: spacing.xl, right: spacing.xl },
  text: { color: commonColor.white },
});
