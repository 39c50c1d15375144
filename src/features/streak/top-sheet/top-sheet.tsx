import { createContext, type ReactNode, type Ref, type RefObject, use, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { SCREEN_HEADER_MARGIN } from '@/foundation/constants';
import { fullScreenHeight } from '@/foundation/utilities';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import type { TopSheetHandle } from '@/ui/root-tabs/root-tabs-context';
import { useStyles } from '@/ui/use-styles';

import { NONE, useTopSheetGestureHandler } from './use-top-sheet-gesture-handler';

export type TopSheetContent = Parameters<TopSheetHandle['show']>[0]['content'] | undefined;

type TopSheetProps = {
  children?: ReactNode;
  setContent: (content: TopSheetContent) => void;
  contentRef: RefObject<TopSheetContent>;
  ref?: Ref<TopSheetHandle>;
};

const SLIDE = { duration: 300, easing: Easing.linear };

/** The drag that closes the sheet: a list in the panel may ask it to wait. */
const TopSheetPanContext = createContext<PanGesture | undefined>(undefined);
export const useTopSheetPan = () => use(TopSheetPanContext);

/** Slides down over the screen from its top edge. The other way round it closes: by a fling, or a tap below the panel. */
export function TopSheet({ children, setContent, contentRef, ref }: TopSheetProps) {
  const { styles } = useStyles(createStyleSheet);
  const activeSv = useSharedValue(0);
  const containerHeightSv = useSharedValue(0);
  const translateYSv = useSharedValue(0);
  const gestureStartYSv = useSharedValue(0);
  const exitAnimationStartSv = useSharedValue(NONE);
  const exitAnimationTranslateVs = useSharedValue(NONE);
  const isClosing = useRef(false);

  function clear() {
    isClosing.current = false;
    setContent(undefined);
  }
  function hide() {
    if (isClosing.current || !contentRef.current) return;
    isClosing.current = true;
    activeSv.set(
      withTiming(0, SLIDE, () => {
        translateYSv.value = 0;
        gestureStartYSv.value = 0;
        exitAnimationStartSv.value = NONE;
        exitAnimationTranslateVs.value = NONE;
        scheduleOnRN(clear);
      }),
    );
  }
  function show({ content }: { content: TopSheetContent }) {
    if (isClosing.current) return;
    if (contentRef.current) return hide();
    setContent(content);
    activeSv.set(withTiming(1, SLIDE));
  }
  useImperativeHandle(ref, () => ({ show, hide }));

  const { panGesture, tapGesture } = useTopSheetGestureHandler({
    hide,
    containerHeightSv,
    gestureStartYSv,
    translateYSv,
    exitAnimationStartSv,
    exitAnimationTranslateVs,
  });
  const layerStyle = useAnimatedStyle(() => ({
    opacity: interpolate(activeSv.value, [0.6, 1], [0, 1], Extrapolation.CLAMP),
    transform: [{ translateY: -fullScreenHeight * (1 - activeSv.value) }],
  }));
  const panelStyle = useAnimatedStyle(() => {
    const offset = exitAnimationTranslateVs.value;
    return { transform: [{ translateY: offset === NONE ? withTiming(0) : offset }] };
  });
  const tapAreaStyle = useAnimatedStyle(() => ({ top: containerHeightSv.value + SCREEN_HEADER_MARGIN }));

  return (
    <GestureDetector gesture={panGesture}>
      <Animated.View style={[styles.layer, layerStyle]}>
        {children && (
          <GestureDetector gesture={tapGesture}>
            <Animated.View
              accessible
              accessibilityRole="button"
              accessibilityLabel={ACTIONS_STRINGS.close}
              style={[styles.tapArea, tapAreaStyle]}
            />
          </GestureDetector>
        )}
        <Animated.View
          onLayout={({ nativeEvent }) => containerHeightSv.set(nativeEvent.layout.height)}
          style={[styles.panel, panelStyle]}
        >
          <TopSheetPanContext value={panGesture}>
            <View accessibilityViewIsModal>{children}</View>
          </TopSheetPanContext>
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    layer: {
      position: 'absolute',
      top: 0,
      left: 0,
      width: '100%',
      height: fullScreenHeight,
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    },
    tapArea: { position: 'absolute', right: 0, bottom: 0, left: 0 },
    panel: {
      width: '100%',
      borderBottomLeftRadius: spacing.m,
      borderBottomRightRadius: spacing.m,
      backgroundColor: commonColor[colorScheme].surfaces.surface,
      overflow: 'hidden',
    },
  });
