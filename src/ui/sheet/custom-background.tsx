import { type ComponentProps, useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';

import { ACTIONS_STRINGS } from '@/texts/actions-strings';

type CustomBackgroundProps = {
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  backgroundOpacity: SharedValue<number>;
  /** Reads `backgroundOpacity`. */
  backgroundOpacityAnimatedStyle: ComponentProps<typeof Animated.View>['style'];
  initialBackgroundOpacity?: number;
};

/** The black veil behind a sheet, which fades in with it. */
export function CustomBackground({
  style,
  onPress,
  backgroundOpacity,
  backgroundOpacityAnimatedStyle,
  initialBackgroundOpacity = 0.5,
}: CustomBackgroundProps) {
  useEffect(() => {
    backgroundOpacity.set(withTiming(initialBackgroundOpacity));
    // oxlint-disable-next-line react/exhaustive-deps -- once, when it appears
  }, []);

  return (
    <Animated.View style={[styles.veil, style, backgroundOpacityAnimatedStyle]}>
      <Pressable
        style={styles.touchArea}
        onPress={onPress}
        accessible={onPress !== undefined}
        role={onPress && 'button'}
        accessibilityLabel={onPress && ACTIONS_STRINGS.close}
        tabIndex={-1} // the keyboard has Escape for this
      />
    </Animated.View>
  );
}

type SheetVeilProps = Omit<CustomBackgroundProps, 'backgroundOpacityAnimatedStyle'> & {
  /** Where the sheet is: -1 when closed, 0 at its first position. */
  animatedIndex: SharedValue<number>;
};

/** The veil comes and goes with its sheet, also under a finger. */
export function SheetVeil({ animatedIndex, ...props }: SheetVeilProps) {
  const { backgroundOpacity } = props;
  const fadeStyle = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.value, [-1, 0], [0, backgroundOpacity.value], Extrapolation.CLAMP),
  }));
  return <CustomBackground {...props} backgroundOpacityAnimatedStyle={fadeStyle} />;
}

const styles = StyleSheet.create({
  veil: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: 'black' },
  touchArea: { flex: 1 },
});
