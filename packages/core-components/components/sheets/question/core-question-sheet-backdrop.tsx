import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { useStyles } from '../../../hooks/use-styles';
import { palettes, type ThemeName } from '../../../tokens/palettes';
import { spacing } from '../../../tokens/spacing';
import { CoreQuestionBubble } from './core-question-bubble';

export const QUESTION_SHEET_CONSTANTS = {
  /** How far the mascot reaches below the sheet's upper edge. */
  MASCOT_ABOVE_SHEET: 80,
  QUESTION_ABOVE_MASCOT: 80,
};
const { MASCOT_ABOVE_SHEET, QUESTION_ABOVE_MASCOT } = QUESTION_SHEET_CONSTANTS;

type CoreQuestionSheetBackdropProps = {
  question?: string;
  /** From -1 (closed) to 0 (open). */
  animatedIndex: SharedValue<number>;
  /** Of the sheet's upper edge, from the top of the screen. */
  animatedPosition: SharedValue<number>;
  mascotSize: number;
  mascotImageSource?: ImageSourcePropType;
  theme?: ThemeName;
  /** Above the dimmed page, below mascot and question. */
  overlayContent?: ReactNode;
};

/** The page dimmed, and a mascot that rises with the sheet and asks the question. */
export function CoreQuestionSheetBackdrop({
  question,
  animatedIndex,
  animatedPosition,
  mascotSize,
  mascotImageSource,
  theme,
  overlayContent,
}: CoreQuestionSheetBackdropProps) {
  const { styles } = useStyles(createQuestionSheetBackdropStyles, theme);
  const fadeStyle = useAnimatedStyle(() => ({ opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 1]) }));
  const groupStyle = useAnimatedStyle(() => ({ top: animatedPosition.get() - mascotSize + MASCOT_ABOVE_SHEET }));

  return (
    <Animated.View style={[styles.backdropContainer, fadeStyle]}>
      <View style={styles.backdropOverlay} />
      {overlayContent}
      <Animated.View style={[styles.floatingGroup, groupStyle]}>
        <View style={[styles.questionContainer, { bottom: mascotSize - MASCOT_ABOVE_SHEET + QUESTION_ABOVE_MASCOT }]}>
          {!!question && <CoreQuestionBubble question={question} theme={theme} />}
        </View>
        {!!mascotImageSource && (
          <Image
            source={mascotImageSource}
            resizeMode="contain"
            style={[styles.mascot, { width: mascotSize, height: mascotSize }]}
          />
        )}
      </Animated.View>
    </Animated.View>
  );
}

export const createQuestionSheetBackdropStyles = () =>
  StyleSheet.create({
    backdropContainer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
    backdropOverlay: { ...StyleSheet.absoluteFill, backgroundColor: palettes.black, opacity: 0.6 },
    floatingGroup: { position: 'absolute', left: 0, right: 0, alignItems: 'flex-end' },
    questionContainer: {
      position: 'absolute',
      left: 0,
      right: 0,
      zIndex: 10,
      alignItems: 'center',
      paddingHorizontal: spacing['screen-padding-x'],
    },
    mascot: { marginRight: -spacing['spacing-48'] },
  });
