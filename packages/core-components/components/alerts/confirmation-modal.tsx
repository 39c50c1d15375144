import { memo, type ReactNode } from 'react';
import { Modal, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useHeldBackRequest } from '../../hooks/use-held-back-request';
import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { SETTINGS_STRINGS } from '../../strings/settings-strings';
import { palettes, type ThemeName } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import { ElevatedButton, type ElevatedButtonProps } from '../buttons/elevated-button';
import { CoreText } from '../core-text';

type ConfirmationModalProps = {
  visible: boolean;
  title?: string;
  description?: ReactNode;
  primaryLabel?: string;
  onPrimaryPress?: () => void;
  primaryVariant?: ElevatedButtonProps['variant'];
  /** An empty text leaves the second action out. */
  secondaryLabel?: string;
  onSecondaryPress?: () => void;
  /** For a press beside the card, the back button, and a second action without a handler of its own. */
  onClose?: () => void;
  theme?: ThemeName;
  cardStyle?: StyleProp<ViewStyle>;
};

/** Asks before something that is hard to take back. */
export const ConfirmationModal = memo(function ConfirmationModal({
  visible,
  title = SETTINGS_STRINGS.ARE_YOU_SURE,
  description,
  primaryLabel,
  onPrimaryPress,
  primaryVariant = 'primary',
  secondaryLabel = SETTINGS_STRINGS.CANCEL,
  onSecondaryPress,
  onClose,
  theme,
  cardStyle,
}: ConfirmationModalProps) {
  const { styles } = useStyles(createConfirmationModalStyles, theme);
  useHeldBackRequest(visible);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      visible={visible}
      onRequestClose={onClose}
    >
      <View style={styles.container}>
        <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.backdrop} />
        <View style={[styles.card, cardStyle]}>
          <CoreText role="heading" variant="heading/24-semibold" style={styles.title}>
            {title}
          </CoreText>
          {typeof description === 'string' && description ? (
            <CoreText disableFontScale variant="body/14-regular" style={styles.description}>
              {description}
            </CoreText>
          ) : (
            description
          )}
          <View style={styles.primary}>
            <ElevatedButton isFullWidth variant={primaryVariant} onPress={onPrimaryPress} theme={theme}>
              {primaryLabel}
            </ElevatedButton>
          </View>
          {!!secondaryLabel && (
            <Pressable role="button" onPress={onSecondaryPress ?? onClose} style={styles.secondary}>
              <CoreText variant="body/16-semibold" style={styles.secondaryLabel}>
                {secondaryLabel}
              </CoreText>
            </Pressable>
          )}
        </View>
      </View>
    </Modal>
  );
});
ConfirmationModal.displayName = 'ConfirmationModal';

export const createConfirmationModalStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    container: { flex: 1, justifyContent: 'center', paddingHorizontal: spacing['spacing-24'] },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
    card: {
      padding: spacing['spacing-24'],
      borderRadius: radius['radius-card'],
      backgroundColor: palettes.white,
      shadowColor: '#000',
      shadowOffset: { width: 0, height: 8 },
      shadowOpacity: 0.15,
      shadowRadius: 16,
      elevation: 8,
    },
    title: { color: colors.text.primary },
    description: { marginTop: spacing['spacing-16'], fontSize: 15, lineHeight: 21, color: colors.text.secondary },
    primary: { marginTop: spacing['spacing-16'] },
    secondary: { marginTop: spacing['spacing-12'] },
    secondaryLabel: { textAlign: 'center', color: colors.text.secondary },
  });
