import type { DeepDive } from '@corvane/contract/slide';
import { type default as BottomSheet, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  SlideInDown,
  SlideOutDown,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { DeepDiveSectionLabelSvg } from '@/artwork/drawings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { getPageBottomPaddingAndButtonHeight } from '@/ui/buttons/page-paddings';
import { CorvaneText } from '@/ui/corvane-text';
import { HtmlText } from '@/ui/html/html-text';
import { SceneSheet } from '@/ui/sheet/scene-sheet';
import { useStyles } from '@/ui/use-styles';

import { ExitingView } from '../exiting-view';
import { useSlidesSceneContext } from '../slides-scene-context';
import { SHEET_HEIGHTS } from './illustration-layout';

/** The button's rings are under way by then. */
const SHOW_DELAY = 150;
const HOP = { delay: 50, height: -30, duration: 300 };
const CLOSED = -1;
const CORNERS = { borderTopLeftRadius: 24, borderTopRightRadius: 24 };
const EASE_OUT = Easing.bezier(0, 0, 0.58, 1);
const EASE_IN = Easing.bezier(0.42, 0, 1, 1);

type DeepDiveBottomSheetProps = {
  deepDive: DeepDive;
  isOpen: boolean;
  /** Also when the sheet was closed by its owner. */
  onClose: () => void;
};

/** A longer text, told while it shows. */
export function DeepDiveBottomSheet({ deepDive, isOpen, onClose }: DeepDiveBottomSheetProps) {
  const { styles } = useStyles(createStyleSheet);
  const { playDeepDive } = useSlidesSceneContext();
  const sheet = useRef<BottomSheet>(null);
  const [position, setPosition] = useState(CLOSED);
  const translateY = useSharedValue(0);
  const hopStyle = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.value }] }));

  const showSheet = useEffectEvent(() => {
    sheet.current?.snapToIndex(0);
    playDeepDive();
    const up = withTiming(HOP.height, { duration: HOP.duration, easing: EASE_OUT });
    const down = withTiming(0, { duration: HOP.duration, easing: Easing.inOut(Easing.quad) });
    translateY.set(withDelay(HOP.delay, withSequence(up, down)));
  });
  useEffect(() => {
    if (!isOpen) {
      sheet.current?.close();
      return undefined;
    }
    const timer = setTimeout(() => showSheet(), SHOW_DELAY);
    return () => clearTimeout(timer);
  }, [isOpen]);

  function handleSheetChanges(next: number) {
    setPosition(next);
    if (next === CLOSED && position !== CLOSED) onClose();
  }

  return (
    <ExitingView
      entering={SlideInDown.duration(300).easing(EASE_OUT)}
      exiting={SlideOutDown.duration(300).easing(EASE_IN)}
      style={[StyleSheet.absoluteFill, { pointerEvents: position === CLOSED ? 'none' : 'auto' }]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, hopStyle]}>
        <SceneSheet
          ref={sheet}
          index={CLOSED}
          snapPoints={[SHEET_HEIGHTS.full]}
          animateOnMount={false}
          enablePanDownToClose
          backgroundStyle={CORNERS}
          style={styles.shadow}
          onChange={handleSheetChanges}
        >
          <BottomSheetScrollView contentContainerStyle={styles.scroll}>
            <View style={styles.text}>
              <View style={styles.titleRow}>
                <DeepDiveSectionLabelSvg />
                <CorvaneText type="heading-16-bold" role="heading" style={styles.title}>
                  {deepDive.title}
                </CorvaneText>
              </View>
              <View style={styles.description}>
                <HtmlText htmlString={deepDive.description_html} />
              </View>
            </View>
            <View style={styles.roomForFooter} />
          </BottomSheetScrollView>
        </SceneSheet>
      </Animated.View>
    </ExitingView>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    shadow: {
      ...CORNERS,
      shadowColor: commonColor.black,
      shadowOffset: { width: 0, height: -3 },
      shadowOpacity: 0.1,
      shadowRadius: 3,
      elevation: 8,
    },
    scroll: { paddingHorizontal: spacing.xxxl },
    text: { marginVertical: spacing.m },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, marginBottom: spacing.xs },
    title: { flex: 1, lineHeight: scaleToFontSettings(24), color: text.primary },
    description: { marginVertical: spacing.m },
    roomForFooter: { height: getPageBottomPaddingAndButtonHeight(insets.bottom) },
  });
};
