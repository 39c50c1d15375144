import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { PauseSvg, PlaySvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';

type FadeButtonProps = {
  /** Whether the film plays. */
  state: boolean;
  /** Shows the control without a touch, up to the end of the next one. */
  visibilityState: boolean;
  /** Of the touch area. */
  styleForeground: StyleProp<ViewStyle>;
  /** Of the disc around the sign. */
  styleBackground: StyleProp<ViewStyle>;
  onPress: () => void;
  disabled: boolean;
};

const { play, pause } = PAGES_STRINGS['bv.VideoPage'];
const ICON = { width: 48, height: 48, fill: commonColor.light.text.inverted };

/** Plays and pauses wherever the film is touched, and shows itself only then. */
export function FadeButton(props: FadeButtonProps) {
  const { state, visibilityState, styleForeground, styleBackground, onPress, disabled } = props;
  const opacity = useSharedValue(visibilityState ? 1 : 0);
  const fadeStyle = useAnimatedStyle(() => ({ opacity: opacity.value }));
  const isKept = useRef(visibilityState);
  useEffect(() => {
    if (!visibilityState) return;
    isKept.current = true;
    opacity.set(1);
  }, [visibilityState, opacity]);

  function pressIn() {
    onPress();
    if (!isKept.current) opacity.set(withTiming(1, { duration: 150 }));
  }
  function pressOut() {
    isKept.current = false;
    opacity.set(withDelay(250, withTiming(0, { duration: 250 })));
  }

  return (
    <TouchableOpacity
      activeOpacity={1}
      accessibilityRole="button"
      accessibilityLabel={state ? pause : play}
      disabled={disabled}
      onPressIn={pressIn}
      onPressOut={pressOut}
      // A screen reader's press has no beginning.
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={onPress}
      style={[styles.area, styleForeground]}
    >
      <Animated.View style={[styles.disc, styleBackground, fadeStyle]}>
        {state ? <PauseSvg {...ICON} /> : <PlaySvg {...ICON} />}
      </Animated.View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  disc: { alignItems: 'center', justifyContent: 'center' },
});
