import { StyleSheet, View } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { useStyles } from '@/ui/use-styles';

type CharacterBottomSheetHandleProps = { isChosenCharacter: boolean; onPress: () => void };

const PILL_HEIGHT = 60;
/** The lower half of the pill, within the sheet. */
export const CHARACTER_HANDLE_HEIGHT = PILL_HEIGHT / 2;

/** The button for the choice, on the sheet's edge. */
export function CharacterBottomSheetHandle({ isChosenCharacter, onPress }: CharacterBottomSheetHandleProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const opposite = colorScheme === 'light' ? 'dark' : 'light';
  return (
    <View style={styles.handle}>
      <View style={styles.pill}>
        <PrimaryButton
          colorScheme={isChosenCharacter ? opposite : colorScheme}
          text={isChosenCharacter ? ACTIONS_STRINGS.chosenCorvane : ACTIONS_STRINGS.makeCorvane}
          onPress={onPress}
          containerStyle={[styles.button, isChosenCharacter && styles.chosen]}
        />
      </View>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    handle: { height: CHARACTER_HANDLE_HEIGHT },
    pill: {
      position: 'absolute',
      bottom: 0,
      alignSelf: 'center',
      width: screenWidth - 2 * spacing.xxl,
      height: PILL_HEIGHT,
      justifyContent: 'center',
      borderRadius: PILL_HEIGHT / 2,
      backgroundColor: surfaces.surface,
    },
    button: { paddingHorizontal: 0 }, // a small screen has no room to spare
    chosen: { borderWidth: 4, borderColor: text.primary, backgroundColor: surfaces.surface },
  });
};
