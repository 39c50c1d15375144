/*
 * Draws one pressable answer tile and turns its state into colours, a gradient and the question of
 * whether it can be pressed. The colour overrides among the props end up in colorProps and go,
 * with the scheme, the state and the presence of an icon, to getTileColors, whose three results
 * paint the background, the border and the text. A press vibrates and then calls onPress. The tile
 * doesn't remember that it was pressed, so a highlight appears only when the caller passes another
 * state.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { QUIZ_TILE_STATE_COLORS } from '@/theme/quiz-tile-state-colors';
import { borderRadius, spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { ShadowContainer } from '@/ui/shadow-container';
import { useStyles } from '@/ui/use-styles';

import type { QuizContextKind, QuizTileState } from '../quiz-types';
import { getTileColors, type QuizTileColorProps } from './quiz-tile-colors';

export type QuizTileButtonProps = QuizTileColorProps & {
  text: string;
  state?: QuizTileState;
  disabled?: boolean;
  onPress?: () => void;
  /** Makes it a timeline tile, with the colours of one. */
  icon?: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
  /** Only as high as a short screen allows when there are many. */
  isLow?: boolean;
  testID?: string;
  /** Changes nothing here; callers may pass all that they know. */
  quizContext?: QuizContextKind;
};

/**
 * quizContext is named here so that it stays out of the rest object and isn't passed to
 * getTileColors as if it were a colour.
 */
export function QuizTileButton({
  text,
  state = 'default',
  disabled = false,
  onPress,
  icon,
  containerStyle,
  isLow = false,
  testID,
  quizContext: _quizContext,
  ...colorProps
}: QuizTileButtonProps) {
  const { colorScheme } = useStyles();
  // Selected, correct and incorrect all count as highlighted. That blocks further presses even if
  // disabled is false, and shows the gradient on tiles without an icon.
  const isHighlighted = state !== 'default';
  // The presence of an icon decides which overrides are read: with one, timelineTextColor applies
  // and textColor is ignored.
  const colors = getTileColors({ ...colorProps, colorScheme, state, hasIcon: Boolean(icon) });

  // The vibration comes first and doesn't depend on onPress, so a tile without a handler still
  // answers the touch.
  function press() {
    AppVibrations.triggerMediumVibration();
    onPress?.();
  }

  // The gradient comes before the content and fills the tile, so it covers the background colour
  // while the text stays on top.
  return (
    <PressableScale
      damping={2}
      stiffness={100}
      overshootClamping={false}
      activeScale={0.8}
      disabled={disabled || isHighlighted}
      onPress={press}
      containerStyle={containerStyle}
      testID={testID}
    >
      <ShadowContainer
        borderColor={colors.border}
        contentContainerStyle={[styles.tile, isLow && styles.lowTile, { backgroundColor: colors.background }]}
      >
        {isHighlighted && !icon && (
          <LinearGradient
            colors={QUIZ_TILE_STATE_COLORS.selectedGradient}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={StyleSheet.absoluteFill}
          />
        )}
        <View style={[styles.content, icon && styles.rowContent]}>
          {icon}
          <CorvaneText
            type="heading-16-semi-bold"
            style={[icon ? styles.textBesideIcon : styles.text, { color: colors.text }]}
          >
            {text}
          </CorvaneText>
        </View>
      </ShadowContainer>
    </PressableScale>
  );
}

/**
 * lowTile follows tile in the style array, so its minimum of 60 replaces the 96. Both are only
 * minimums: a long text still makes the tile grow.
 */
const styles = StyleSheet.create({
  tile: { minHeight: 96, borderRadius: borderRadius.medium, borderWidth: 3 },
  lowTile: { minHeight: 60 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.m },
  rowContent: { flexDirection: 'row', justifyContent: 'flex-start', gap: spacing.m },
  text: { textAlign: 'center' },
  textBesideIcon: { flex: 1, textAlign: 'left' },
});
