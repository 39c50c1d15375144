/*
 * Lays out the ways to sign in as one full-width button, a divider and a row of icon buttons.
 * Whether Apple can be offered decides the layout: if so, it takes the main button and e-mail
 * moves to the end of the row; otherwise e-mail is the main button and Apple does not appear. The
 * row's items are collected before rendering, since their number also decides whether the divider
 * is drawn. The main button and the row get the same `loadingProvider`, so asking one provider
 * holds back the others.
 */
import { memo } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import { AUTH_STRINGS } from '../../strings/auth-strings';
import type { ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { ElevatedButton } from '../buttons/elevated-button';
import { CoreAppleIcon, CoreFacebookIcon, CoreGoogleIcon } from '../icons/provider-marks';
import { MailIcon } from '../icons/sized-icons';
import { CoreDivider } from './core-divider';
import {
  CoreSocialButtonsRow,
  loadingStateOf,
  type SocialButtonItem,
  type SocialProvider,
} from './core-social-buttons-row';
import { supportsAppleSignIn } from './supports-apple-sign-in';

const ICON_SIZE = 22;

export type CoreSocialButtonsProps = {
  /**
   * The e-mail button is drawn even without this handler, and a press on it then does nothing.
   */
  onEmailPress?: () => void;
  /** Each of these three offers its provider; Apple only where the system can sign in with it. */
  onApplePress?: () => void;
  onGooglePress?: () => void;
  onFacebookPress?: () => void;
  /** The provider that is being asked. */
  loadingProvider?: SocialProvider | null;
  /**
   * The default fills in for undefined only; an empty string is passed on, and CoreDivider then
   * draws an unbroken line.
   */
  dividerLabel?: string;
  appleLabel?: string;
  emailLabel?: string;
  theme?: ThemeName;
  /**
   * This and the icon colour below reach the buttons in the row, not the main one.
   */
  iconButtonBackgroundColor?: ColorValue;
  iconButtonIconColor?: ColorValue;
  /**
   * Both divider colours fall back to those of `theme`. They are resolved here and passed down
   * because CoreDivider takes no theme of its own.
   */
  dividerLineColor?: ColorValue;
  dividerLabelColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One main way to sign in, and the others in a row of round buttons. */
export const CoreSocialButtons = memo(function CoreSocialButtons({
  onEmailPress,
  onApplePress,
  onGooglePress,
  onFacebookPress,
  loadingProvider = null,
  dividerLabel = AUTH_STRINGS.SOCIAL_BUTTONS_DIVIDER,
  appleLabel = AUTH_STRINGS.SOCIAL_BUTTONS_APPLE,
  emailLabel = AUTH_STRINGS.SOCIAL_BUTTONS_EMAIL,
  theme,
  iconButtonBackgroundColor,
  iconButtonIconColor,
  dividerLineColor,
  dividerLabelColor,
  containerStyle,
}: CoreSocialButtonsProps) {
  const { styles, colors } = useStyles(createCoreSocialButtonsStyles, theme);
  // Needs both a handler and a system that supports it. With `onApplePress` given on Android this
  // is false, and e-mail keeps the main button.
  const offersApple = !!onApplePress && supportsAppleSignIn();

  // The order of the pushes is the order on screen: Google, Facebook, e-mail. A provider without a
  // handler is left out, except e-mail.
  const items: SocialButtonItem[] = [];
  if (onGooglePress) {
    items.push({ provider: 'google', icon: <CoreGoogleIcon size={ICON_SIZE} />, onPress: onGooglePress });
  }
  if (onFacebookPress) {
    const icon = <CoreFacebookIcon size={ICON_SIZE} backgroundColor="#FFFFFF" />;
    items.push({ provider: 'facebook', icon, onPress: onFacebookPress });
  }
  // E-mail joins the row only when Apple has taken the main button, so it is shown exactly once.
  // With an e-mail handler alone the row stays empty, and the divider goes with it.
  if (offersApple) items.push({ provider: 'email', icon: <MailIcon size={ICON_SIZE} />, onPress: onEmailPress });

  return (
    <View style={[styles.column, containerStyle]}>
      {offersApple ? (
        <ElevatedButton
          isFullWidth
          theme={theme}
          icon={<CoreAppleIcon size={24} fill={colors.text.inverted} />}
          onPress={() => onApplePress()}
          {...loadingStateOf('apple', loadingProvider)}
        >
          {appleLabel}
        </ElevatedButton>
      ) : (
        <ElevatedButton
          isFullWidth
          theme={theme}
          onPress={() => onEmailPress?.()}
          {...loadingStateOf('email', loadingProvider)}
        >
          {emailLabel}
        </ElevatedButton>
      )}
      {items.length > 0 && (
        <CoreDivider
          label={dividerLabel}
          lineColor={dividerLineColor || colors.surface.underground}
          labelStyle={{ color: dividerLabelColor || colors.text.secondary }}
        />
      )}
      <CoreSocialButtonsRow
        items={items}
        loadingProvider={loadingProvider}
        theme={theme}
        backgroundColor={iconButtonBackgroundColor}
        iconColor={iconButtonIconColor}
      />
    </View>
  );
});
CoreSocialButtons.displayName = 'CoreSocialButtons';

export const createCoreSocialButtonsStyles = () => StyleSheet.create({ column: { gap: spacing['spacing-16'] } });
