import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useStyles } from '../../../hooks/use-styles';
import { palettes, type ThemeName } from '../../../tokens/palettes';
import { radius, spacing } from '../../../tokens/spacing';
import { FlatOptionButton } from '../../buttons/flat-option-button';

export type CoreChoice = {
  /** Unique within a question. */
  id: string | number;
  text: string;
  subtext?: string;
  order: number;
};

type CoreChoiceButtonProps = {
  choice: CoreChoice;
  onPress: (id: CoreChoice['id']) => void;
  style?: StyleProp<ViewStyle>;
  theme?: ThemeName;
};

/** One answer to a question. */
export const CoreChoiceButton = memo(function CoreChoiceButton({
  choice,
  onPress,
  style,
  theme,
}: CoreChoiceButtonProps) {
  const { styles, colors } = useStyles(createChoiceButtonStyles, theme);
  return (
    <FlatOptionButton
      variant="outlined"
      title={choice.text}
      subtitle={choice.subtext}
      middleProps={{
        titleColor: colors.text.primary,
        subtitleColor: colors.text.secondary,
        titleProps: threeLines,
        subtitleProps: threeLines,
      }}
      onPress={() => onPress(choice.id)}
      style={[styles.optionButton, style]}
    />
  );
});
CoreChoiceButton.displayName = 'CoreChoiceButton';

const threeLines = { numberOfLines: 3 };

export const createChoiceButtonStyles = () =>
  StyleSheet.create({
    optionButton: {
      minHeight: 56,
      paddingLeft: spacing['spacing-24'],
      paddingRight: spacing['spacing-8'],
      paddingVertical: spacing['spacing-16'],
      borderWidth: 0,
      borderRadius: radius['radius-rounded'],
      backgroundColor: palettes.Gray[50],
    },
  });
