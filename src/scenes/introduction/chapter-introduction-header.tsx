import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import type { IntroductionReading } from './use-introduction-reading';

type Reading = Pick<IntroductionReading, 'currIndexSv' | 'hasReachedEndSv' | 'widthProgressSv'>;

/** One small bar for each text, which fills while the text is spoken. */
export function ChapterIntroductionHeader({ textsCount, reading }: { textsCount: number; reading: Reading }) {
  const { colorScheme } = useStyles();
  return (
    <View style={styles.header}>
      <CorvaneText type="subtext-14-semi-bold" style={{ color: commonColor[colorScheme].text.disabled }}>
        {PAGES_STRINGS['bv.StoryPage'].chapterIntroduction.headerIntro}
      </CorvaneText>
      <View style={styles.bars}>
        {Array.from({ length: textsCount }, (_, index) => (
          <ChapterIntroductionHeaderItem key={index} index={index} reading={reading} />
        ))}
      </View>
    </View>
  );
}

function ChapterIntroductionHeaderItem({ index, reading }: { index: number; reading: Reading }) {
  const { colorScheme } = useStyles();
  const { primary, disabled } = commonColor[colorScheme].text;
  const { currIndexSv, hasReachedEndSv, widthProgressSv } = reading;
  const trackStyle = useAnimatedStyle(() => ({ backgroundColor: currIndexSv.value > index ? primary : disabled }));
  const fillStyle = useAnimatedStyle(() => {
    const isFull = hasReachedEndSv.value && index <= currIndexSv.value;
    const progress = currIndexSv.value === index ? widthProgressSv.value : 0;
    return { width: `${isFull ? 100 : progress}%` };
  });
  return (
    <Animated.View style={[styles.track, trackStyle]}>
      <Animated.View style={[styles.fill, { backgroundColor: primary }, fillStyle]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  bars: { flexDirection: 'row', justifyContent: 'center' },
  track: { width: 16, height: 2, marginHorizontal: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { height: '100%' },
});
