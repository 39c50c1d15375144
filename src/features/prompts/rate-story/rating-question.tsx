import type { Story } from '@corvane/contract/story';
import { StyleSheet, View } from 'react-native';

import { StarRateStorySvg } from '@/artwork/drawings';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { corvaneTypography } from '@/theme/corvane-typography';
import { borderRadius, spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { getSpaceKeyProps } from '@/ui/buttons/space-key';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useComponentByContextType } from '@/ui/scroll/use-component-by-context-type';
import { useStyles } from '@/ui/use-styles';
import { useTimers } from '@/ui/use-timers';

import { StarRow } from '../star-row';
import { getTagPool, type useStoryRating } from './use-story-rating';

const TEXTS = PAGES_STRINGS['bv.RateStoryDrawer'];
const PROMPTS = { low: TEXTS.step2.lowRating, medium: TEXTS.step2.mediumRating, high: TEXTS.step2.highRating };

const MAX_COMMENT_LENGTH = 200;
/** The keyboard has begun to push the field out of sight by then. */
const SCROLL_DELAY_MS = 150;

const STAR_SIZE = (42 * SCREEN_DIMENSIONS_CONTROLLER.width) / 375;

export const renderStoryStar = (colorScheme: ColorScheme) => (isFilled: boolean) => {
  const { brand, text } = commonColor[colorScheme];
  return <StarRateStorySvg width={STAR_SIZE} height={STAR_SIZE} fill={isFilled ? brand.primary : text.disabled} />;
};

type Rating = ReturnType<typeof useStoryRating>;

type CommentProps = { onKeyboardChange: (isOpen: boolean) => void; scrollToEnd: () => void };

type RatingQuestionProps = CommentProps & { story: Story; rating: Rating; onAskLater: () => void };

/** The stars, and once some are chosen, what to say about them. */
export function RatingQuestion({ story, rating, onAskLater, ...commentProps }: RatingQuestionProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { step, onPressStar } = rating;
  const isFirstStep = step === 'rate-story-step-1';
  const title = isFirstStep ? TEXTS.titleStep1 : TEXTS.step2.title;
  return (
    <>
      <ImageWrapper source={story.image_url} contentFit="cover" style={styles.image} />
      <View style={styles.titles}>
        <DialogTitle type="heading-24-semi-bold" style={styles.text}>
          {title}
        </DialogTitle>
        <CorvaneText type="body-16-regular" style={styles.text}>
          {isFirstStep ? TEXTS.subtitle : TEXTS.step2.subtitle}
        </CorvaneText>
      </View>
      <StarRow
        label={title}
        rating={rating.rating}
        onChoose={onPressStar}
        renderStar={renderStoryStar(colorScheme)}
        style={styles.stars}
      />
      {isFirstStep ? (
        <SecondaryButton text={TEXTS.askLater} onPress={onAskLater} />
      ) : (
        <>
          <Tags {...rating} />
          <Comment {...rating} {...commentProps} />
        </>
      )}
    </>
  );
}

function Tags({ rating = 0, tags, selectedTags, onPressTag }: Rating) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <>
      <CorvaneText type="heading-16-semi-bold" style={styles.text}>
        {PROMPTS[getTagPool(rating)]}
      </CorvaneText>
      <View style={styles.tags}>
        {tags.map((tag) => {
          const isSelected = selectedTags.includes(tag);
          return (
            <PressableScale
              key={tag}
              role="checkbox"
              aria-checked={isSelected}
              onPress={() => onPressTag(tag)}
              {...getSpaceKeyProps(() => onPressTag(tag))}
              style={[styles.tag, isSelected && styles.selectedTag]}
            >
              <CorvaneText type="heading-16-regular" style={styles.tagText}>
                {tag}
              </CorvaneText>
            </PressableScale>
          );
        })}
      </View>
    </>
  );
}

function Comment({ additionalComments, setAdditionalComments, onKeyboardChange, scrollToEnd }: Rating & CommentProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { TextInputComponent } = useComponentByContextType({ type: 'sheet' });
  const { later } = useTimers();
  return (
    <>
      <CorvaneText type="heading-16-semi-bold" style={styles.text}>
        {TEXTS.step2.otherThoughts}
      </CorvaneText>
      <TextInputComponent
        multiline
        numberOfLines={2}
        maxLength={MAX_COMMENT_LENGTH}
        allowFontScaling={false} // its type style has grown already
        accessibilityLabel={TEXTS.step2.otherThoughts}
        placeholder={TEXTS.step2.textInputPlaceholder}
        placeholderTextColor={commonColor[colorScheme].text.secondary}
        value={additionalComments}
        onChangeText={setAdditionalComments}
        onFocus={() => {
          onKeyboardChange(true);
          later(scrollToEnd, SCROLL_DELAY_MS);
        }}
        onBlur={() => onKeyboardChange(false)}
        style={styles.input}
      />
    </>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    image: { width: 99, height: 99, borderRadius: borderRadius.medium },
    titles: { alignItems: 'center', gap: spacing.xxs },
    text: { textAlign: 'center', color: text.primary },
    stars: { gap: spacing.s },
    tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.xs },
    tag: {
      paddingVertical: spacing.xxs,
      paddingHorizontal: spacing.s,
      borderRadius: 18,
      backgroundColor: text.disabled,
    },
    selectedTag: { backgroundColor: text.primary },
    tagText: { color: text.inverted },
    input: {
      ...corvaneTypography['heading-16-regular'],
      width: '100%',
      height: 50,
      paddingVertical: 1,
      paddingHorizontal: spacing.s,
      borderRadius: borderRadius.small,
      textAlignVertical: 'top',
      color: text.primary,
      backgroundColor: surfaces.top,
    },
  });
};
