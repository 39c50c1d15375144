import { StyleSheet, View } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { SkeletonContainer, SkeletonLine, SkeletonMedia } from '@/ui/skeleton/skeleton';
import { useStyles } from '@/ui/use-styles';

const ROWS = Array.from({ length: 10 }, (_, number) => number);

/** Until the first notifications have come. */
export function PlaceholderNotificationsScreen() {
  const { styles } = useStyles(createStyleSheet);
  return (
    <SkeletonContainer>
      {ROWS.map((number) => (
        <View key={number} style={styles.row}>
          <SkeletonMedia size={48} isRound />
          <View style={styles.lines}>
            <SkeletonLine width={90} height={15} />
            <SkeletonLine width={80} height={10} />
            {number % 3 === 0 && <SkeletonLine width={80} height={10} />}
            {number % 4 === 0 && <SkeletonLine width={30} height={35} style={styles.button} />}
          </View>
        </View>
      ))}
    </SkeletonContainer>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: spacing.s,
      padding: spacing.m,
      borderBottomWidth: 2,
      borderBottomColor: commonColor[colorScheme].surfaces.underground,
    },
    lines: { flex: 1 },
    button: { borderRadius: 18 },
  });
