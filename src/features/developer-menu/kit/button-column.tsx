/*
 * Lays out labelled buttons in a centred column, with the same gap above the first button as
 * between neighbours.
 */
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';

type ButtonColumnProps = {
  /**
   * The text is also the React key, so no two buttons of one column may share it.
   */
  buttons: (readonly [text: string, action: () => void])[];
  gap?: number;
};

export const ButtonColumn = ({ buttons, gap = spacing.m }: ButtonColumnProps) => (
  <View style={[styles.column, { gap, marginTop: gap }]}>
    {buttons.map(([text, action]) => (
      <PrimaryButton
        key={text}
        text={text}
        textType="subtext-12-semi-bold"
        containerStyle={styles.button}
        onPress={action}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'center' }, button: { paddingHorizontal: spacing.s } });
