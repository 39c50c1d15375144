import { addKeyboardListener, type KeyboardFrame } from '@corvane/platform/keyboard';
import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { STATUS_BAR_HEIGHT } from '@/foundation/constants';
import { isUnderAndroid11 } from '@/foundation/device/device';
import { commonColor, type ColorScheme } from '@/theme/common-color';

import { styles as getShadowPresets } from './shadow-presets';
import { useStyles } from './use-styles';

type StickyKeyboardAccessoryProps = {
  children?: ReactNode;
  /** Resting offset from the bottom edge. A negative one hides the bar until the keyboard shows. */
  startPoint?: number;
  enableShadow?: boolean;
  style?: StyleProp<ViewStyle>;
  /** On old Android versions: the window already shrinks above the keyboard. Elsewhere the bar sees for itself. */
  resizeModeEnabled?: boolean;
  /** With a "will" callback the bar moves together with the keyboard, not after it. */
  onKeyboardWillAppear?: () => void;
  onKeyboardDidAppear?: () => void;
  onKeyboardWillHide?: () => void;
  onKeyboardDidHide?: () => void;
};

const MOVE = { duration: 200, easing: Easing.bezier(0.7, 0.3, 0, 1) };
const USUAL_KEYBOARD_HEIGHT = 330;

/** A bar at the bottom of a form that stays above the keyboard. It keeps to the props of its first render. */
export function StickyKeyboardAccessoryComponent(props: StickyKeyboardAccessoryProps) {
  const { children, startPoint = -100, enableShadow = true, style } = props;
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { bottom: bottomInset } = useSafeAreaInsets();
  const [first] = useState({ ...props, startPoint, bottomInset });
  const restingOffset = first.startPoint + first.bottomInset / 4;
  const offset = useSharedValue(restingOffset);
  const offsetStyle = useAnimatedStyle(() => ({ bottom: offset.value }));
  const floor = useRef<ComponentRef<typeof View>>(null);

  useEffect(() => {
    let isUp = false;
    const moveTo = (target: number) => offset.set(withTiming(target, MOVE));

    const removeShowListener = addKeyboardListener(first.onKeyboardWillAppear ? 'will-show' : 'did-show', (frame) => {
      if (isUp) return;
      isUp = true;
      const standing = Math.max(first.startPoint, 0);
      if (isUnderAndroid11()) moveTo(standing + (first.resizeModeEnabled ? 0 : getOldAndroidLift(frame)));
      else floor.current?.measureInWindow((_x, y) => isUp && moveTo(standing + getLift(frame, y)));
      (first.onKeyboardWillAppear ?? first.onKeyboardDidAppear)?.();
    });
    const removeHideListener = addKeyboardListener(first.onKeyboardWillHide ? 'will-hide' : 'did-hide', () => {
      if (!isUp) return;
      isUp = false;
      moveTo(restingOffset);
      (first.onKeyboardWillHide ?? first.onKeyboardDidHide)?.();
    });
    return () => {
      removeShowListener();
      removeHideListener();
    };
  }, [first, restingOffset, offset]);

  return (
    <>
      <View ref={floor} style={styles.floor} collapsable={false} />
      <Animated.View
        style={[styles.bar, enableShadow && getShadowPresets(colorScheme).shadowContainer, offsetStyle, style]}
      >
        {children}
      </Animated.View>
    </>
  );
}

/** How much of the page the keyboard covers: nothing of it where the window has shrunk. */
export const getLift = ({ height = USUAL_KEYBOARD_HEIGHT, top }: KeyboardFrame, pageBottom: number) =>
  top === undefined ? height : Math.min(Math.max(pageBottom - top, 0), height);

const getOldAndroidLift = ({ height = USUAL_KEYBOARD_HEIGHT }: KeyboardFrame) => height - 2 * STATUS_BAR_HEIGHT;

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      zIndex: 10000,
      width: '100%',
      alignItems: 'center',
      alignSelf: 'center',
      backgroundColor: commonColor[colorScheme].surfaces.surface,
    },
    floor: { position: 'absolute', bottom: 0, height: 0 },
  });
