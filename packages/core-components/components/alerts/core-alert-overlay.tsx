import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { createFloatingShadow } from '../../tokens/elevation';
import type { ThemeName } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import { ElevatedButton } from '../buttons/elevated-button';
import { TextLabelButton } from '../buttons/text-label-button';
import { CoreText } from '../core-text';

export const ALERT_OVERLAY_IMAGE_SIZE = 190;

const SCALE_BEFORE_LOADED = 0.85;

type CoreAlertOverlayProps = {
  imageUrl?: string;
  title?: string;
  subtitle?: string;
  primaryButtonTitle?: string;
  secondaryButtonTitle?: string;
  onPrimaryPress?: () => void;
  onSecondaryPress?: () => void;
  theme?: ThemeName;
  /** The picture pops in once it has loaded. */
  enableAnimation?: boolean;
};

/** The card of an alert: a picture, texts and two answers, each only if it is given. */
export function CoreAlertOverlay({
  imageUrl,
  title,
  subtitle,
  primaryButtonTitle,
  secondaryButtonTitle,
  onPrimaryPress,
  onSecondaryPress,
  theme = 'Gray',
  enableAnimation = true,
}: CoreAlertOverlayProps) {
  const { styles } = useStyles(createCoreAlertOverlayStyles, theme);
  const scale = useSharedValue(enableAnimation ? SCALE_BEFORE_LOADED : 1);
  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  useEffect(() => {
    scale.set(enableAnimation ? SCALE_BEFORE_LOADED : 1);
  }, [imageUrl, enableAnimation, scale]);

  return (
    <View style={styles.card}>
      <View style={styles.upperGroup}>
        {!!imageUrl && (
          <Animated.View style={[styles.picture, scaleStyle]}>
            <Image
              source={{ uri: imageUrl }}
              resizeMode="contain"
              onLoad={() => {
                if (enableAnimation) scale.set(withSpring(1, { damping: 12, stiffness: 150 }));
              }}
              style={styles.image}
            />
          </Animated.View>
        )}
        {!!(title || subtitle) && (
          <View style={styles.texts}>
            {!!title && (
              <CoreText variant="heading/24-bold" role="heading" theme={theme} style={styles.text}>
                {title}
              </CoreText>
            )}
            {!!subtitle && (
              <CoreText variant="body/16-regular" style={[styles.text, styles.subtitle]}>
                {subtitle}
              </CoreText>
            )}
          </View>
        )}
      </View>
      {!!(primaryButtonTitle || secondaryButtonTitle) && (
        <View style={styles.buttons}>
          {!!primaryButtonTitle && (
            <ElevatedButton isFullWidth theme={theme} onPress={onPrimaryPress}>
              {primaryButtonTitle}
            </ElevatedButton>
          )}
          {!!secondaryButtonTitle && (
            <TextLabelButton label={secondaryButtonTitle} theme={theme} onPress={onSecondaryPress} />
          )}
        </View>
      )}
    </View>
  );
}
CoreAlertOverlay.displayName = 'CoreAlertOverlay';

export const createCoreAlertOverlayStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    card: {
      alignSelf: 'stretch',
      alignItems: 'center',
      gap: spacing['spacing-24'],
      padding: spacing['screen-padding-x'],
      borderRadius: radius['radius-extra-rounded'],
      backgroundColor: colors.surface.top,
      ...createFloatingShadow(),
    },
    upperGroup: { alignSelf: 'stretch', alignItems: 'center', gap: spacing['spacing-16'] },
    picture: { marginBottom: -spacing['spacing-8'] },
    image: {
      width: ALERT_OVERLAY_IMAGE_SIZE,
      height: ALERT_OVERLAY_IMAGE_SIZE,
      borderRadius: radius['radius-minimal'],
    },
    texts: { alignSelf: 'stretch', alignItems: 'center', gap: spacing['spacing-8'] },
    text: { textAlign: 'center' },
    subtitle: { color: colors.text.secondary },
    buttons: { alignSelf: 'stretch', alignItems: 'center', gap: spacing['spacing-16'] },
  });
