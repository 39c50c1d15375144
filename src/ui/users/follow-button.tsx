import { useRef } from 'react';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { navigateToAuthPage, navigateToUserPage } from '@/navigation/page-openers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCurrentUserId, selectLoggedState } from '@/store/profile/profile-selectors';
import { selectUserProperty } from '@/store/users/user-selectors';
import { followUser } from '@/store/users/user-thunks';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';

import { CorvaneChip } from '../corvane-chip';
import { useOfflineEngagement } from '../use-offline-engagement';
import { useStyles } from '../use-styles';
import { useOpenUserBlockDrawer } from './user-block-drawer';

type FollowButtonProps = {
  userId: number;
  /** For screen readers, which would else read the same word on every row of a list. */
  name?: string;
  /** Runs once a follow has been started. */
  onPress?: (action: 'follow') => void;
  locationAnalytics?: string;
  useGestureHandler?: boolean;
};

/** Follows somebody, or offers to let in whom the reader keeps out. Only the server knows who is followed already. */
export function FollowButton({
  userId,
  name = '',
  onPress,
  locationAnalytics = 'follow-button',
  useGestureHandler = false,
}: FollowButtonProps) {
  const { colorScheme } = useStyles();
  const { text } = commonColor[colorScheme];
  const dispatch = useAppDispatch();
  const isOneself = useAppSelector(selectCurrentUserId) === userId;
  const isLoggedIn = useAppSelector(selectLoggedState);
  const isBlocked = useAppSelector(selectUserProperty(userId, 'blocked')) ?? false;
  const username = useAppSelector(selectUserProperty(userId, 'username')) ?? '';
  const { isInternetConnected, onEngageOffline } = useOfflineEngagement();
  const { openUserBlockDrawer } = useOpenUserBlockDrawer({ userId, isBlocked });
  const isFollowing = useRef(false);
  if (isOneself) return null;

  function follow() {
    if (!isInternetConnected) return onEngageOffline();
    if (!isLoggedIn) return signInFirst(userId);
    if (isFollowing.current) return;
    isFollowing.current = true;
    void dispatch(followUser(userId, () => void (isFollowing.current = false)));
    Analytics.incrementUserProperty({ key: 'count-total-user-follows' });
    Analytics.logEvent(
      Events.social.followUser,
      { targetProfileId: userId, targetProfileName: username, location: locationAnalytics },
      ['amplitude'],
    );
    onPress?.('follow');
  }
  const title = isBlocked ? ACTIONS_STRINGS.unblock : COMMON_STRINGS.follow;
  return (
    <CorvaneChip
      testID="follow-button"
      title={title}
      titleWeight="semi-bold"
      accessibilityLabel={`${title} ${name || username}`.trim()}
      inactiveColors={{ backgroundColor: text.primary, borderColor: text.primary, textColor: text.inverted }}
      onPress={isBlocked ? openUserBlockDrawer : follow}
      useGestureHandler={useGestureHandler}
    />
  );
}

/** Afterwards the reader finds the person again, and decides anew. */
const signInFirst = (userId: number) =>
  void navigateToAuthPage({
    props: {
      enableCloseButton: true,
      locationAnalytics: 'user-follow-button',
      onSetRootCallback: () => void navigateToUserPage({ props: { fetchUserBy: 'id', userId } }),
    },
  });
