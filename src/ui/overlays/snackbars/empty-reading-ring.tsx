import { StyleSheet, View } from 'react-native';

import { commonColor } from '@/theme/common-color';
import { CorvaneText } from '@/ui/corvane-text';
import { CircularProgress } from '@/ui/progress/circular-progress';
import { useStyles } from '@/ui/use-styles';

/** Stand-in: `ReadCircularProgress`, the ring that counts what was read today, isn't built yet. This one shows 0. */
export function EmptyReadingRing({ size = 20 }: { size?: number }) {
  const { colorScheme } = useStyles();
  const { text } = commonColor[colorScheme];
  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <CircularProgress size={size} strokeWidth={size * 0.075} outCircleColor={text.disabled} />
      <CorvaneText style={[styles.count, { color: text.primary, fontSize: size / 3 + 4 }]}>0</CorvaneText>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  count: { position: 'absolute' },
});
