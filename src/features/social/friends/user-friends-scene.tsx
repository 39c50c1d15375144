import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { atUsername, quoteName } from '@/foundation/texts/text-functions';
import { useAppSelector } from '@/store/hooks';
import { selectIsCurrentUserId } from '@/store/profile/profile-selectors';
import { selectUserProperty } from '@/store/users/user-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { useStyles } from '@/ui/use-styles';
import { DiscoverUsersList } from '@/ui/users/discover-users-list';

import { NoUsers } from './no-users';
import { PlaceholderDiscoverUsers } from './placeholder-discover-users';
import { type FetchUsers, useFetchDiscoverUsers } from './use-fetch-discover-users';

type Friends = 'followers' | 'following';

type UserFriendsSceneProps = {
  userId: number;
  initialFetchFunction: FetchUsers;
  listHeader?: ReactElement;
  type?: Friends;
};

export function UserFriendsScene({
  userId,
  initialFetchFunction,
  listHeader,
  type = 'followers',
}: UserFriendsSceneProps) {
  const { styles } = useStyles(createStyleSheet);
  const emptyTexts = useEmptyTexts(userId, type);
  const { results, requestStatus, fetch } = useFetchDiscoverUsers(initialFetchFunction, userId);
  return (
    <View style={styles.scene}>
      <View style={styles.separator} />
      {requestStatus === 'initial-loading' && results.length === 0 ? (
        <PlaceholderDiscoverUsers />
      ) : (
        <DiscoverUsersList
          users={results}
          requestStatus={requestStatus}
          fetchMoreUsers={fetch}
          listHeader={listHeader}
          listEmptyComponent={<NoUsers requestStatus={requestStatus} {...emptyTexts} />}
          locationAnalytics={`user-friends-${type}-tab`}
        />
      )}
    </View>
  );
}

const { empty } = PAGES_STRINGS['bv.UserFriendsPage'];
const OWN_TITLES = { followers: empty.currentUserFollowersTitle, following: empty.currentUserFollowingTitle };
const TITLES = { followers: empty.followersTitle, following: empty.followingTitle };

function useEmptyTexts(userId: number, type: Friends) {
  const isOneself = useAppSelector(selectIsCurrentUserId(userId));
  const firstName = useAppSelector(selectUserProperty(userId, 'firstName'));
  const username = useAppSelector(selectUserProperty(userId, 'username'));
  if (isOneself) return { title: OWN_TITLES[type], description: empty.currentUserDescription };
  const name = firstName || atUsername(username);
  return { title: `${quoteName(name)} ${TITLES[type]}`, description: empty.description };
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces } = commonColor[colorScheme];
  return StyleSheet.create({
    scene: { flex: 1, backgroundColor: surfaces.background },
    separator: { height: 1, backgroundColor: surfaces.underground },
  });
};
