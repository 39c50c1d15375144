import type { Chapter } from '@corvane/contract/story';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { Easing, PinwheelIn } from 'react-native-reanimated';

import {
  CHAPTER_CARD_BOTTOM_DEFAULT_SIZE,
  ChapterCardBottomSvg,
  CheckGreenFullSvg,
  LockGreySvg,
} from '@/artwork/drawings';
import { LOCAL_STATUS_BAR_HEIGHT, SCREEN_HEIGHT, screenWidth } from '@/foundation/constants';
import { isChapterCompleted } from '@/store/stories/story-progress';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CHAPTER_CARD_BORDER_RADIUS } from '@/ui/chapter/chapter-card-size';
import { numberToRoman } from '@/ui/chapter/number-to-roman';
import { CorvaneText } from '@/ui/corvane-text';
import { BlurFastImage } from '@/ui/images/blur-fast-image';
import { LedgeCard } from '@/ui/ledge-card';
import { useStyles } from '@/ui/use-styles';

import { useStoryContext } from '../story-context';

export const CARD_WIDTH = screenWidth * 0.65;
/** Lower on a short screen, so that the buttons below keep their room. */
export const CARD_HEIGHT = Math.min(CARD_WIDTH * 1.7, SCREEN_HEIGHT - LOCAL_STATUS_BAR_HEIGHT - 284);
export const CARD_LEDGE = 8;

const PICTURE = { width: CARD_WIDTH, height: CARD_HEIGHT };
const { width: BAND_WIDTH, height: BAND_HEIGHT } = CHAPTER_CARD_BOTTOM_DEFAULT_SIZE;
const LOCKED_COLOR = '#666';

type ChapterProgressCardProps = { chapter: Chapter; isCurrent: boolean };

/** Grey while the chapter before it isn't finished. */
export function ChapterProgressCard({ chapter, isCurrent }: ChapterProgressCardProps) {
  const { colorScheme } = useStyles();
  const { story, chapters } = useStoryContext();
  const isDone = ({ id }: Chapter) => isChapterCompleted({ story, chapterId: id });
  const isCompleted = isDone(chapter);
  const previous = chapters.findLast(({ order }) => order < chapter.order);
  const isUnlocked = isCompleted || !previous || isDone(previous);
  const check = isCompleted && <CheckGreenFullSvg />;

  return (
    <LedgeCard
      color={commonColor[colorScheme].text.primary}
      borderRadius={CHAPTER_CARD_BORDER_RADIUS}
      ledge={CARD_LEDGE}
      frameStyle={PICTURE}
    >
      <BlurFastImage
        imageUrl={chapter.image_url}
        blurhash={chapter.image_blurhash}
        greyScaleImage={!isUnlocked}
        imageTouchableType="highlight"
        disableOnPress
        imageStyle={PICTURE}
        blurhashStyle={PICTURE}
      />
      <View style={styles.band}>
        <ChapterCardBottomSvg
          width={CARD_WIDTH + 6}
          height={((CARD_WIDTH + 6) * BAND_HEIGHT) / BAND_WIDTH}
          componentColor={isUnlocked ? chapter.card_color && `#${chapter.card_color}` : LOCKED_COLOR}
        />
      </View>
      <View style={styles.texts}>
        <CorvaneText type="subtext-14-semi-bold" style={styles.text}>
          {`${COMMON_STRINGS.chapter.toUpperCase()} ${numberToRoman(chapter.order + 1)}`}
        </CorvaneText>
        <CorvaneText type="heading-20-extra-bold" numberOfLines={2} style={styles.text}>
          {chapter.title}
        </CorvaneText>
      </View>
      <View style={styles.corner}>
        {!isUnlocked && <LockGreySvg />}
        {isCurrent && check ? <Animated.View entering={CHECK_ENTERING}>{check}</Animated.View> : check}
      </View>
    </LedgeCard>
  );
}

// In and out quadratic, in the one form that a browser takes too.
const CHECK_ENTERING = PinwheelIn.delay(800)
  .duration(1000)
  .easing(Easing.bezier(0.45, 0, 0.55, 1));

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: -2,
    bottom: 0,
    // Only iOS draws a view's shadow round its content.
    ...Platform.select<object>({
      ios: { shadowColor: '#000000', shadowOpacity: 0.7, shadowRadius: 4, shadowOffset: { width: 0, height: 0 } },
      default: { filter: 'drop-shadow(0px 0px 4px rgba(0, 0, 0, 0.7))' },
    }),
  },
  texts: { position: 'absolute', left: spacing.xl, right: spacing.xl, bottom: spacing.xl },
  text: { color: commonColor.white },
  corner: { position: 'absolute', left: spacing.xl, top: spacing.xl },
});
