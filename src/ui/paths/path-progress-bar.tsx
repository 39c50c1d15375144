import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { FilledBellSvg } from '@/artwork/drawings';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUserProperty } from '@/store/profile/profile-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { allColors } from '@/theme/all-colors';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { HitArea } from '../buttons/hit-area';
import { CorvaneText } from '../corvane-text';
import { ImageWrapper } from '../images/image-wrapper';
import { CIRCULAR_PROGRESS_IN_COLOR } from './path-progress';

type PathProgressBarProps = {
  /** In percent. */
  progress: number;
  /** They take the bar's last quarter, under a bell. */
  hasUpcomingStories?: boolean;
  /** Of the track; it stretches without one. */
  width?: number;
  showPercentage?: boolean;
  percentagePosition?: 'right' | 'above';
  showUserAvatar?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  progressTextStyle?: StyleProp<TextStyle>;
  onBellPress?: () => void;
  disableBellPress?: boolean;
  showAndroidBorder?: boolean;
};

const CAP = 75;

/** How far the reader is on a learning path. */
export function PathProgressBar({
  progress,
  hasUpcomingStories = false,
  width,
  showPercentage = true,
  percentagePosition = 'right',
  showUserAvatar = false,
  containerStyle,
  progressTextStyle,
  onBellPress,
  disableBellPress = false,
  showAndroidBorder = false,
}: PathProgressBarProps) {
  const photo = useAppSelector(selectCurrentUserProperty('photo'));
  const shown = Math.min(progress, hasUpcomingStories ? CAP : 100);
  const isAbove = percentagePosition === 'above';
  const avatar = showUserAvatar && photo ? <ImageWrapper source={photo} style={styles.avatar} /> : null;
  const percentage = showPercentage && (
    <CorvaneText
      type="body-16-semi-bold"
      numberOfLines={1}
      style={[styles.percentage, !isAbove && styles.right, progressTextStyle]}
    >
      {shown}%
    </CorvaneText>
  );
  const aboveStyle = avatar ? styles.aboveTrack : styles.overTrack;

  return (
    <View style={[styles.bar, isAbove ? aboveStyle : styles.besideTrack, containerStyle]}>
      {isAbove ? (
        <View style={styles.lead}>
          {avatar}
          {percentage}
        </View>
      ) : (
        avatar
      )}
      <View style={[styles.trackArea, width ? { width } : styles.wide, avatar && styles.underAvatar]}>
        {(shown > 0 || hasUpcomingStories) && (
          <View style={[styles.track, showAndroidBorder && styles.bordered]}>
            {shown > 0 && <View style={[styles.fill, shown < 100 && { right: `${100 - shown}%` }]} />}
            {hasUpcomingStories && shown > 0 && <View style={styles.upcoming} />}
            {hasUpcomingStories && <Bell onPress={disableBellPress ? undefined : onBellPress} />}
          </View>
        )}
      </View>
      {!isAbove && percentage}
    </View>
  );
}

function Bell({ onPress }: { onPress?: () => void }) {
  const bell = <FilledBellSvg width={16} height={16} fill={commonColor.white} />;
  if (!onPress) return <View style={styles.bell}>{bell}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={PAGES_STRINGS['bv.PathPage'].upcomingCharactersTitle}
      activeOpacity={0.7}
      hitSlop={8}
      onPress={onPress}
      style={styles.bell}
    >
      <HitArea slop={8} />
      {bell}
    </TouchableOpacity>
  );
}

const TRACK_HEIGHT = 15;
const EDGE = 2;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  besideTrack: { alignItems: 'center', gap: spacing.s },
  aboveTrack: { alignItems: 'flex-end' },
  overTrack: { flexDirection: 'column' },
  lead: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s, zIndex: 1 },
  avatar: {
    width: 48,
    height: 48,
    marginBottom: 4.5,
    borderRadius: 24,
    borderWidth: 3,
    borderColor: CIRCULAR_PROGRESS_IN_COLOR,
  },
  percentage: { color: allColors.gray[1000] },
  right: { textAlign: 'right' },
  trackArea: { height: 24, justifyContent: 'center' },
  wide: { flexGrow: 1 },
  underAvatar: { marginLeft: -64 },
  track: {
    height: TRACK_HEIGHT,
    borderRadius: 12,
    backgroundColor: commonColor.white,
    boxShadow: '0px 0px 4px rgba(0, 0, 0, 0.2)',
  },
  bordered: { height: 17, borderWidth: 1, borderColor: allColors.gray[300] },
  fill: {
    position: 'absolute',
    top: EDGE,
    right: EDGE,
    bottom: EDGE,
    left: EDGE,
    minWidth: TRACK_HEIGHT - 2 * EDGE, // the first percent can be seen
    borderRadius: 12,
    backgroundColor: CIRCULAR_PROGRESS_IN_COLOR,
  },
  upcoming: {
    position: 'absolute',
    top: EDGE,
    right: EDGE,
    bottom: EDGE,
    left: `${CAP}%`,
    borderRadius: 12,
    backgroundColor: commonColor.grey,
  },
  bell: {
    position: 'absolute',
    top: -6,
    left: `${CAP}%`,
    marginLeft: -12,
    padding: 3,
    borderRadius: 13,
    borderWidth: 2,
    borderColor: commonColor.white,
    backgroundColor: commonColor.grey,
  },
});
