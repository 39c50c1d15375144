import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CrosshairSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { allColors } from '@/theme/all-colors';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';

type ReturnToLastButtonProps = {
  visible: boolean;
  onPress: () => void;
  /** The height of the footer that it stands on. */
  bottomOffset: SharedValue<number>;
  style?: ComponentProps<typeof Animated.View>['style'];
};

/** Leads back to the node that is next. */
export function ReturnToLastButton({ visible, onPress, bottomOffset, style }: ReturnToLastButtonProps) {
  const { bottom } = useSafeAreaInsets();
  const placeStyle = useAnimatedStyle(() => ({ bottom: bottomOffset.value + bottom + spacing.m }));
  const [isPressed, setIsPressed] = useState(false);
  if (!visible) return null;
  return (
    <Animated.View style={[styles.place, placeStyle, style]}>
      <PressableScale
        accessibilityLabel={PAGES_STRINGS['bv.PathPage'].returnToProgress}
        onPress={onPress}
        onPressCallback={setIsPressed}
        style={[styles.button, isPressed && styles.pressed]}
      >
        <CrosshairSvg />
      </PressableScale>
    </Animated.View>
  );
}

const SIZE = 64;

const styles = StyleSheet.create({
  place: { position: 'absolute', left: spacing.xl, zIndex: 100 },
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: allColors.gray[200],
    backgroundColor: commonColor.white,
    boxShadow: '0px 4px 8px rgba(0, 0, 0, 0.15)',
  },
  pressed: { backgroundColor: allColors.gray[100] },
});
