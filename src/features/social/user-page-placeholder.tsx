import { StyleSheet, View } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { SkeletonContainer, SkeletonLine, SkeletonMedia } from '@/ui/skeleton/skeleton';
import { GENERIC_FADE_IN_TOPBAR_HEIGHT } from '@/ui/top-bar/topbar-props';
import { useStyles } from '@/ui/use-styles';

import { AVATAR_DIAMETER } from './user-page-header';

/** Until a user has come. */
export function UserPagePlaceholder() {
  const { colorScheme } = useStyles();
  return (
    <SkeletonContainer style={styles.page}>
      <View style={[styles.backdrop, { backgroundColor: commonColor[colorScheme].surfaces.underground }]} />
      <SkeletonMedia size={AVATAR_DIAMETER} isRound />
      <SkeletonLine noMargin style={{ width: 150 }} height={37} />
      <SkeletonLine noMargin style={{ width: 130 }} height={13} />
      <SkeletonLine noMargin width={70} height={13} />
      <SkeletonLine noMargin width={70} height={13} />
      <View style={[styles.row, styles.stats]}>
        <SkeletonLine noMargin width={45} height={20} />
        <SkeletonLine noMargin width={45} height={20} />
      </View>
      <SkeletonLine noMargin width={40} height={13} />
      <View style={[styles.row, styles.wide]}>
        <SkeletonLine noMargin width={31} height={58} />
        <SkeletonLine noMargin width={31} height={58} />
      </View>
      <View style={[styles.row, styles.buttons]}>
        <SkeletonLine noMargin width={48} height={30} style={styles.pill} />
        <SkeletonLine noMargin width={48} height={30} style={styles.pill} />
      </View>
      <SkeletonLine noMargin height={100} />
      <View style={styles.wide}>
        <SkeletonLine width={30} height={20} />
        <View style={styles.chips}>
          <SkeletonLine noMargin width={40} height={35} />
          <SkeletonLine noMargin width={40} height={35} />
        </View>
      </View>
      <View style={styles.wide}>
        <SkeletonLine width={30} height={20} />
        <SkeletonLine height={20} />
        <SkeletonLine height={200} />
        <SkeletonLine height={20} />
        <SkeletonLine height={200} />
      </View>
    </SkeletonContainer>
  );
}

const TOP = GENERIC_FADE_IN_TOPBAR_HEIGHT + 8;
const BACKDROP_DIAMETER = 3 * screenWidth;

const styles = StyleSheet.create({
  page: { width: screenWidth, alignItems: 'center', gap: spacing.s, paddingTop: TOP, paddingHorizontal: spacing.xxxl },
  backdrop: {
    position: 'absolute',
    top: TOP + AVATAR_DIAMETER - 24 - BACKDROP_DIAMETER,
    left: -screenWidth,
    width: BACKDROP_DIAMETER,
    height: BACKDROP_DIAMETER,
    borderRadius: BACKDROP_DIAMETER / 2,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  wide: { width: '100%' },
  stats: { width: '50%' },
  buttons: { width: '80%' },
  pill: { borderRadius: 15 },
  chips: { flexDirection: 'row', gap: spacing.s },
});
