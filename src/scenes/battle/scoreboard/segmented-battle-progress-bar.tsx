import { memo, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withSpring } from 'react-native-reanimated';

import type { QuestionResult } from '@/scenes/quiz/match/match-state';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

export type SegmentedBattleProgressBarHandle = {
  /** Nothing happens for an index without a segment. */
  triggerSegmentAnimation: (index: number) => void;
};

type SegmentedBattleProgressBarProps = {
  ref?: Ref<SegmentedBattleProgressBarHandle>;
  /** One for each question. */
  segments: QuestionResult[];
  /** Without it no segment is marked. */
  currentIndex?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The questions of a match and how the reader did in them. */
export const SegmentedBattleProgressBar = memo(function SegmentedBattleProgressBar({
  ref,
  segments,
  currentIndex,
  containerStyle,
}: SegmentedBattleProgressBarProps) {
  const items = useRef<(SegmentHandle | null)[]>([]);
  useImperativeHandle(
    ref,
    () => ({ triggerSegmentAnimation: (index) => items.current[index]?.triggerPopAnimation() }),
    [],
  );
  return (
    <View style={[styles.row, containerStyle]}>
      {segments.map((result, index) => (
        <SegmentedBattleProgressBarItem
          key={index}
          ref={(item) => void (items.current[index] = item)}
          state={index === currentIndex && result === 'unanswered' ? 'current' : result}
        />
      ))}
    </View>
  );
});

type SegmentState = QuestionResult | 'current';

type SegmentHandle = { triggerPopAnimation: (direction?: 'up' | 'down') => void };

const COLORS: Record<SegmentState, string> = {
  correct: commonColor.dark.success.primary,
  incorrect: commonColor.dark.error.primary,
  current: commonColor.dark.text.disabled,
  unanswered: commonColor.white,
};

const SPRING = { duration: 300 };
const POP_SCALE = 1.4;
const POP_HEIGHT = 3;

/** Pops downwards by itself when its question begins. */
function SegmentedBattleProgressBarItem({ ref, state }: { ref: Ref<SegmentHandle>; state: SegmentState }) {
  const scale = useSharedValue(1);
  const translateY = useSharedValue(0);
  const popStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: translateY.value }, { scale: scale.value }],
  }));

  const [handle] = useState<SegmentHandle>(() => ({
    triggerPopAnimation(direction = 'up') {
      const jump = direction === 'up' ? -POP_HEIGHT : POP_HEIGHT;
      scale.set(withSequence(withSpring(POP_SCALE, SPRING), withSpring(1, SPRING)));
      translateY.set(withSequence(withSpring(jump, SPRING), withSpring(0, SPRING)));
    },
  }));
  useImperativeHandle(ref, () => handle, [handle]);

  const previousState = useRef(state);
  useEffect(() => {
    if (state === 'current' && previousState.current !== 'current') handle.triggerPopAnimation('down');
    previousState.current = state;
  }, [state, handle]);

  return <Animated.View style={[styles.segment, { backgroundColor: COLORS[state] }, popStyle]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: spacing.xxs },
  segment: { flex: 1, height: spacing.xxs, borderBottomLeftRadius: 2, borderBottomRightRadius: 2 },
});
