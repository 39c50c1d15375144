import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme/spacing';
import { CheckboxRow } from '@/ui/checkbox-row';

type SurveyOptionListProps = { options: string[]; selectedOptions: string[]; onToggle: (option: string) => void };

export const SurveyOptionList = ({ options, selectedOptions, onToggle }: SurveyOptionListProps) => (
  <View style={styles.list}>
    {options.map((option) => (
      <CheckboxRow
        key={option}
        text={option}
        textType="heading-16-regular"
        numberOfLines={2}
        checked={selectedOptions.includes(option)}
        onPress={() => onToggle(option)}
        activeOpacity={0.7}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: spacing.m } });
