import { type ComponentRef, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { SpeakerIcon } from '@/artwork/drawings';
import { SCREEN_HEADER_MARGIN, STATUS_BAR_DEFAULT_PADDING } from '@/foundation/constants';
import { fullScreenHeight } from '@/foundation/device/screen-sizes';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor, type ColorScheme } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { useBackHandler } from '@/ui/use-back-handler';
import { useStyles } from '@/ui/use-styles';

import { useSoundSettingsHudGestureHandler } from './hud-gestures';
import { SoundSettings } from './sound-settings';

export type SoundSettingsHudHandle = { show: () => void; hide: () => void };

const MOVE = { duration: 300, easing: Easing.linear };
const MAX_PANEL_HEIGHT = 0.8 * fullScreenHeight;

/** The sound settings in a panel that slides down over a page. The page keeps it, with its sliders, for its own life. */
export function SoundSettingsHud({ ref }: { ref?: Ref<SoundSettingsHudHandle> }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const [isShown, setIsShown] = useState(false);
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);

  const activeSv = useSharedValue(0);
  const containerHeightSv = useSharedValue(0);
  const scrollRoomSv = useSharedValue(0);
  const { panGesture, scrollGesture, pullSv, resetDrag } = useSoundSettingsHudGestureHandler({
    hide,
    containerHeightSv,
    scrollRoomSv,
  });

  function show() {
    setIsShown(true);
    activeSv.set(withTiming(1, MOVE));
  }

  function finishHiding() {
    if (activeSv.get() > 0) return; // shown again in the meantime
    scrollView.current?.scrollTo({ y: 0, animated: false });
    setIsShown(false);
  }

  function resetActiveHudState() {
    'worklet';
    resetDrag();
    scheduleOnRN(finishHiding);
  }

  function hide() {
    activeSv.set(withTiming(0, MOVE, resetActiveHudState));
  }

  function measureScrollRoom(contentHeight: number, scrollY = 0) {
    scrollRoomSv.set(Math.max(0, contentHeight - MAX_PANEL_HEIGHT - scrollY));
  }

  useImperativeHandle(ref, () => ({ show, hide }));
  useBackHandler(hide, [isShown], !isShown);

  const overlayStyle = useAnimatedStyle(() => ({
    opacity: interpolate(activeSv.value, [0.6, 1], [0, 1], Extrapolation.CLAMP),
    transform: [{ translateY: -fullScreenHeight * (1 - activeSv.value) }],
  }));
  const panelStyle = useAnimatedStyle(() => ({ transform: [{ translateY: pullSv.value }] }));
  const tapAreaStyle = useAnimatedStyle(() => ({
    height: fullScreenHeight - (containerHeightSv.value + SCREEN_HEADER_MARGIN),
  }));

  return (
    <GestureDetector gesture={panGesture}>
      <Animated.View style={[styles.overlay, !isShown && styles.hidden, overlayStyle]}>
        <Animated.View
          style={[styles.panel, panelStyle]}
          onLayout={({ nativeEvent }) => containerHeightSv.set(nativeEvent.layout.height)}
        >
          <GestureDetector gesture={scrollGesture}>
            <ScrollView
              ref={scrollView}
              persistentScrollbar
              contentInsetAdjustmentBehavior="never"
              contentContainerStyle={styles.content}
              bounces={false}
              overScrollMode="never"
              scrollEventThrottle={16}
              onContentSizeChange={(_width, height) => measureScrollRoom(height)}
              onScroll={({ nativeEvent: { contentSize, contentOffset } }) =>
                measureScrollRoom(contentSize.height, contentOffset.y)
              }
            >
              <View style={styles.titleLine}>
                <SpeakerIcon fill={commonColor[colorScheme].text.primary} />
                <CorvaneText type="heading-24-semi-bold" style={styles.title}>
                  {PAGES_STRINGS['bv.PreferencesPage'].soundsLabel}
                </CorvaneText>
              </View>
              <SoundSettings />
            </ScrollView>
          </GestureDetector>
        </Animated.View>
        <Animated.View style={[styles.tapArea, tapAreaStyle]}>
          <PressableScale
            accessibilityLabel={ACTIONS_STRINGS.close}
            activeScale={1}
            onPress={hide}
            containerStyle={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    overlay: {
      position: 'absolute',
      top: 0,
      width: '100%',
      height: fullScreenHeight,
      backgroundColor: hexToRgba(commonColor.black, 0.5),
    },
    // Out of reach for keyboards and screen readers too.
    hidden: { display: 'none' },
    panel: {
      width: '100%',
      maxHeight: MAX_PANEL_HEIGHT,
      overflow: 'hidden',
      borderBottomLeftRadius: spacing.m,
      borderBottomRightRadius: spacing.m,
      backgroundColor: surfaces.surface,
    },
    content: { paddingHorizontal: spacing.xl, paddingBottom: spacing.xl },
    titleLine: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.l,
      paddingTop: SCREEN_HEADER_MARGIN + STATUS_BAR_DEFAULT_PADDING + spacing.l,
      paddingBottom: spacing.xl,
    },
    title: { color: text.primary },
    tapArea: { position: 'absolute', bottom: 0, width: '100%' },
  });
};
