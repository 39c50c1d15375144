import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme/spacing';
import { CorvaneChip } from '@/ui/corvane-chip';

type ChoiceProps<Value> = { values: Value[]; chosen: Value; onChoose: (value: Value) => void };

export function Choice<Value extends string>({ values, chosen, onChoose }: ChoiceProps<Value>) {
  return (
    <View style={styles.choice}>
      {values.map((value) => (
        <CorvaneChip
          key={value}
          title={value}
          state={value === chosen ? 'active' : 'inactive'}
          activeColors={CHOSEN}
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
