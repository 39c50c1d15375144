import { StyleSheet, View } from 'react-native';

import { useSafeAreaDimensions } from '@/foundation/device/layout-hooks';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { StickyKeyboardAccessoryComponent } from '@/ui/sticky-keyboard-accessory';
import { useStyles } from '@/ui/use-styles';

type KeyboardFooterButtonProps = {
  text: string;
  isDisabled: boolean;
  onPress: () => void;
  /** The Android window already shrinks above the keyboard. */
  resizeModeEnabled?: boolean;
};

/** A form's main button: at the foot of the page, or above the keyboard. */
export function KeyboardFooterButton({ text, isDisabled, onPress, resizeModeEnabled }: KeyboardFooterButtonProps) {
  const { styles } = useStyles(createStyleSheet);
  const { bottomSpace } = useSafeAreaDimensions();
  return (
    <StickyKeyboardAccessoryComponent
      startPoint={bottomSpace / 4}
      enableShadow={false}
      resizeModeEnabled={resizeModeEnabled}
    >
      <View style={styles.footer}>
        <PrimaryButton
          text={text}
          state={isDisabled ? 'disabled' : 'enabled'}
          onPress={onPress}
          containerStyle={styles.button}
        />
      </View>
    </StickyKeyboardAccessoryComponent>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    footer: {
      width: '100%',
      paddingVertical: spacing.m,
      backgroundColor: commonColor[colorScheme].surfaces.background,
    },
    button: { paddingHorizontal: 0 }, // a small screen has no room to spare
  });
