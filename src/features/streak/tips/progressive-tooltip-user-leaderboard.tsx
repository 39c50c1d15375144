import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fetchLeaderboard } from '@/api/user-calls';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUserId, selectLoggedState } from '@/store/profile/profile-selectors';
import { type LeaderboardEntry, normalizeLeaderboardUsers, type UserSummary } from '@/store/users/user-normalisers';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { STREAK_TEXTS } from '@/texts/pages/streaks';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { SkeletonContainer, SkeletonLine } from '@/ui/skeleton/skeleton';
import { StatusIdentityTemplate } from '@/ui/templates/status-identity-template';
import { useRequest } from '@/ui/use-request';
import { useStyles } from '@/ui/use-styles';
import { BrenvikUserPreview } from '@/ui/users/brenvik-user-preview';

import { EmphasisedText } from './emphasised-text';

type LeaderboardType = 'longest-streak' | 'weekly-streak';

/** The reader among their friends. */
export function ProgressiveTooltipUserLeaderboard({ type = 'longest-streak' }: { type?: LeaderboardType }) {
  const { styles } = useStyles(createStyleSheet);
  const isSignedIn = useAppSelector(selectLoggedState);
  const hasUser = useAppSelector(selectCurrentUserId) !== undefined;
  const [entries, setEntries] = useState<LeaderboardEntry[]>([]);
  const { requestStatus, request } = useRequest(
    () => fetchLeaderboard(type === 'weekly-streak' ? 'weekly' : 'longest'),
    ({ leaderboard }) => setEntries(normalizeLeaderboardUsers({ leaderboardUsers: leaderboard })),
  );
  useEffect(() => {
    if (isSignedIn) request(); // a refused token would lead to the welcome page
  }, [isSignedIn, request]);

  if (!hasUser) return null;
  return (
    <View style={styles.board}>
      <CorvaneText role="heading" type="body-16-semi-bold" style={styles.title}>
        {STREAK_TEXTS['bv.ProgressiveTooltipsDrawer'].friendsLeaderboard}
      </CorvaneText>
      <StatusIdentityTemplate
        requestStatus={requestStatus}
        initialComponent={
          <SkeletonContainer>
            <SkeletonLine />
          </SkeletonContainer>
        }
      >
        {entries.map(({ user, position, streak }) => (
          <ProgressiveTooltipUserLeaderboardRow key={user.id} place={position} {...{ user, type, streak }} />
        ))}
      </StatusIdentityTemplate>
    </View>
  );
}

type LeaderboardRowProps = {
  user: UserSummary;
  place: number;
  type: LeaderboardType;
  streak: number;
  currentStreak?: number;
};

export function ProgressiveTooltipUserLeaderboardRow({
  user,
  place,
  type,
  streak,
  currentStreak = 0,
}: LeaderboardRowProps) {
  const { styles } = useStyles(createStyleSheet);
  const days = ` ${COMMON_STRINGS.days.toLocaleLowerCase()}`;
  const stats =
    type === 'longest-streak' ? (
      <>
        <EmphasisedText size="subtext-14" parts={['', streak, days]} style={styles.streak} />
        <EmphasisedText
          size="subtext-14"
          parts={['', currentStreak, ` ${COMMON_STRINGS.current.toLocaleLowerCase()}`]}
          style={styles.currentStreak}
        />
      </>
    ) : (
      <EmphasisedText size="subtext-14" parts={['', `${streak} / 7`, days]} style={styles.streak} />
    );
  return (
    <BrenvikUserPreview userData={user} place={place} rightComponent={<View style={styles.stats}>{stats}</View>} />
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    board: { gap: spacing.m },
    title: { color: text.secondary },
    stats: { alignItems: 'flex-end', justifyContent: 'center' },
    streak: { color: text.primary },
    currentStreak: { color: text.disabled },
  });
};
