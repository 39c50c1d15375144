import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { changeOpacityOfRgba, chooseByColorScheme, hexToRgba } from '@/foundation/color-functions';
import { STATUS_BAR_HEIGHT } from '@/foundation/constants';
import { isUnderAndroid11 } from '@/foundation/device/device';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { useStyles } from '@/ui/use-styles';

import { SwipeableToast } from './swipeable-toast';

/** What every kind of toast hands on to its pill. */
export type ToastTouches = { onSwipe?: () => void; onSingleTap?: () => void };

type BaselineToastProps = ToastTouches & { children: ReactNode; style?: StyleProp<ViewStyle> };

/** The pill that every toast is drawn in. */
export function BaselineToast({ children, style, onSwipe, onSingleTap }: BaselineToastProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <SwipeableToast onSwipe={onSwipe} onSingleTap={onSingleTap} swipeDisabled={!onSwipe}>
      <View style={[styles.pill, style]}>{children}</View>
    </SwipeableToast>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { top, underground } = commonColor[colorScheme].surfaces;
  return StyleSheet.create({
    pill: {
      flexDirection: 'row',
      marginHorizontal: spacing.m,
      marginTop: spacing.m + (isUnderAndroid11() ? 0 : STATUS_BAR_HEIGHT),
      padding: spacing.m,
      borderRadius: 42,
      borderWidth: 1,
      borderColor: chooseByColorScheme({
        colorScheme,
        lightOption: underground,
        darkOption: changeOpacityOfRgba(hexToRgba(underground), 0.25),
      }),
      backgroundColor: top,
      overflow: 'hidden',
    },
  });
};
