import type { BattleData } from '@corvane/contract/battle';
import type { Story } from '@corvane/contract/story';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { screenWidth } from '@/foundation/constants';
import type { BossBattleResults } from '@/foundation/placeholder-content';
import { useAppSelector } from '@/store/hooks';
import { selectChosenCharacter } from '@/store/profile/profile-selectors';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { IS_SMALL_DEVICE } from '@/ui/is-small-device';
import { LedgeCard } from '@/ui/ledge-card';

import { BattlePortrait } from '../battle-portrait';
import { getOpponent, isBattleWon } from '../battle-sides';

const { light, dark, bossBattle } = commonColor;
const LABELS = PAGES_STRINGS['bv.StoryPage'].bossBattleScoreBreakdown;

type BossBattleScoreBreakdownProps = {
  bossBattleResults: BossBattleResults;
  story: Story;
  isFromBattleScene: boolean;
  battleData?: BattleData;
};

/** Where both sides' points came from, and who has won. It looks the same in all colour schemes. */
export function BossBattleScoreBreakdown(props: BossBattleScoreBreakdownProps) {
  const { bossBattleResults: results, isFromBattleScene } = props;
  const ownPicture = useAppSelector(selectChosenCharacter)?.no_background_image_url;
  const opponent = getOpponent(props);
  const hasWon = isBattleWon(results);

  return (
    <View style={styles.frame}>
      {/* In a story the winner stands higher, in a glow. */}
      <View style={[styles.portrait, styles.left, !isFromBattleScene && !hasWon && styles.loser]}>
        {!isFromBattleScene && <Glow isWinner={hasWon} />}
        <BattlePortrait imageUrl={ownPicture} style={[styles.figure, styles.leftFigure]} />
      </View>
      <View style={[styles.portrait, styles.right, !isFromBattleScene && hasWon && styles.loser]}>
        {!isFromBattleScene && <Glow isWinner={!hasWon} />}
        <BattlePortrait imageUrl={opponent.imageUrl} style={[styles.figure, styles.rightFigure]} />
      </View>

      <LedgeCard
        color={light.text.primary}
        borderRadius={borderRadius.medium}
        ledge={3}
        style={styles.card}
        frameStyle={styles.rows}
      >
        {ROWS.map(({ label, icon, color, own, theirs }, position) => (
          <Animated.View key={label} entering={FadeIn.delay(1200 + 400 * position).duration(600)} style={styles.row}>
            <CorvaneText type="heading-18-extra-bold" {...LIMITED_GROWTH} style={[styles.points, { color }]}>
              +{results[own]}
            </CorvaneText>
            <View style={styles.kind}>
              <ImageWrapper source={icon} style={styles.icon} />
              <CorvaneText type="heading-16-extra-bold" {...LIMITED_GROWTH} style={styles.label}>
                {label}
              </CorvaneText>
            </View>
            <CorvaneText
              type="heading-18-extra-bold"
              {...LIMITED_GROWTH}
              style={[styles.points, styles.theirPoints, { color }]}
            >
              +{results[theirs]}
            </CorvaneText>
          </Animated.View>
        ))}
      </LedgeCard>

      <ScoreBadge score={results.playerScore} winnerPicture={hasWon && USER_WINNER} side="left" />
      <ScoreBadge score={results.opponentScore} winnerPicture={!hasWon && OPPONENT_WINNER} side="right" />
      <View style={styles.names}>
        <CorvaneText type="heading-16-extra-bold" {...LIMITED_GROWTH} style={styles.name}>
          {COMMON_STRINGS.bossBattle.you}
        </CorvaneText>
        <CorvaneText type="heading-16-extra-bold" {...LIMITED_GROWTH} style={[styles.name, styles.theirName]}>
          {opponent.name?.toUpperCase()}
        </CorvaneText>
      </View>
    </View>
  );
}

const ROWS = [
  {
    label: LABELS.correctAnswer,
    icon: require('../../../../assets/assets/boss-battle/correct-answer.webp'),
    color: light.success.text,
    own: 'correctAnswerPoints',
    theirs: 'opponentCorrectAnswerPoints',
  },
  {
    label: LABELS.speed,
    icon: require('../../../../assets/assets/boss-battle/speed-answer.webp'),
    color: bossBattle.speed,
    own: 'speedPoints',
    theirs: 'opponentSpeedPoints',
  },
  {
    label: LABELS.streak,
    icon: require('../../../../assets/assets/boss-battle/streak-answer.webp'),
    color: light.streak.active.text,
    own: 'streakPoints',
    theirs: 'opponentStreakPoints',
  },
] as const;

const Glow = ({ isWinner }: { isWinner: boolean }) => (
  <LinearGradient
    colors={isWinner ? ['#FFAE0C', hexToRgba('#FFAE0C', 0)] : ['#FFFFFFD9', hexToRgba('#FFFFFF', 0)]}
    style={[styles.glow, !isWinner && styles.lowGlow]}
  />
);

const USER_WINNER: number = require('../../../../assets/assets/boss-battle/user-winner-score.webp');
const OPPONENT_WINNER: number = require('../../../../assets/assets/boss-battle/opponent-winner-score.webp');
const SIMPLE: number = require('../../../../assets/assets/boss-battle/simple-score.webp');

type ScoreBadgeProps = { score: number; winnerPicture: number | false; side: 'left' | 'right' };

const ScoreBadge = ({ score, winnerPicture, side }: ScoreBadgeProps) => (
  <View style={[styles.badge, { [side]: spacing.xxl }, winnerPicture !== false && styles.winnerBadge]}>
    <ImageWrapper source={winnerPicture || SIMPLE} contentFit="contain" style={StyleSheet.absoluteFill} />
    <CorvaneText type="heading-18-extra-bold" {...LIMITED_GROWTH} style={styles.score}>
      {score}
    </CorvaneText>
  </View>
);

const PORTRAIT_WIDTH = 0.55 * screenWidth;
const BADGE_SIZE = 0.2 * screenWidth;
/** Of a figure from the middle of its glow, so that badge and card leave its face free. */
const FIGURE_SHIFT = { inwards: 0.08 * screenWidth, up: 0.05 * screenWidth };

const styles = StyleSheet.create({
  frame: { width: '100%' },
  portrait: {
    position: 'absolute',
    bottom: '100%',
    width: PORTRAIT_WIDTH,
    height: PORTRAIT_WIDTH / 2,
    marginBottom: -8,
  },
  left: { left: spacing.s },
  right: { right: 0 },
  loser: { marginBottom: -12 },
  figure: { position: 'absolute', top: -FIGURE_SHIFT.up, bottom: 0 },
  leftFigure: { left: FIGURE_SHIFT.inwards, right: -FIGURE_SHIFT.inwards },
  rightFigure: { left: -FIGURE_SHIFT.inwards, right: FIGURE_SHIFT.inwards },
  glow: {
    position: 'absolute',
    alignSelf: 'center',
    bottom: 0,
    width: 0.38 * screenWidth,
    height: (IS_SMALL_DEVICE ? 0.3 : 0.4) * screenWidth,
    borderRadius: borderRadius.medium,
  },
  lowGlow: { bottom: -12 },

  card: { marginHorizontal: spacing.l },
  rows: {
    gap: spacing.xs,
    paddingTop: spacing.xxl, // clear of the badges
    paddingBottom: spacing.m,
    paddingHorizontal: spacing.l,
    backgroundColor: light.surfaces.top,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  points: { flex: 1 },
  theirPoints: { textAlign: 'right' },
  kind: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  icon: { width: 24, height: 24 },
  label: { color: light.text.primary },

  badge: {
    position: 'absolute',
    bottom: '100%',
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    marginBottom: -25,
    alignItems: 'center',
    justifyContent: 'center',
  },
  winnerBadge: { height: 0.29 * screenWidth, paddingTop: 35 },
  score: { color: dark.text.primary },
  names: {
    position: 'absolute',
    top: '100%',
    left: 2 * spacing.l,
    right: 2 * spacing.l,
    marginTop: spacing.xs,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.s,
  },
  name: { lineHeight: 17, color: dark.text.primary },
  theirName: { flexShrink: 1, textAlign: 'right' },
});
