import { type ReactNode, useEffect } from 'react';
import { ActivityIndicator, type ColorValue, type StyleProp, type TextStyle, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { spacing } from '../../tokens/spacing';
import type { CoreTextVariant } from '../../tokens/typography';
import { CoreText } from '../core-text';
import { withIconProps } from '../with-icon-props';
import {
  type createElevatedButtonStyles,
  ELEVATED_BUTTON_ACTIVITY_INDICATOR_SIZE,
  ELEVATED_BUTTON_LOADER_BOX_SIZE,
} from './elevated-button-styles';

type ElevatedButtonContentProps = {
  children?: ReactNode;
  styles: ReturnType<typeof createElevatedButtonStyles>;
  icon?: ReactNode;
  iconColor: ColorValue;
  isLoading: boolean;
  textVariant?: CoreTextVariant;
  textStyle: StyleProp<TextStyle>;
};

/** Icon, label and spinner. The spinner takes the place of a lone icon, and grows in beside a label. */
export function ElevatedButtonContent({
  children,
  styles,
  icon,
  iconColor,
  isLoading,
  textVariant = 'cta/18-extrabold',
  textStyle,
}: ElevatedButtonContentProps) {
  const loading = useSharedValue(isLoading ? 1 : 0);
  useEffect(() => {
    loading.set(withTiming(isLoading ? 1 : 0, { duration: 250 }));
  }, [isLoading, loading]);

  const iconStyle = useAnimatedStyle(() => ({ opacity: 1 - loading.get() }));
  const spinnerStyle = useAnimatedStyle(() => ({ opacity: loading.get() }));
  const boxStyle = useAnimatedStyle(() => ({
    opacity: loading.get(),
    width: loading.get() * ELEVATED_BUTTON_LOADER_BOX_SIZE,
    marginLeft: loading.get() * spacing['spacing-8'],
  }));

  const tintedIcon = withIconProps(icon, { color: iconColor });
  const spinner = (
    // The button itself says that it is busy.
    <View aria-hidden>
      <ActivityIndicator
        // Turning unseen, it would make a browser draw the page again at every frame.
        animating={isLoading}
        hidesWhenStopped={false}
        size={ELEVATED_BUTTON_ACTIVITY_INDICATOR_SIZE}
        color={iconColor}
      />
    </View>
  );

  if (icon && !children) {
    return (
      <View style={styles.iconOnlyWrapper}>
        <Animated.View style={iconStyle}>{tintedIcon}</Animated.View>
        <Animated.View style={[styles.iconOnlyLoader, spinnerStyle]}>{spinner}</Animated.View>
      </View>
    );
  }
  return (
    <>
      {!!icon && (
        <>
          {tintedIcon}
          <View style={styles.iconGap} />
        </>
      )}
      {!!children && (
        <CoreText variant={textVariant} style={[styles.text, textStyle]}>
          {children}
        </CoreText>
      )}
      <Animated.View style={[styles.loaderContainer, boxStyle]}>{spinner}</Animated.View>
    </>
  );
}
