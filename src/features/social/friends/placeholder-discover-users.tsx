import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { SkeletonContainer, SkeletonLine, SkeletonMedia } from '@/ui/skeleton/skeleton';

type PlaceholderDiscoverUsersProps = {
  colorScheme?: ColorScheme;
  containerStyle?: StyleProp<ViewStyle>;
  showDivider?: boolean;
};

const ROWS = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/** Stands for a list of people that is on its way. */
export const PlaceholderDiscoverUsers = ({
  colorScheme,
  containerStyle,
  showDivider = true,
}: PlaceholderDiscoverUsersProps) => (
  <SkeletonContainer colorScheme={colorScheme} style={[styles.list, containerStyle]}>
    {ROWS.map((row) => (
      <View key={row} style={row === 1 ? styles.firstRow : styles.furtherRow}>
        <View style={styles.person}>
          <SkeletonMedia isRound />
          <View style={styles.names}>
            <SkeletonLine width={65} height={12} style={styles.bar} />
            <SkeletonLine width={40} height={8} style={styles.bar} noMargin />
          </View>
          <SkeletonMedia style={styles.button} />
        </View>
        {showDivider && <SkeletonLine height={1} noMargin />}
      </View>
    ))}
  </SkeletonContainer>
);

const styles = StyleSheet.create({
  list: { marginTop: spacing.m, marginHorizontal: spacing.m },
  firstRow: { marginTop: spacing.m },
  furtherRow: { marginTop: spacing.xs },
  person: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, marginBottom: spacing.s },
  names: { flex: 1 },
  bar: { borderRadius: 15 },
  button: { width: 120, height: 38, borderRadius: 20 },
});
