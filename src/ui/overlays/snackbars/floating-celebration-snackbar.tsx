import { useLiveMessage } from '@corvane/platform/use-live-message';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { changeOpacityOfRgba, hexToRgba } from '@/foundation/color-functions';
import { BOTTOM_BAR_HEIGHT } from '@/foundation/constants';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { FLOATING_SNACKBAR_HEIGHT, useCelebrationTimeline } from './use-celebration-timeline';

export type FloatingCelebrationSnackbarProps = {
  illustrationComponent: ReactNode;
  contentTitle: string;
  contentSubtitle: string;
  /** Runs when the pill has rolled up again. */
  onTimeout?: () => void;
  onSingleTap?: () => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  showViewLabel?: boolean;
};

/** A small pill above the tab bar, which unrolls from behind an illustration and closes by itself. */
export function FloatingCelebrationSnackbar({
  illustrationComponent,
  contentTitle,
  contentSubtitle,
  onTimeout,
  onSingleTap,
  contentContainerStyle,
  showViewLabel = false,
}: FloatingCelebrationSnackbarProps) {
  const { styles } = useStyles(createStyleSheet);
  const { 'aria-live': live } = useLiveMessage(`${contentTitle}. ${contentSubtitle}`, 'status');
  const { illustrationStyle, pillStyle, lineStyle } = useCelebrationTimeline(onTimeout);
  return (
    <PressableScale aria-live={live} onPress={onSingleTap} style={styles.container}>
      <Animated.View style={[styles.illustration, illustrationStyle]}>{illustrationComponent}</Animated.View>
      <Animated.View style={[styles.pill, pillStyle]}>
        <View style={[styles.content, contentContainerStyle]}>
          <View style={styles.texts}>
            <CorvaneText
              type="body-16-semi-bold"
              numberOfLines={1}
              {...LIMITED_GROWTH}
              adjustsFontSizeToFit
              style={styles.title}
            >
              {contentTitle}
            </CorvaneText>
            <View style={styles.subtitleRow}>
              <CorvaneText numberOfLines={1} {...LIMITED_GROWTH} style={styles.subtitle}>
                {contentSubtitle}
              </CorvaneText>
            </View>
            <Animated.View style={[styles.line, lineStyle]} />
          </View>
          {showViewLabel && (
            <CorvaneText type="subtext-14-semi-bold" numberOfLines={1} {...LIMITED_GROWTH} style={styles.viewLabel}>
              {ACTIONS_STRINGS.view}
            </CorvaneText>
          )}
        </View>
      </Animated.View>
    </PressableScale>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    container: {
      width: '100%',
      height: FLOATING_SNACKBAR_HEIGHT,
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: BOTTOM_BAR_HEIGHT + 60,
      overflow: 'hidden',
    },
    illustration: {
      position: 'absolute',
      zIndex: 1,
      top: 0,
      bottom: 0,
      width: FLOATING_SNACKBAR_HEIGHT + spacing.xs + 2,
      height: FLOATING_SNACKBAR_HEIGHT,
      borderRadius: FLOATING_SNACKBAR_HEIGHT,
      alignItems: 'center',
      justifyContent: 'center',
    },
    pill: {
      height: FLOATING_SNACKBAR_HEIGHT,
      borderRadius: borderRadius.large,
      backgroundColor: text.primary,
      overflow: 'hidden',
    },
    content: {
      height: FLOATING_SNACKBAR_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: spacing.xs,
      paddingLeft: FLOATING_SNACKBAR_HEIGHT,
    },
    texts: { flex: 1 },
    title: { width: '100%', lineHeight: 20, textTransform: 'uppercase', color: text.inverted },
    subtitleRow: { flexDirection: 'row', alignItems: 'center', paddingRight: spacing.xs },
    subtitle: { width: '100%', color: changeOpacityOfRgba(hexToRgba(text.inverted), 0.8) },
    viewLabel: { marginRight: spacing.m, textTransform: 'uppercase', color: text.inverted },
    line: {
      position: 'absolute',
      left: spacing.xs - FLOATING_SNACKBAR_HEIGHT,
      marginLeft: 32 - spacing.xs,
      bottom: -10,
      height: 2,
      borderRadius: 2,
      backgroundColor: text.disabled,
    },
  });
};
