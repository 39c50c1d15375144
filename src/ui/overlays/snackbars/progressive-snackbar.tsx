import { useLiveMessage } from '@corvane/platform/use-live-message';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

const HAPTIC_DELAY_MS = 200;

type ProgressiveSnackbarProps = {
  title?: string;
  /** Takes the title's place on screen; screen readers still speak the title. */
  titleComponent?: ReactNode;
  subtitle?: string;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  bottomComponent?: ReactNode;
  /** Milliseconds until the line has run out. */
  duration: number;
  onAnimationFinished?: () => void;
  disableVibrations?: boolean;
  textContentContainerStyle?: StyleProp<ViewStyle>;
  middleContentContainerStyle?: StyleProp<ViewStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
};

/** What each of the kinds built on it takes. */
export type SnackbarKindProps = Pick<ProgressiveSnackbarProps, 'duration' | 'onAnimationFinished'>;

/** A notice along the lower edge, under a line that runs out with its time. */
export function ProgressiveSnackbar({
  title,
  titleComponent,
  subtitle,
  leftComponent,
  rightComponent,
  bottomComponent,
  duration,
  onAnimationFinished,
  disableVibrations = false,
  textContentContainerStyle,
  middleContentContainerStyle,
  subtitleStyle,
}: ProgressiveSnackbarProps) {
  const { styles } = useStyles(createStyleSheet);
  const live = useLiveMessage([title, subtitle].filter(Boolean).join('. '), 'status');
  const progressStyle = useSnackbarLife({ duration, onAnimationFinished, disableVibrations });
  return (
    <View style={styles.panel}>
      <View style={styles.track} />
      <Animated.View style={[styles.progress, progressStyle]} />
      <View style={[styles.middle, middleContentContainerStyle]}>
        <View style={styles.content}>
          {leftComponent}
          <View {...live} style={[styles.texts, textContentContainerStyle]}>
            {titleComponent ?? (
              <CorvaneText type="body-16-semi-bold" style={styles.title}>
                {title}
              </CorvaneText>
            )}
            {Boolean(subtitle) && <CorvaneText style={[styles.subtitle, subtitleStyle]}>{subtitle}</CorvaneText>}
          </View>
          {rightComponent}
        </View>
        {bottomComponent}
      </View>
    </View>
  );
}

type SnackbarLife = Pick<ProgressiveSnackbarProps, 'duration' | 'onAnimationFinished' | 'disableVibrations'>;

function useSnackbarLife({ duration, onAnimationFinished, disableVibrations }: SnackbarLife) {
  const progress = useSharedValue(1);
  const onFinished = useEffectEvent(() => onAnimationFinished?.());
  const playHaptic = useEffectEvent(() => {
    if (!disableVibrations) AppVibrations.triggerNotificationSuccessVibration();
  });

  useEffect(() => {
    progress.set(withTiming(0, { duration, easing: Easing.inOut(Easing.quad) }));
    // The end of the animation wouldn't do: with reduced motion it comes at once.
    const timers = [setTimeout(onFinished, duration), setTimeout(playHaptic, HAPTIC_DELAY_MS)];
    return () => timers.forEach(clearTimeout);
    // oxlint-disable-next-line react/exhaustive-deps -- a later request changes nothing of this
  }, []);

  return useAnimatedStyle(() => ({ transform: [{ scaleX: progress.value }] }));
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  const line = { position: 'absolute', top: 0, left: 0, width: '100%', height: spacing.xxs } as const;
  return StyleSheet.create({
    panel: { width: '100%', minHeight: 90, backgroundColor: surfaces.surface },
    track: { ...line, backgroundColor: surfaces.underground },
    progress: { ...line, transformOrigin: 'left', backgroundColor: text.primary },
    middle: { flexGrow: 1, marginTop: spacing.xxs, padding: spacing.m },
    content: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
    texts: { flex: 1, paddingLeft: spacing.m },
    title: { color: text.primary },
    subtitle: { marginTop: spacing.xxs, lineHeight: scaleToFontSettings(16), color: text.primary },
  });
};
