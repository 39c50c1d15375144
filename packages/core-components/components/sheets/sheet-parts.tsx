import { moveFocusInto } from '@corvane/platform/dialog-focus';
import { addHardwareBackListener } from '@corvane/platform/hardware-back';
import {
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
  useBottomSheet,
} from '@gorhom/bottom-sheet';
import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { radius } from '../../tokens/spacing';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** The library would make the whole sheet one control, and hide the buttons in it from the screen reader. */
export const noControl = { accessible: false, accessibilityLabel: null, accessibilityRole: null } as const;

export function SheetBackdrop({ animatedIndex }: BottomSheetBackdropProps) {
  const { close } = useBottomSheet();
  const fadeStyle = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 0.5], Extrapolation.CLAMP),
    pointerEvents: animatedIndex.get() > -1 ? 'auto' : 'none',
  }));
  return (
    <AnimatedPressable accessible={false} tabIndex={-1} onPress={() => close()} style={[styles.backdrop, fadeStyle]} />
  );
}

export const SheetBackground = ({ style }: BottomSheetBackgroundProps) => <View style={[styles.background, style]} />;

export const SheetBar = ({ indicatorStyle }: BottomSheetHandleProps & { indicatorStyle?: StyleProp<ViewStyle> }) => (
  <View style={styles.handle}>
    <Animated.View style={[styles.bar, indicatorStyle]} />
  </View>
);

type SheetDialogProps = { title?: string; isLocked?: boolean; children: ReactNode };

/** What an open sheet holds: the focus goes into it and back, and the back button closes the sheet, not the page. */
export function SheetDialog({ title, isLocked = false, children }: SheetDialogProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const { close } = useBottomSheet();
  const goBack = useEffectEvent(() => {
    if (!isLocked) close();
    return true;
  });

  useEffect(() => moveFocusInto(view.current), []);
  useEffect(() => addHardwareBackListener(() => goBack()), []);
  return (
    <View ref={view} role="dialog" aria-modal aria-label={title} tabIndex={-1} style={styles.dialog}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#000000' },
  background: {
    borderTopLeftRadius: radius['radius-extra-rounded'],
    borderTopRightRadius: radius['radius-extra-rounded'],
    pointerEvents: 'none',
  },
  handle: { padding: 10 },
  bar: { alignSelf: 'center', width: 30, height: 4, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  dialog: { flexGrow: 1, outlineStyle: 'solid', outlineWidth: 0 },
});
