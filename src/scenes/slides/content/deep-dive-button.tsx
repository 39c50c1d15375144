import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { CloseThickSvg, DeepDiveButtonSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { PRIMARY_BUTTON_HEIGHT } from '@/ui/buttons/page-paddings';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { useStyles } from '@/ui/use-styles';

const { deepDive } = PAGES_STRINGS['bv.StoryPage'];

type DeepDiveButtonProps = {
  isOpen: boolean;
  /** From 0, out of sight, to 1. */
  progress: SharedValue<number>;
  rotation: SharedValue<number>;
  disabled: boolean;
  onPress: () => void;
};

/** Turns into a cross while the deep dive is open. */
export function DeepDiveButton({ isOpen, progress, rotation, disabled, onPress }: DeepDiveButtonProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const transitionProgress = useSharedValue(isOpen ? 1 : 0);
  useEffect(() => {
    transitionProgress.set(withTiming(isOpen ? 1 : 0, { duration: 400 }));
  }, [isOpen, transitionProgress]);

  const slotStyle = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateX: interpolate(progress.value, [0, 1], [-60, 0], Extrapolation.CLAMP) }],
  }));
  const turnStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.value}deg` }] }));
  const openStyle = useAnimatedStyle(() => ({
    opacity: interpolate(transitionProgress.value, [0, 0.5], [1, 0], Extrapolation.CLAMP),
  }));
  const closeStyle = useAnimatedStyle(() => ({
    opacity: interpolate(transitionProgress.value, [0.5, 1], [0, 1], Extrapolation.CLAMP),
  }));

  return (
    <Animated.View style={[styles.square, slotStyle]}>
      <Animated.View style={turnStyle}>
        <PressableScale
          accessibilityLabel={isOpen ? deepDive.close : deepDive.open}
          aria-expanded={isOpen}
          disabled={disabled}
          onPress={onPress}
          style={[styles.square, styles.clip]}
        >
          <Animated.View style={[styles.layer, openStyle]}>
            <DeepDiveButtonSvg />
          </Animated.View>
          <Animated.View style={[styles.layer, styles.close, closeStyle]}>
            <View style={styles.ring} />
            <CloseThickSvg width={24} height={24} stroke={commonColor[colorScheme].text.inverted} />
          </Animated.View>
        </PressableScale>
      </Animated.View>
    </Animated.View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  const round = { borderRadius: PRIMARY_BUTTON_HEIGHT / 2 };
  const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
  return StyleSheet.create({
    square: { width: PRIMARY_BUTTON_HEIGHT, height: PRIMARY_BUTTON_HEIGHT },
    clip: { overflow: 'hidden' },
    layer: { ...fill, alignItems: 'center', justifyContent: 'center' },
    close: { ...round, backgroundColor: text.primary },
    ring: { ...fill, ...round, margin: 3, borderWidth: 3, borderBottomWidth: 4, borderColor: text.secondary },
  });
};
