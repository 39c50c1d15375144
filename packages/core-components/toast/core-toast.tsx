import { useLiveMessage } from '@corvane/platform/use-live-message';
import { memo, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { whenFinished } from '../animation/when-finished';
import { CoreText } from '../components/core-text';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { palettes, type ThemeName } from '../tokens/palettes';
import { radius, spacing } from '../tokens/spacing';
import type { CoreToastVariant } from './core-toast-context';

const ENTER_DURATION = 220;
const EXIT_DURATION = 180;
const RISE = 24;

type CoreToastProps = {
  message: string;
  variant?: CoreToastVariant;
  visible: boolean;
  /** Called when the toast has finished leaving. */
  onHidden: () => void;
  theme?: ThemeName;
};

export const CoreToast = memo(function CoreToast({
  message,
  variant = 'default',
  visible,
  onHidden,
  theme,
}: CoreToastProps) {
  const { styles, colors } = useStyles(createCoreToastStyles, theme);
  const reportHidden = useEffectEvent(() => onHidden());
  const live = useLiveMessage(message, 'status');
  const progress = useSharedValue(0);

  useEffect(() => {
    const easing = Easing.inOut(Easing.ease);
    progress.set(
      visible
        ? withTiming(1, { duration: ENTER_DURATION, easing })
        : withTiming(0, { duration: EXIT_DURATION, easing }, whenFinished(reportHidden)),
    );
  }, [visible, progress]);

  const animatedStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: RISE * (1 - progress.get()) }],
  }));

  const look = { success: colors.positive, error: colors.negative, default: undefined }[variant];
  const { solid, onSolid } = look ?? { solid: palettes.Gray[1000], onSolid: palettes.Gray[50] };

  return (
    <View style={styles.overlay}>
      <Animated.View {...live} style={[styles.pill, { backgroundColor: solid }, animatedStyle]}>
        <CoreText variant="body/14-regular" style={[styles.text, { color: onSolid }]}>
          {message}
        </CoreText>
      </Animated.View>
    </View>
  );
});
CoreToast.displayName = 'CoreToast';

export const createCoreToastStyles = ({ insets, colors }: StyleContext) =>
  StyleSheet.create({
    overlay: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      alignItems: 'center',
      paddingHorizontal: spacing['spacing-16'],
      paddingBottom: insets.bottom + spacing['spacing-24'],
      pointerEvents: 'none',
    },
    pill: {
      flexDirection: 'row',
      justifyContent: 'center',
      alignItems: 'center',
      maxWidth: '100%',
      paddingHorizontal: spacing['spacing-16'],
      paddingVertical: spacing['spacing-12'],
      borderRadius: radius['radius-rounded'],
      shadowColor: colors.shadow.dark,
      shadowOffset: { width: 0, height: 4 },
      shadowOpacity: 0.2,
      shadowRadius: 12,
      elevation: 6,
    },
    text: { textAlign: 'center' },
  });
