import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme/spacing';
import { type ChipColors, CorvaneChip } from '@/ui/corvane-chip';

type ChoiceProps<Value> = {
  values: readonly Value[];
  chosen: Value;
  onChoose: (value: Value) => void;
  getLabel?: (value: Value) => string;
  activeColors?: ChipColors;
};

export function Choice<Value extends string>({
  values,
  chosen,
  onChoose,
  getLabel = (value) => value,
  activeColors = CHOSEN,
}: ChoiceProps<Value>) {
  return (
    <View style={styles.choice}>
      {values.map((value) => (
        <CorvaneChip
          key={value}
          title={getLabel(value)}
          state={value === chosen ? 'active' : 'inactive'}
          activeColors={activeColors}
          onPress={() => onChoose(value)}
        />
      ))}
    </View>
  );
}

const CHOSEN = { backgroundColor: '#337FBA', borderColor: '#337FBA', textColor: '#FFFFFF' };

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs, marginBottom: spacing.xs },
});
