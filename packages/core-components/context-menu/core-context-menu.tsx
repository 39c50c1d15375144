import { type ComponentType, memo, type ReactNode } from 'react';
import { type ColorValue, Modal, Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { FlatOptionButton } from '../components/buttons/flat-option-button';
import { useHeldBackRequest } from '../hooks/use-held-back-request';
import { useStyles } from '../hooks/use-styles';
import type { ThemeName } from '../tokens/palettes';
import { spacing } from '../tokens/spacing';
import { hexToRgba } from '../utilities/colors';
import { useMenuVisibility } from './use-menu-visibility';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export type ContextMenuOption = {
  /** The label; unique within a menu. */
  name: string;
  icon?: ReactNode;
  /** Drawn in the theme's text colour; wins over `icon`. */
  iconRenderer?: ComponentType<{ size: number; color: string }>;
  /** Runs once the menu has closed. */
  onPress?: () => void;
};

type CoreContextMenuProps = {
  visible: boolean;
  options: ContextMenuOption[];
  /** A wish to close: the owner answers by setting `visible` to false. */
  onDismiss: () => void;
  backgroundColor?: ColorValue;
  /** Below the top safe-area edge. */
  topOffset?: number;
  rightOffset?: number;
  width?: number;
  transformOrigin?: string;
  theme?: ThemeName;
};

export const CoreContextMenu = memo(function CoreContextMenu({
  visible,
  options,
  onDismiss,
  backgroundColor,
  topOffset = 52,
  rightOffset = spacing['spacing-16'],
  width = 230,
  transformOrigin = 'top right',
  theme,
}: CoreContextMenuProps) {
  const { styles, colors, insets } = useStyles(createCoreContextMenuStyles, theme);
  const { isShown, progress, runAfterClosing } = useMenuVisibility(visible);
  useHeldBackRequest(isShown);
  const backdropStyle = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const cardStyle = useAnimatedStyle(() => ({ transform: [{ scale: 0.92 + 0.08 * progress.get() }] }));

  const choose = (option: ContextMenuOption) => {
    runAfterClosing(option.onPress);
    onDismiss();
  };
  const iconOf = ({ icon, iconRenderer: Icon }: ContextMenuOption) =>
    Icon ? <Icon size={24} color={colors.text.primary} /> : icon;

  const place = { top: insets.top + topOffset, right: rightOffset, width, transformOrigin };
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      visible={isShown}
      onRequestClose={onDismiss}
    >
      {/* Not accessible itself: a screen reader would take the whole menu for one button. */}
      <AnimatedPressable accessible={false} tabIndex={-1} onPress={onDismiss} style={[styles.backdrop, backdropStyle]}>
        {/* Catches the presses beside its rows, which would otherwise close the menu. */}
        <AnimatedPressable
          role="menu"
          accessible={false}
          tabIndex={-1}
          style={[styles.card, { backgroundColor: backgroundColor ?? colors.surface.top }, place, cardStyle]}
        >
          {options.map((option) => {
            const icon = iconOf(option);
            return (
              <FlatOptionButton
                key={option.name}
                role="menuitem"
                left={icon ? { icon, noPadding: true } : undefined}
                title={option.name}
                middleProps={{ titleVariant: 'body/16-semibold' }}
                theme={theme}
                style={styles.row}
                onPress={() => choose(option)}
              />
            );
          })}
        </AnimatedPressable>
      </AnimatedPressable>
    </Modal>
  );
});
CoreContextMenu.displayName = 'CoreContextMenu';

export const createCoreContextMenuStyles = () =>
  StyleSheet.create({
    backdrop: { flex: 1, backgroundColor: hexToRgba('#000000', 0.2) },
    card: {
      position: 'absolute',
      paddingVertical: spacing['spacing-8'],
      borderRadius: 20,
      shadowColor: '#000000',
      shadowOffset: { width: 0, height: 4 },
      shadowOpacity: 0.15,
      shadowRadius: 12,
      elevation: 6,
    },
    row: {
      backgroundColor: 'transparent',
      borderColor: 'transparent',
      paddingHorizontal: spacing['spacing-16'],
      paddingVertical: spacing['spacing-12'],
    },
  });
