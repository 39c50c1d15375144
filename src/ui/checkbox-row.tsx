import { StyleSheet, TouchableOpacity } from 'react-native';

import { ACTIVE_OPACITY } from '@/foundation/constants';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { Checkbox } from './checkbox';
import { CorvaneText, type CorvaneTextProps } from './corvane-text';
import { useStyles } from './use-styles';

type CheckboxRowProps = Pick<CorvaneTextProps, 'numberOfLines'> & {
  text: string;
  textType: CorvaneTextProps['type'];
  /** The box shows this and never changes by itself. */
  checked: boolean;
  onPress: () => void;
  activeOpacity?: number;
};

/** A box to tick, with its text beside it, which takes the press as well. */
export function CheckboxRow({
  text,
  textType,
  checked,
  onPress,
  activeOpacity = ACTIVE_OPACITY,
  numberOfLines,
}: CheckboxRowProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    // The box says all of it to a screen reader.
    <TouchableOpacity
      accessible={false}
      focusable={false}
      activeOpacity={activeOpacity}
      onPress={onPress}
      style={styles.row}
    >
      <Checkbox checked={checked} onPress={onPress} accessibilityLabel={text} />
      <CorvaneText type={textType} numberOfLines={numberOfLines} aria-hidden style={styles.text}>
        {text}
      </CorvaneText>
    </TouchableOpacity>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
    text: { flex: 1, color: commonColor[colorScheme].text.primary },
  });
