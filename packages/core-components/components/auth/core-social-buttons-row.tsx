/*
 * Turns a list of providers into a centred row of flat icon buttons and holds the loading rule
 * they follow. Each item brings its icon and press handler, while its accessible name is looked up
 * by provider. `loadingStateOf` compares a button's provider with the one being asked and its
 * result is spread over the button's props; it is exported so that a button outside the row can
 * keep to the same rule.
 */
import { memo, type ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import { AUTH_STRINGS } from '../../strings/auth-strings';
import { CONTROL_LABELS } from '../../strings/control-labels';
import type { ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { ElevatedButton } from '../buttons/elevated-button';

export type SocialProvider = 'apple' | 'google' | 'facebook' | 'email';
/**
 * The provider is also the React key in the row, so a list must not hold the same one twice.
 */
export type SocialButtonItem = { provider: SocialProvider; icon: ReactNode; onPress?: () => void };

/**
 * A Record over the whole union: a provider added to `SocialProvider` fails to compile until it
 * has a label here.
 */
const labels: Record<SocialProvider, string> = {
  apple: AUTH_STRINGS.SOCIAL_BUTTONS_APPLE,
  google: CONTROL_LABELS.CONTINUE_WITH_GOOGLE,
  facebook: CONTROL_LABELS.CONTINUE_WITH_FACEBOOK,
  email: AUTH_STRINGS.SOCIAL_BUTTONS_EMAIL,
};

/** While one provider is being asked, its button turns and the others wait. */
export const loadingStateOf = (provider: SocialProvider, loadingProvider?: SocialProvider | null) => ({
  isLoading: provider === loadingProvider,
  disabled: !!loadingProvider && provider !== loadingProvider,
});

type CoreSocialButtonsRowProps = {
  items: SocialButtonItem[];
  /**
   * With 'google' here, the Google button gets isLoading true and disabled false, and the others
   * the reverse. Null or undefined leaves the buttons idle and enabled.
   */
  loadingProvider?: SocialProvider | null;
  theme?: ThemeName;
  backgroundColor?: ColorValue;
  iconColor?: ColorValue;
};

export const CoreSocialButtonsRow = memo(function CoreSocialButtonsRow({
  items,
  loadingProvider,
  theme,
  backgroundColor,
  iconColor,
}: CoreSocialButtonsRowProps) {
  const { styles } = useStyles(createCoreSocialButtonsRowStyles, theme);
  // Without items no View is rendered, so a parent that spaces its children with a gap spends none
  // on an empty row.
  if (items.length === 0) return null;
  return (
    <View style={styles.row}>
      {items.map(({ provider, icon, onPress }) => (
        <ElevatedButton
          key={provider}
          aria-label={labels[provider]}
          variant="flat"
          theme={theme}
          icon={icon}
          iconColor={iconColor}
          containerStyle={backgroundColor ? { backgroundColor } : undefined}
          onPress={() => onPress?.()}
          {...loadingStateOf(provider, loadingProvider)}
        />
      ))}
    </View>
  );
});
CoreSocialButtonsRow.displayName = 'CoreSocialButtonsRow';

export const createCoreSocialButtonsRowStyles = () =>
  StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center', gap: spacing['spacing-12'] } });
