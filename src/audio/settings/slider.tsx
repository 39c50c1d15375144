import { getSliderProps } from '@corvane/core-components/utilities/slider-props';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture, useSimultaneousGestures, useTapGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { useStyles } from '@/ui/use-styles';

export type SliderProps = {
  /** Where the thumb starts. After that only the user moves it. */
  initialValue: number;
  minimumValue: number;
  maximumValue: number;
  /** The thumb stops only at multiples of it above the minimum; without it, anywhere. */
  step?: number;
  /** At every move of the thumb, while it moves. */
  onValueChange: (value: number) => void;
  accessibilityLabel: string;
  /** The value as a listener would say it. */
  valueText: string;
};

const THUMB = 24;
const TOUCH_MARGIN = { vertical: 8 };
const SIDEWAYS: [number, number] = [-4, 4];
const UPWARDS: [number, number] = [-10, 10];
/** Of the way, for one key press or one gesture of a screen reader. */
const NUDGE = 0.1;

export function Slider({
  initialValue,
  minimumValue,
  maximumValue,
  step = 0,
  onValueChange,
  accessibilityLabel,
  valueText,
}: SliderProps) {
  const { styles } = useStyles(createStyleSheet);
  const range = maximumValue - minimumValue;
  const stepShare = step / range;
  const share = useSharedValue((initialValue - minimumValue) / range);
  const width = useSharedValue(0);

  function moveTo(wantedShare: number) {
    'worklet';
    const held = Math.min(1, Math.max(0, wantedShare));
    const next = stepShare > 0 ? Math.round(held / stepShare) * stepShare : held;
    if (next === share.value) return;
    share.value = next;
    scheduleOnRN(onValueChange, minimumValue + next * range);
  }

  const follow = ({ x }: { x: number }) => {
    'worklet';
    moveTo((x - THUMB / 2) / (width.value - THUMB));
  };
  // Sideways only, so that the page below still scrolls. Browsers have to be told, and forget what the detector says.
  const touchAction = 'pan-y';
  const slide = {
    touchAction,
    hitSlop: TOUCH_MARGIN,
    activeOffsetX: SIDEWAYS,
    failOffsetY: UPWARDS,
    onActivate: follow,
    onUpdate: follow,
  };
  const press = { touchAction, hitSlop: TOUCH_MARGIN, onActivate: follow };
  const pan = usePanGesture(slide);
  const tap = useTapGesture(press);
  const gestures = useSimultaneousGestures(pan, tap);

  const nudge = (direction: number) => moveTo(share.get() + direction * (stepShare || NUDGE));
  const thumbStyle = useAnimatedStyle(() => ({ transform: [{ translateX: share.value * (width.value - THUMB) }] }));
  const fillStyle = useAnimatedStyle(() => ({ width: share.value * (width.value - THUMB) + THUMB / 2 }));

  return (
    <GestureDetector gesture={gestures}>
      <View
        style={styles.touchArea}
        onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
        accessibilityLabel={accessibilityLabel}
        aria-valuetext={valueText}
        {...getSliderProps(nudge)}
      >
        <View style={styles.track} />
        <Animated.View style={[styles.track, styles.fill, fillStyle]} />
        <Animated.View style={[styles.thumb, thumbStyle]} />
      </View>
    </GestureDetector>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { primary } = commonColor[colorScheme].text;
  const isLight = colorScheme === 'light';
  const track = isLight ? '#00000011' : hexToRgba(primary, 0.2);
  const fill = isLight ? '#21324C99' : hexToRgba(primary, 0.6);
  return StyleSheet.create({
    touchArea: { flex: 1, height: 32, justifyContent: 'center' },
    track: { position: 'absolute', width: '100%', height: 4, borderRadius: 2, backgroundColor: track },
    fill: { backgroundColor: fill },
    thumb: {
      width: THUMB,
      height: THUMB,
      borderRadius: THUMB / 2,
      backgroundColor: commonColor.light.surfaces.top,
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
    },
  });
};
