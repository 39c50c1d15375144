import { addKeyboardListener } from '@corvane/platform/keyboard';
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../../hooks/use-styles';
import { useCoreConfig } from '../../../provider/core-context';
import { palettes, type ThemeName } from '../../../tokens/palettes';
import { radius, spacing } from '../../../tokens/spacing';
import { ElevatedButton } from '../../buttons/elevated-button';
import { CoreStarRating } from '../../cards/core-star-rating';
import { CoreText } from '../../core-text';
import { fieldText } from '../../inputs/field-text';
import { useBufferedTextInput } from '../../inputs/use-buffered-text-input';
import { CoreChip } from '../../widgets/core-chip';
import type { RATE_SHEET_STRINGS } from './rate-sheet-strings';
import type { Rating } from './use-rating';

export type RateSheetPicture = {
  imageUrl?: string;
  imageStyle?: StyleProp<ImageStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  /** Takes the place of the picture. */
  imageNode?: ReactNode;
};

type RateSheetStepsProps = RateSheetPicture & {
  rating: Rating;
  strings: typeof RATE_SHEET_STRINGS;
  theme?: ThemeName;
  roomForFooter: number;
  scrollToEnd: () => void;
};

export function RateSheetSteps({ roomForFooter, scrollToEnd, ...props }: RateSheetStepsProps) {
  const { styles } = useStyles(createRateSheetStyles, props.theme);
  const { snapToIndex } = useBottomSheet();
  const showComment = useEffectEvent(() => scrollToEnd());
  const settle = useEffectEvent(() => snapToIndex(0));
  useEffect(() => {
    const removers = [
      addKeyboardListener('did-show', () => showComment()),
      addKeyboardListener('did-hide', () => settle()),
    ];
    return () => removers.forEach((remove) => remove());
  }, []);

  return (
    <View style={[styles.content, { marginBottom: roomForFooter }]}>
      {props.rating.step === 'step-3' ? <Thanks {...props} /> : <Question {...props} />}
    </View>
  );
}

type StepProps = Omit<RateSheetStepsProps, 'roomForFooter' | 'scrollToEnd'>;

function Question({ rating, strings, theme, imageNode, imageUrl, imageStyle, imageContainerStyle }: StepProps) {
  const { styles } = useStyles(createRateSheetStyles, theme);
  const isFirst = rating.step === 'step-1';
  const isDark = useCoreConfig().colorMode === 'dark';
  const untilLoaded = { backgroundColor: palettes.Gray[isDark ? 800 : 200] };
  const picture =
    imageNode ??
    (!!imageUrl && (
      <View style={imageContainerStyle}>
        <Image source={{ uri: imageUrl }} style={[styles.picture, untilLoaded, imageStyle]} />
      </View>
    ));
  return (
    <View style={isFirst ? styles.firstColumn : styles.secondColumn}>
      <View style={isFirst ? styles.firstHeader : styles.secondHeader}>
        {picture}
        <Titles
          variant={isFirst ? 'heading/24-semibold' : 'heading/20-semibold'}
          title={isFirst ? strings.step1Title : strings.step2Title}
          subtitle={isFirst ? strings.step1Subtitle : strings.step2Subtitle}
        />
        <CoreStarRating mode="interactive" value={rating.rating} onChange={rating.chooseRating} style={styles.stars} />
      </View>
      {!isFirst && <Details rating={rating} strings={strings} theme={theme} />}
    </View>
  );
}

function Details({ rating, strings, theme }: StepProps) {
  const { styles } = useStyles(createRateSheetStyles, theme);
  const prompts = { low: strings.lowRatingPrompt, medium: strings.mediumRatingPrompt, high: strings.highRatingPrompt };
  return (
    <>
      <View style={styles.tagGroup}>
        <CoreText variant="heading/16-semibold" style={styles.centered}>
          {prompts[rating.band]}
        </CoreText>
        <View style={styles.tags}>
          {rating.tagPool.map((tag) => (
            <CoreChip
              key={tag}
              label={tag}
              selected={rating.tags.includes(tag)}
              onPress={rating.toggleTag}
              theme={theme}
            />
          ))}
        </View>
      </View>
      <View style={styles.commentGroup}>
        <CoreText variant="heading/16-semibold">{strings.otherThoughtsLabel}</CoreText>
        <CommentBox rating={rating} strings={strings} />
      </View>
    </>
  );
}

function CommentBox({ rating, strings }: Pick<StepProps, 'rating' | 'strings'>) {
  const { styles } = useStyles(createRateSheetStyles);
  const isDark = useCoreConfig().colorMode === 'dark';
  const { Gray, white } = palettes;
  const [border, text, placeholder, cursor] = isDark
    ? [Gray[700], white, Gray[400], Gray[300]]
    : [Gray[300], Gray[900], Gray[500], Gray[700]];
  const { InputComponent, inputValue, handleChangeText } = useBufferedTextInput({
    value: rating.comment,
    onChangeText: rating.setComment,
    isInsideBottomSheet: true,
  });
  return (
    <InputComponent
      multiline
      maxLength={200}
      aria-label={strings.otherThoughtsLabel}
      placeholder={strings.otherThoughtsPlaceholder}
      placeholderTextColor={placeholder}
      selectionColor={cursor}
      cursorColor={cursor}
      value={inputValue}
      onChangeText={handleChangeText}
      style={[styles.comment, { borderColor: border, color: text }]}
    />
  );
}

function Thanks({ rating, strings, theme }: StepProps) {
  const { styles } = useStyles(createRateSheetStyles, theme);
  const { close } = useBottomSheet();
  return (
    <View style={styles.lastColumn}>
      <CoreStarRating mode="score" value={rating.rating} style={styles.stars} />
      <Titles
        variant="heading/24-semibold"
        title={strings.step3Title}
        subtitle={rating.band === 'low' ? strings.step3LowSubtitle : strings.step3HighSubtitle}
      />
      <ElevatedButton variant="flat" isFullWidth theme={theme} onPress={() => close()}>
        {strings.step3Continue}
      </ElevatedButton>
    </View>
  );
}

type TitlesProps = { variant: 'heading/24-semibold' | 'heading/20-semibold'; title: string; subtitle: string };

function Titles({ variant, title, subtitle }: TitlesProps) {
  const { styles } = useStyles(createRateSheetStyles);
  return (
    <View style={styles.titles}>
      <CoreText role="heading" variant={variant} style={styles.centered}>
        {title}
      </CoreText>
      <CoreText variant="body/16-regular" style={styles.centered}>
        {subtitle}
      </CoreText>
    </View>
  );
}

export function createRateSheetStyles({ insets }: StyleContext) {
  const column = { alignItems: 'center', gap: spacing['spacing-24'] } as const;
  return StyleSheet.create({
    content: {
      paddingHorizontal: spacing['screen-padding-x'],
      // Also keeps the end clear of the fade above the footer.
      paddingBottom: Math.max(insets.bottom, spacing['spacing-24']),
    },
    firstColumn: { ...column, paddingTop: spacing['spacing-24'] },
    secondColumn: { alignItems: 'stretch', gap: spacing['spacing-24'] },
    lastColumn: { ...column, paddingTop: spacing['spacing-32'] },
    firstHeader: column,
    secondHeader: { ...column, gap: spacing['spacing-16'] },
    picture: { width: 99, height: 99, borderRadius: radius['radius-minimal'] },
    titles: { gap: spacing['spacing-4'] },
    centered: { textAlign: 'center' },
    stars: { justifyContent: 'center', gap: spacing['spacing-12'] },
    tagGroup: { gap: spacing['spacing-12'] },
    tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing['spacing-8'] },
    commentGroup: { gap: spacing['spacing-8'] },
    comment: {
      ...fieldText,
      minHeight: 56,
      maxHeight: 120,
      padding: spacing['spacing-12'],
      borderWidth: 1,
      borderRadius: 8,
      textAlignVertical: 'top',
    },
  });
}
