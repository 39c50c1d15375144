import type { Chapter } from '@corvane/contract/story';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CheckFullSvg } from '@/artwork/drawings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { PressableScale } from '../buttons/pressable-scale';
import { LedgeCard } from '../ledge-card';
import { useStyles } from '../use-styles';
import { CardPicture } from './card-picture';
import { ChapterCardBottom, type ChapterCardTexts } from './chapter-card-bottom';
import { CHAPTER_CARD_BORDER_RADIUS } from './chapter-card-size';

type ChapterCardProps = ChapterCardTexts & {
  /** Without one the card is an empty box. */
  chapter?: Chapter;
  width: number;
  height: number;
  onPress?: () => void;
  /** From 0 to 1. */
  progressPercentage?: number;
  completed?: boolean;
  /** Outlined, and standing on a ledge that adds 8 to its height. */
  hasThickBorder?: boolean;
  /** Leaves out the coloured band and all texts. */
  hideBottomIllustration?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Over the picture and its marks, under the texts. */
  overlayComponent?: ReactNode;
};

/** One chapter of a story as a picture card. */
export const ChapterCard = memo(function ChapterCard(props: ChapterCardProps) {
  const {
    chapter,
    width,
    height,
    onPress,
    completed,
    progressPercentage = 0,
    hasThickBorder,
    overlayComponent,
  } = props;
  const { styles, colorScheme } = useStyles(createStyleSheet);
  if (!chapter) return <View style={{ width, height }} />;

  const { text } = commonColor[colorScheme];
  const content = (
    <>
      <CardPicture url={chapter.image_url} blurhash={chapter.image_blurhash} style={{ width, height: height - 2 }} />
      {progressPercentage > 0 && (
        <View style={styles.track}>
          <View style={[styles.fill, { width: `${progressPercentage * 100}%` }]} />
        </View>
      )}
      {completed && (
        <View style={styles.check}>
          <CheckFullSvg width={24} height={24} fill={text.inverted} fillCheckSvg={text.primary} />
        </View>
      )}
      {!props.hideBottomIllustration && <ChapterCardBottom {...props} chapter={chapter} />}
      {overlayComponent}
    </>
  );
  const frameStyle = [styles.frame, { width, height }, props.contentContainerStyle];
  const card = hasThickBorder ? (
    <LedgeCard
      color={text.primary}
      borderRadius={CHAPTER_CARD_BORDER_RADIUS}
      ledge={spacing.xs}
      style={{ width }}
      frameStyle={frameStyle}
    >
      {content}
    </LedgeCard>
  ) : (
    <View style={frameStyle}>{content}</View>
  );
  return onPress ? <PressableScale onPress={onPress}>{card}</PressableScale> : card;
});

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, success } = commonColor[colorScheme];
  return StyleSheet.create({
    frame: { borderRadius: CHAPTER_CARD_BORDER_RADIUS, overflow: 'hidden' },
    track: {
      position: 'absolute',
      top: 25,
      left: 20,
      right: 20,
      height: 15,
      borderRadius: 7.5,
      backgroundColor: surfaces.top,
      boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.2)',
    },
    fill: { height: '100%', borderRadius: 7.5, backgroundColor: success.primary },
    check: { position: 'absolute', top: 25, left: spacing.s + 4 },
  });
};
