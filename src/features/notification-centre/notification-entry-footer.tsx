import { StyleSheet, View } from 'react-native';

import { readId } from '@/foundation/texts/read-integer';
import type { UserNotification } from '@/store/notifications/notification-normalisers';
import { matchProfileNotification } from '@/store/notifications/notification-routes';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneChip } from '@/ui/corvane-chip';
import { useStyles } from '@/ui/use-styles';
import { FollowButton } from '@/ui/users/follow-button';

import { shareUser } from './open-notification';

const FOLLOW_KINDS = [
  'social_follow',
  'social_suggest_follow_from_following',
  'social_suggest_follow_from_followers',
  'social_content_read_by_user',
];

/** Rows of one kind can take each other's place in the list. */
export function getFooterKind({ trackingId, resourceId, openShare }: UserNotification) {
  if (trackingId && FOLLOW_KINDS.includes(trackingId)) return readId(resourceId) ? 'follow' : undefined;
  if (trackingId === 'social_following_content_trending_in_unfollowed_topic') return 'topic';
  return trackingId === 'topics_leaderboard_evolution' || openShare ? 'share' : undefined;
}

type NotificationEntryFooterProps = {
  item: UserNotification;
  /** The same as a press on the row. */
  onOpen: () => void;
};

/** What else the notification invites to. */
export function NotificationEntryFooter({ item, onOpen }: NotificationEntryFooterProps) {
  const kind = getFooterKind(item);
  if (!kind) return null;
  const canShare = item.openShare && matchProfileNotification(item.destinationAppScreen);
  return (
    <View style={styles.footer}>
      {kind === 'follow' && (
        <FollowButton userId={readId(item.resourceId) ?? 0} locationAnalytics="notification-entry" />
      )}
      {kind === 'topic' && (
        <NotificationButton title={PAGES_STRINGS['bv.NotificationsPage'].viewTopic} onPress={onOpen} />
      )}
      {kind === 'share' && (
        <NotificationButton title={COMMON_STRINGS.share} onPress={canShare ? () => shareUser(item) : onOpen} />
      )}
    </View>
  );
}

function NotificationButton({ title, onPress }: { title: string; onPress: () => void }) {
  const { colorScheme } = useStyles();
  const { text } = commonColor[colorScheme];
  return (
    <CorvaneChip
      title={title}
      titleWeight="semi-bold"
      inactiveColors={{ backgroundColor: text.primary, borderColor: text.primary, textColor: text.inverted }}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ footer: { flexDirection: 'row', marginTop: spacing.xs } });
