import type { ImageProps } from 'expo-image';
import { memo, type ReactNode, useMemo } from 'react';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { GestureDetector, useExclusiveGestures } from 'react-native-gesture-handler';

import { type StyleContext, useStyles } from '../../../hooks/use-styles';
import { CONTROL_LABELS } from '../../../strings/control-labels';
import { radius, spacing } from '../../../tokens/spacing';
import { SCREEN_WIDTH } from '../../../utilities/screen-size';
import { getSliderProps } from '../../../utilities/slider-props';
import { ElevatedButton, type ElevatedButtonProps } from '../../buttons/elevated-button';
import { CoreText } from '../../core-text';
import { SlideImage } from './slide-image';
import { StoriesProgressBars } from './stories-progress-bars';
import { useStoryMoves } from './use-story-moves';

export type WelcomeStorySlide = { image: ImageProps['source']; title: string; subtitle: string };

type WelcomeStoriesTemplateProps = {
  slides: WelcomeStorySlide[];
  /** Beneath everything else. */
  renderBackground?: () => ReactNode;
  renderLogo?: () => ReactNode;
  renderSlideNumber?: (index: number) => ReactNode;
  ctaButtonText?: string;
  onComplete?: () => void;
  /** Milliseconds. */
  slideDuration?: number;
  autoStart?: boolean;
  startDelay?: number;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  slideNumberStyle?: StyleProp<ViewStyle>;
  slideTitleStyle?: StyleProp<TextStyle>;
  slideSubtitleStyle?: StyleProp<TextStyle>;
  ctaButtonStyle?: ElevatedButtonProps['containerStyle'];
  ctaButtonTextStyle?: StyleProp<TextStyle>;
  roundImageCorners?: boolean;
};

/** Welcomes with slides that turn by themselves, like a story. Another number of slides starts anew. */
export const WelcomeStoriesTemplate = memo(function WelcomeStoriesTemplate(props: WelcomeStoriesTemplateProps) {
  return <Stories key={props.slides.length} {...props} />;
});
WelcomeStoriesTemplate.displayName = 'WelcomeStoriesTemplate';

function Stories({
  slides,
  renderBackground,
  renderLogo,
  renderSlideNumber,
  ctaButtonText = 'Get Started',
  onComplete,
  slideDuration = 5000,
  autoStart = true,
  startDelay = 300,
  containerStyle,
  contentContainerStyle,
  slideNumberStyle,
  slideTitleStyle,
  slideSubtitleStyle,
  ctaButtonStyle,
  ctaButtonTextStyle,
  roundImageCorners = true,
}: WelcomeStoriesTemplateProps) {
  const createStyles = useMemo(
    () => (context: StyleContext) => createWelcomeStoriesTemplateStyles(context, { roundImageCorners }),
    [roundImageCorners],
  );
  const { styles } = useStyles(createStyles);
  const { list, bars, currIndexSv, moveToNextWorklet, ...moves } = useStoryMoves({ slides, autoStart, startDelay });
  const gesture = useExclusiveGestures(moves.hold, moves.tap);
  const shownSlide = slides.at(moves.shownIndex);

  return (
    <View style={[styles.container, containerStyle]}>
      {renderBackground?.()}
      <View
        {...getSliderProps(moves.turn)}
        aria-label={CONTROL_LABELS.SLIDE}
        aria-valuemin={1}
        aria-valuemax={slides.length}
        aria-valuenow={moves.shownIndex + 1}
        aria-valuetext={shownSlide && `${shownSlide.title}. ${shownSlide.subtitle}`}
        style={styles.bars}
      >
        <StoriesProgressBars
          ref={bars}
          numberOfItems={slides.length}
          currIndexSv={currIndexSv}
          moveToNextWorklet={moveToNextWorklet}
          duration={slideDuration}
        />
      </View>
      <GestureDetector gesture={gesture}>
        <View style={[styles.slideArea, contentContainerStyle]}>
          {renderLogo && <View style={styles.logo}>{renderLogo()}</View>}
          <FlatList
            ref={list}
            horizontal
            pagingEnabled
            scrollEnabled={false}
            showsHorizontalScrollIndicator={false}
            data={slides}
            keyExtractor={(_, index) => `welcome-slide-${index}`}
            getItemLayout={(_, index) => ({ length: SCREEN_WIDTH, offset: SCREEN_WIDTH * index, index })}
            style={styles.list}
            renderItem={({ item, index }) => (
              <View style={styles.slide}>
                <View style={[styles.number, slideNumberStyle]}>
                  {renderSlideNumber ? (
                    renderSlideNumber(index)
                  ) : (
                    <CoreText variant="heading/64-semibold" style={styles.text}>
                      {String(index + 1).padStart(2, '0')}
                    </CoreText>
                  )}
                </View>
                <View style={styles.pictureArea}>
                  <SlideImage source={item.image} wrapperStyle={styles.pictureWrapper} imageStyle={styles.picture} />
                </View>
                <CoreText variant="heading/20-bold" style={[styles.text, styles.title, slideTitleStyle]}>
                  {item.title}
                </CoreText>
                <CoreText variant="body/16-regular" style={[styles.text, styles.subtitle, slideSubtitleStyle]}>
                  {item.subtitle}
                </CoreText>
              </View>
            )}
          />
        </View>
      </GestureDetector>
      <View style={styles.footer}>
        <ElevatedButton isFullWidth containerStyle={ctaButtonStyle} textStyle={ctaButtonTextStyle} onPress={onComplete}>
          {ctaButtonText}
        </ElevatedButton>
      </View>
    </View>
  );
}

export const createWelcomeStoriesTemplateStyles = (
  { colors, insets }: StyleContext,
  { roundImageCorners }: { roundImageCorners: boolean },
) =>
  StyleSheet.create({
    container: { flex: 1, paddingTop: insets.top + spacing['spacing-8'] },
    bars: { marginVertical: -4, paddingVertical: 4 }, // room for the ring that shows the focus
    slideArea: { flex: 1 },
    logo: { paddingHorizontal: spacing['spacing-24'], paddingTop: spacing['spacing-8'] },
    list: { flex: 1, pointerEvents: 'none' },
    slide: {
      width: SCREEN_WIDTH,
      paddingTop: 2 * spacing['spacing-16'],
      paddingHorizontal: spacing['spacing-24'],
    },
    number: { flexDirection: 'row', marginBottom: spacing['spacing-8'] },
    pictureArea: { width: '100%', alignItems: 'center' },
    pictureWrapper: { borderRadius: roundImageCorners ? radius['radius-extra-rounded'] : 0, overflow: 'hidden' },
    picture: { width: '100%', height: '100%' },
    text: { color: colors.text.inverted },
    title: { marginTop: spacing['spacing-32'] },
    subtitle: { marginTop: spacing['spacing-4'], opacity: 0.8 },
    footer: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      zIndex: 1,
      paddingHorizontal: spacing['spacing-24'],
      paddingBottom: Math.max(insets.bottom, spacing['spacing-16']),
    },
  });
