import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { hexToRgba } from '@/foundation/color-functions';
import { ACTIVE_OPACITY } from '@/foundation/constants';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { allColors } from '@/theme/all-colors';
import { commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { borderRadius, spacing } from '@/theme/spacing';
import { HitArea } from '@/ui/buttons/hit-area';
import { CorvaneText } from '@/ui/corvane-text';
import { LightHtmlText } from '@/ui/html/light-html-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { calculatePathProgress } from '@/ui/paths/path-progress';
import { PathProgressBar } from '@/ui/paths/path-progress-bar';

import type { PathPageData } from '../data/path-page-data';
import { hasAcknowledgedPathNotify } from '../data/path-notify';
import { ProgressStat, ProgressStatType } from './progress-stat';

type PathOverviewProps = { path: PathPageData; onShowDescription: () => void; onBellPress: () => void };

/** In characters of HTML. A longer text is cut, and shown as a whole on request. */
const LONGEST_DESCRIPTION = 300;

/** What a path is about, and how far the reader is. It stands above the path's first node. */
export const PathOverview = memo(function PathOverview({ path, onShowDescription, onBellPress }: PathOverviewProps) {
  const { started, total_chapters, total_stories, completed_chapters, completed_stories } = path.my_progress;
  const progress = calculatePathProgress(total_chapters, total_stories, completed_chapters, completed_stories);
  const hasUpcomingStories = path.has_upcoming_stories && !hasAcknowledgedPathNotify(path.id);

  return (
    <View style={styles.overview}>
      {path.illustration && (
        <ImageWrapper source={path.illustration} contentFit="contain" style={styles.illustration} />
      )}
      <CorvaneText type="heading-24-semi-bold" role="heading" style={styles.title}>
        {path.title}
      </CorvaneText>
      {path.location ? (
        <View style={styles.pill}>
          <CorvaneText type="heading-16-semi-bold" style={styles.location}>
            {path.location.toUpperCase()}
          </CorvaneText>
        </View>
      ) : null}
      <CorvaneText type="heading-18-semi-bold" style={styles.period}>
        {path.timePeriod}
      </CorvaneText>
      {(started || hasUpcomingStories) && (
        <PathProgressBar
          progress={started ? Math.max(progress, 1) : 0}
          hasUpcomingStories={hasUpcomingStories}
          percentagePosition="above"
          showUserAvatar
          showAndroidBorder
          onBellPress={onBellPress}
          containerStyle={styles.progress}
        />
      )}
      {path.description_html ? (
        <Description html={path.description_html} onShowDescription={onShowDescription} />
      ) : null}
      <View style={styles.stats}>
        <ProgressStat
          type={ProgressStatType.Chapters}
          totalNodes={total_chapters}
          completedNodes={completed_chapters}
          bypassStyle={started}
        />
        <ProgressStat
          type={ProgressStatType.Stories}
          totalNodes={total_stories}
          completedNodes={completed_stories}
          bypassStyle={started}
        />
      </View>
    </View>
  );
});

function Description({ html, onShowDescription }: { html: string; onShowDescription: () => void }) {
  return (
    <View style={styles.description}>
      <View style={styles.clip}>
        <LightHtmlText htmlString={html} color={allColors.gray[1000]} lineHeight={24} />
        {html.length > LONGEST_DESCRIPTION && (
          <>
            <LinearGradient colors={[CLEAR, GROUND]} style={styles.fade} />
            <LinearGradient
              colors={[CLEAR, GROUND, GROUND]}
              locations={[0, 0.5, 1]}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.cornerFade}
            />
            <TouchableOpacity
              accessibilityRole="button"
              activeOpacity={ACTIVE_OPACITY}
              hitSlop={spacing.s}
              onPress={onShowDescription}
              style={styles.more}
            >
              <HitArea slop={spacing.s} />
              <CorvaneText type="subtext-14-semi-bold" style={styles.moreText}>
                {COMMON_STRINGS.more.toUpperCase()}
              </CorvaneText>
            </TouchableOpacity>
          </>
        )}
      </View>
    </View>
  );
}

const GROUND = allColors.gray[100];
const CLEAR = hexToRgba(GROUND, 0);

const styles = StyleSheet.create({
  overview: { paddingHorizontal: spacing.xxxl, paddingBottom: 80, backgroundColor: commonColor.white },
  illustration: { alignSelf: 'center', width: 256, height: 256, marginBottom: spacing.xl },
  title: {
    marginBottom: spacing.m,
    lineHeight: scaleToFontSettings(28),
    textAlign: 'center',
    color: allColors.gray[1000],
  },
  pill: {
    alignSelf: 'center',
    marginBottom: spacing.xs,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
    borderRadius: 8,
    backgroundColor: allColors.gray[600],
  },
  location: { textAlign: 'center', color: commonColor.white },
  period: { marginBottom: spacing.xl, textAlign: 'center', color: allColors.gray[800] },
  progress: { marginBottom: spacing.xl },
  description: {
    marginBottom: spacing.xl,
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.m,
    borderRadius: borderRadius.medium,
    backgroundColor: GROUND,
  },
  clip: { maxHeight: scaleToFontSettings(120), overflow: 'hidden' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: scaleToFontSettings(36), pointerEvents: 'none' },
  cornerFade: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: scaleToFontSettings(84),
    height: scaleToFontSettings(24),
    pointerEvents: 'none',
  },
  more: { position: 'absolute', right: 0, bottom: 0 },
  moreText: { color: allColors.gray[1000] },
  stats: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing.xs },
});
