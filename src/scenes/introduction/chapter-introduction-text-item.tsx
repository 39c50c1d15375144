import type { Chapter } from '@corvane/contract/story';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { SCREEN_DIMENSION_SIZE_TYPE } from '@/ui/buttons/page-paddings';
import { numberToRoman } from '@/ui/chapter/number-to-roman';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { getTextOpacity } from './text-places';
import type { IntroductionReading } from './use-introduction-reading';

type ChapterIntroductionTextItemProps = {
  text: string;
  index: number;
  currentChapter: Chapter;
  reading: Pick<IntroductionReading, 'textListTranslateYSv' | 'textListSnapPointsSv'>;
  onHeight: (height: number) => void;
};

/** The first text has the chapter's title above it, which leaves it little room on a small screen. */
export function ChapterIntroductionTextItem(props: ChapterIntroductionTextItemProps) {
  const { text, index, currentChapter, reading, onHeight } = props;
  const { styles } = useStyles(createStyleSheet);
  const { textListTranslateYSv, textListSnapPointsSv } = reading;
  const isTight = text.length > LONG_TEXT || (index === 0 && SCREEN_DIMENSION_SIZE_TYPE === 'small');
  const opacityStyle = useAnimatedStyle(() => ({
    opacity: getTextOpacity(textListTranslateYSv.value, textListSnapPointsSv.value, index),
  }));
  return (
    <Animated.View
      style={[styles.item, opacityStyle]}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      {index === 0 && (
        <View style={styles.heading}>
          <CorvaneText type="subtext-14-allcaps" {...GROWTH} style={styles.chapter}>
            {`${COMMON_STRINGS.chapter.toUpperCase()} ${numberToRoman(currentChapter.order + 1)}`}
          </CorvaneText>
          <CorvaneText type="heading-24-extra-bold" {...GROWTH} role="heading" style={styles.text}>
            {currentChapter.title}
          </CorvaneText>
        </View>
      )}
      <CorvaneText type={isTight ? 'body-20-medium' : 'body-24-medium'} {...GROWTH} style={styles.text}>
        {text}
      </CorvaneText>
    </Animated.View>
  );
}

/** The texts can't be scrolled by themselves, and a small screen has no room for larger ones. */
const GROWTH =
  SCREEN_DIMENSION_SIZE_TYPE === 'small' ? { disableFontScale: true, allowFontScaling: false } : LIMITED_GROWTH;
const LONG_TEXT = { small: 80, medium: 100, large: Infinity }[SCREEN_DIMENSION_SIZE_TYPE];

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { primary, secondary } = commonColor[colorScheme].text;
  return StyleSheet.create({
    item: { paddingBottom: spacing.xxxl },
    heading: { paddingBottom: spacing.s },
    chapter: { color: secondary },
    text: { color: primary },
  });
};
