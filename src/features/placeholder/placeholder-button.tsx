import { CoreText } from '@corvane/core-components';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { borderRadius, spacing } from '@/theme/spacing';

import { useColors } from './use-colors';

type PlaceholderButtonProps = {
  title: string;
  onPress: () => void;
  isWide?: boolean;
};

export function PlaceholderButton({ title, onPress, isWide }: PlaceholderButtonProps) {
  const { surfaces, text } = useColors();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={onPress}
      style={[styles.button, isWide && styles.wide, { backgroundColor: surfaces.underground }]}
    >
      <CoreText variant="cta/16-semibold" style={{ color: text.primary }}>
        {title}
      </CoreText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    paddingHorizontal: spacing.l,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.small,
  },
  wide: { flexGrow: 1 },
});
