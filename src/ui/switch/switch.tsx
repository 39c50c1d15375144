import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { chooseByColorScheme } from '@/foundation/color-functions';
import { commonColor, type ColorScheme } from '@/theme/common-color';

import { HitArea } from '../buttons/hit-area';
import { getSpaceKeyProps } from '../buttons/space-key';
import { useStyles } from '../use-styles';
import { SWITCH_CIRCLE_END, SWITCH_CIRCLE_START, SWITCH_DIMENSIONS } from './switch-dimensions';

type SwitchProps = {
  value: boolean;
  /** Called after a tap has flipped the switch. */
  onToggle?: () => void;
  /** Of the track when on. */
  enabledColorProp?: string;
  accessibilityLabel?: string;
};

const KNOB_MOVE = { duration: 200 };
const TRACK_FADE = { duration: 300, easing: Easing.linear };
const TOUCH_MARGIN = { top: 6, bottom: 6 };

/** Flips at once when tapped, whatever its owner makes of it, and silently when `value` changes. */
export function Switch({ value, onToggle, enabledColorProp, accessibilityLabel }: SwitchProps) {
  const { colorScheme } = useStyles();
  const [isOn, setIsOn] = useState(value);
  const [seenValue, setSeenValue] = useState(value);
  if (seenValue !== value) {
    setSeenValue(value);
    setIsOn(value);
  }

  const trackColor = isOn ? (enabledColorProp ?? getEnabledColor(colorScheme)) : commonColor[colorScheme].text.disabled;
  const knobOffset = isOn ? SWITCH_CIRCLE_END : SWITCH_CIRCLE_START;
  const trackStyle = useAnimatedStyle(() => ({ backgroundColor: withTiming(trackColor, TRACK_FADE) }));
  const knobStyle = useAnimatedStyle(() => ({ transform: [{ translateX: withTiming(knobOffset, KNOB_MOVE) }] }));

  function toggle() {
    setIsOn((wasOn) => !wasOn);
    AppVibrations.triggerLightVibration();
    onToggle?.();
  }

  return (
    <Pressable
      role="switch"
      aria-checked={isOn}
      accessibilityLabel={accessibilityLabel}
      hitSlop={TOUCH_MARGIN}
      style={styles.touchArea}
      onPress={toggle}
      {...getSpaceKeyProps(toggle)}
    >
      <HitArea slop={TOUCH_MARGIN} />
      <Animated.View style={[styles.track, trackStyle]}>
        <Animated.View
          style={[styles.knob, { backgroundColor: commonColor[colorScheme].surfaces.background }, knobStyle]}
        />
      </Animated.View>
    </Pressable>
  );
}

const getEnabledColor = (colorScheme: ColorScheme) =>
  chooseByColorScheme({
    colorScheme,
    lightOption: commonColor.dark.surfaces.top,
    darkOption: commonColor.light.surfaces.top,
  });

const { circle, ...track } = SWITCH_DIMENSIONS;

const styles = StyleSheet.create({
  touchArea: { width: track.width },
  track: { ...track, justifyContent: 'center' },
  knob: circle,
});
