import type { Path } from '@corvane/contract/path';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArrowRightSvg } from '@/artwork/drawings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText, type CorvaneTextProps, LIMITED_GROWTH } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { CrownIconSvg } from '@/ui/paths/icons/crown-icon-svg';
import { QuizIconSvg } from '@/ui/paths/icons/quiz-icon-svg';
import { TowerIconSvg } from '@/ui/paths/icons/tower-icon-svg';
import { VideoIconSvg } from '@/ui/paths/icons/video-icon-svg';
import { LINKED_TOWERS_BY_COLOR_MAP } from '@/ui/paths/linked-towers';
import { getCardColorForPath, getColorNameForPath } from '@/ui/paths/path-colors';
import { calculatePathProgress } from '@/ui/paths/path-progress';
import { PathProgressBar } from '@/ui/paths/path-progress-bar';

type HomePathCardProps = {
  cardSize: number;
  /** Of its width to its height. */
  ratio: number;
  /** In its row. */
  index: number;
  path: Path;
};

const { pathCard } = COMMON_STRINGS;
const ICON_SIZE = 64;
/** "COMPLETED" in one line. */
const TEXTS_WIDTH = 124;
/** The road goes on under the card's edge. */
const TOWERS = { width: 96, height: 290, hidden: 135 };
const TASK_ICONS: Record<string, typeof TowerIconSvg | undefined> = {
  slides: TowerIconSvg,
  quiz: QuizIconSvg,
  boss_battle: CrownIconSvg,
  cutscene: VideoIconSvg,
};

const getRoomBesideTexts = (cardWidth: number) => cardWidth - 2 * spacing.xl - TEXTS_WIDTH;

/** A learning path: what it is, how far the reader has come, and what is next. */
export function HomePathCard({ cardSize: height, ratio, path }: HomePathCardProps) {
  const { my_progress } = path;
  const percentage = my_progress
    ? calculatePathProgress(
        my_progress.total_chapters,
        my_progress.total_stories,
        my_progress.completed_chapters,
        my_progress.completed_stories,
      )
    : 0;
  const isStarted = my_progress?.started ?? false;
  const colors = getCardColorForPath(path.id);
  const [light, dark] = colors;
  const hasPlace = percentage === 0 && Boolean(path.location);

  return (
    <LinearGradient colors={colors} style={[styles.card, { width: height * ratio, height }]}>
      <View style={[styles.band, { height: 0.4 * height }]}>
        <ImageWrapper
          source={path.illustration_url}
          contentFit="contain"
          style={{ width: (height * ratio) / 2, height: (height * ratio) / 2 }}
        />
      </View>
      <View style={[styles.block, { top: 0.4 * height, gap: Math.min(spacing.m, 0.035 * height) }]}>
        {hasPlace && (
          <View style={styles.pill}>
            <CardText type="subtext-14-semi-bold" numberOfLines={1} style={{ color: dark }}>
              {path.location?.toUpperCase()}
            </CardText>
          </View>
        )}
        <CardText
          type="heading-24-extra-bold"
          numberOfLines={2}
          style={[styles.white, hasPlace && styles.titleUnderPlace]}
        >
          {path.title}
        </CardText>
      </View>
      <View style={[styles.block, styles.foot, { top: (isStarted ? 0.6 : 0.65) * height }]}>
        {isStarted ? (
          <Progress path={path} percentage={percentage} color={light} cardWidth={height * ratio} />
        ) : (
          <Size path={path} color={light} cardWidth={height * ratio} />
        )}
      </View>
    </LinearGradient>
  );
}

const CardText = (props: CorvaneTextProps) => <CorvaneText {...LIMITED_GROWTH} {...props} />;

type FootProps = { path: Path; color: string; cardWidth: number };

/** Of a path that is still to be started. */
function Size({ path, color, cardWidth }: FootProps) {
  const { my_progress } = path;
  const Towers = LINKED_TOWERS_BY_COLOR_MAP[getColorNameForPath(path.id)];
  const scale = Math.min(1, getRoomBesideTexts(cardWidth) / TOWERS.width);
  return (
    <>
      <View style={[styles.towers, { bottom: -TOWERS.hidden * scale }]}>
        <Towers width={TOWERS.width * scale} height={TOWERS.height * scale} />
      </View>
      <View>
        {my_progress && <Count number={my_progress.total_stories} of={pathCard.stories} color={color} />}
        {my_progress && <Count number={my_progress.total_chapters} of={pathCard.chapters} color={color} />}
      </View>
      <Action text={pathCard.view} color={color} />
    </>
  );
}

const Count = ({ number, of, color }: { number: number; of: string; color: string }) => (
  <View style={styles.count}>
    <CardText type="heading-20-semi-bold" style={styles.white}>
      {number}
    </CardText>
    <CardText type="heading-20-semi-bold" style={[styles.faded, { color }]}>
      {of}
    </CardText>
  </View>
);

function Progress({ path, percentage, color, cardWidth }: FootProps & { percentage: number }) {
  const task = path.my_progress?.next_path_task;
  const isUnderWay = percentage < 100;
  const isAwaiting = !isUnderWay && path.has_upcoming_stories;
  const Icon = TASK_ICONS[(isAwaiting ? 'slides' : task?.type) ?? ''];
  const iconSize = Math.min(ICON_SIZE, getRoomBesideTexts(cardWidth));
  const icon = Icon && (
    <Icon colorName={getColorNameForPath(path.id)} state="completed" width={iconSize} height={iconSize} />
  );
  const bar = (
    <PathProgressBar
      progress={Math.max(percentage, 1)}
      hasUpcomingStories={path.has_upcoming_stories}
      disableBellPress
      progressTextStyle={styles.white}
      containerStyle={!isUnderWay && !isAwaiting && styles.doneBar}
    />
  );

  if (isUnderWay) {
    return (
      <>
        {task && (
          <Status label={pathCard.nextUp} icon={icon}>
            <CardText type="heading-20-semi-bold" numberOfLines={2} style={[styles.state, { color }]}>
              {task.title}
            </CardText>
          </Status>
        )}
        {bar}
        <Action text={pathCard.continue} color={color} />
      </>
    );
  }
  return (
    <>
      <Status label={pathCard.status} icon={icon}>
        <CardText type="body-20-medium" style={[styles.state, { color }]}>
          {isAwaiting ? pathCard.storyComingSoon : pathCard.completed}
        </CardText>
      </Status>
      {bar}
      <Action text={pathCard.view} color={color} />
    </>
  );
}

const Status = ({ label, icon, children }: { label: string; icon: ReactNode; children: ReactNode }) => (
  <View style={styles.status}>
    <View style={styles.statusTexts}>
      <CardText type="body-16-semi-bold" style={styles.label}>
        {label}
      </CardText>
      {children}
    </View>
    {icon}
  </View>
);

const Action = ({ text, color }: { text: string; color: string }) => (
  <View style={styles.action}>
    <CardText type="heading-20-semi-bold" style={{ color }}>
      {text}
    </CardText>
    <ArrowRightSvg fill={color} stroke={color} opacity={0.75} />
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: borderRadius.small, overflow: 'hidden' },
  band: { alignItems: 'center', justifyContent: 'center' },
  block: { position: 'absolute', left: spacing.xl, right: spacing.xl },
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
    borderRadius: borderRadius.small,
    backgroundColor: commonColor.white,
  },
  white: { color: commonColor.white },
  faded: { opacity: 0.75 },
  titleUnderPlace: { lineHeight: 24 },
  foot: { bottom: spacing.m, justifyContent: 'space-between' },
  towers: { position: 'absolute', right: 0 },
  count: { flexDirection: 'row', gap: spacing.xs },
  status: { flexDirection: 'row', justifyContent: 'space-between' },
  statusTexts: { flexShrink: 1 },
  label: { color: commonColor.white, opacity: 0.5 },
  state: { lineHeight: 20, opacity: 0.75 },
  doneBar: { marginTop: 'auto', marginRight: 52 },
  action: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
});
