import { StyleSheet, View } from 'react-native';

import { ProgressStorySvg, ProgressTowerSvg } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/constants';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { allColors } from '@/theme/all-colors';
import { commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import {
  CIRCULAR_PROGRESS_IN_COLOR,
  CIRCULAR_PROGRESS_OUT_COLOR,
  COMPLETED_COLORS_MAP,
  ProgressStatType,
} from '@/ui/paths/path-progress';
import { CircularProgress } from '@/ui/progress/circular-progress';

export { ProgressStatType };

export const TYPE_TO_SVG_MAP = {
  [ProgressStatType.Chapters]: ProgressTowerSvg,
  [ProgressStatType.Stories]: ProgressStorySvg,
};

type ProgressStatProps = {
  totalNodes: number;
  completedNodes: number;
  type: ProgressStatType;
  size?: number;
  strokeWidth?: number;
  outCircleColor?: string;
  inCircleColor?: string;
  animationEnabled?: boolean;
  counterclockwise?: boolean;
  iconWidth?: number;
  iconHeight?: number;
  /** Tells what is done even while that is nothing. */
  bypassStyle?: boolean;
};

/** How many of a path's chapters or stories are done. */
export function ProgressStat({
  totalNodes,
  completedNodes,
  type,
  size = 48,
  strokeWidth = 6,
  outCircleColor = CIRCULAR_PROGRESS_OUT_COLOR,
  inCircleColor = CIRCULAR_PROGRESS_IN_COLOR,
  animationEnabled = true,
  counterclockwise = false,
  iconWidth = 30,
  iconHeight = 30,
  bypassStyle = false,
}: ProgressStatProps) {
  // A chapter that is read again may have been counted twice.
  const done = Math.min(completedNodes, totalNodes);
  const isComplete = done === totalNodes && totalNodes > 0;
  const Drawing = TYPE_TO_SVG_MAP[type];
  return (
    <View style={styles.stat}>
      <View style={{ width: size, height: size }}>
        <CircularProgress
          progress={done}
          target={totalNodes}
          {...{ size, strokeWidth, outCircleColor, inCircleColor, animationEnabled, counterclockwise }}
        />
        <View style={styles.drawing}>
          <Drawing width={iconWidth} height={iconHeight} {...(isComplete && COMPLETED_COLORS_MAP[type])} />
        </View>
      </View>
      <View>
        <CorvaneText type="subtext-14-regular" style={styles.title}>
          {type}
        </CorvaneText>
        <CorvaneText type="body-16-semi-bold" style={styles.count}>
          <CorvaneText type="heading-24-semi-bold" style={styles.count}>
            {bypassStyle || done > 0 ? done : totalNodes}
          </CorvaneText>
          {(bypassStyle || done > 0) && ` ${COMMON_STRINGS.of} ${totalNodes}`}
        </CorvaneText>
      </View>
    </View>
  );
}

/** Two of them stand side by side, also on a narrow screen. */
const PADDING = Math.min(spacing.l, (screenWidth - 304) / 4);

const styles = StyleSheet.create({
  stat: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingHorizontal: PADDING,
    paddingVertical: spacing.xs,
    borderRadius: borderRadius.medium,
    backgroundColor: allColors.gray[100],
  },
  drawing: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  title: { color: commonColor.light.text.secondary },
  count: { lineHeight: scaleToFontSettings(31), color: commonColor.light.text.primary },
});
