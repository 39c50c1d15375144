import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { screenWidth } from '@/foundation/constants';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { SkeletonContainer, SkeletonLine } from '@/ui/skeleton/skeleton';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

import { BackButton } from './overview/back-button';
import { TOP_ROW } from './overview/sticky-header';

/** Shown until the path is there, and in place of one without stories. */
export function PathPagePlaceholder() {
  const { styles } = useStyles(createStyleSheet);
  const { closePage } = useClosePage();
  return (
    <SkeletonContainer testID="path-placeholder" colorScheme="light" style={styles.page}>
      <View style={styles.topBar}>
        <BackButton onPress={closePage} />
      </View>
      <View style={styles.body}>
        <View style={styles.group}>
          <SkeletonLine height={250} style={styles.block} />
        </View>
        <View style={styles.group}>
          <SkeletonLine height={125} style={styles.block} />
          <View style={styles.gap} />
          <SkeletonLine height={125} style={styles.block} />
          <View style={styles.pair}>
            <SkeletonLine height={75} style={[styles.block, styles.half]} />
            <SkeletonLine height={75} style={[styles.block, styles.half]} />
          </View>
          <SkeletonLine height={250} style={styles.block} />
        </View>
      </View>
    </SkeletonContainer>
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    page: { flex: 1, overflow: 'hidden', backgroundColor: commonColor.white },
    topBar: { ...TOP_ROW, marginTop: insets.top },
    body: {
      width: screenWidth,
      minHeight: 1.4 * screenWidth,
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.m,
    },
    group: { width: screenWidth - 2 * spacing.xl },
    block: { borderRadius: borderRadius.medium },
    gap: { height: spacing.m },
    pair: { flexDirection: 'row', gap: spacing.m },
    half: { flex: 1 },
  });
