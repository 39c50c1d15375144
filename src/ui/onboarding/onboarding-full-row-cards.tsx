import { StyleSheet, View } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';

import { CorvaneText } from '../corvane-text';
import { useStyles } from '../use-styles';
import { getSelectedAnswerStyle } from './selected-answer-style';
import { TextOption } from './text-option';

export type RowCardOption = { title: string; value: string };

type OnboardingFullRowCardsProps = {
  options: RowCardOption[];
  selectedValue: string | null;
  onPress: (value: string) => void;
};

/** Answers below one another. */
export function OnboardingFullRowCards({ options, selectedValue, onPress }: OnboardingFullRowCardsProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View role="radiogroup" style={styles.column}>
      {options.map(({ title, value }) => (
        <TextOption
          key={value}
          leftComponent={
            <CorvaneText type="heading-20-regular" style={styles.title}>
              {title}
            </CorvaneText>
          }
          isSelected={value === selectedValue}
          active={styles.selected}
          onPress={() => onPress(value)}
          containerStyle={styles.row}
        />
      ))}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    column: { width: '100%', gap: spacing.s, padding: spacing.xl, paddingTop: spacing.xl + spacing.s },
    row: { minHeight: 54, paddingVertical: spacing.s },
    selected: getSelectedAnswerStyle(colorScheme),
    title: {
      flex: 1,
      fontSize: scaleToFontSettings(18),
      lineHeight: scaleToFontSettings(24),
      textAlign: 'center',
      color: commonColor[colorScheme].text.primary,
    },
  });
