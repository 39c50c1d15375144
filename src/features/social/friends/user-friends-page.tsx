import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { getFollowers, getFollowing } from '@/api/social-calls';
import { USER_FRIENDS_TABS } from '@/foundation/constants';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { useAppSelector } from '@/store/hooks';
import { selectIsCurrentUserId } from '@/store/profile/profile-selectors';
import { selectUserProperty } from '@/store/users/user-selectors';
import { OUT_OF_REACH } from '@/ui/out-of-reach';
import { ScreenTemplate } from '@/ui/screen-template';
import { useClosePage } from '@/ui/use-close-page';

import { UserFriendsScene } from './user-friends-scene';
import { UserFriendsSuggestedCard } from './user-friends-suggested-card';
import { UserFriendsSuggestedScene } from './user-friends-suggested-scene';
import { TAB_OPTIONS, UserFriendsTabBar } from './user-friends-tab-bar';

type FriendsTab = (typeof USER_FRIENDS_TABS)[number];

type UserFriendsPageProps = { userId: number; initialScene?: FriendsTab };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.UserFriendsPage': UserFriendsPageProps;
  }
}

const ROUTES = USER_FRIENDS_TABS.map((key) => ({ key, title: key }));

/** Whom somebody follows, and by whom they are followed. */
export function UserFriendsPage({ userId, initialScene = 'following' }: UserFriendsPageProps) {
  const { closePage } = useClosePage();
  const firstName = useAppSelector(selectUserProperty(userId, 'firstName'));
  const username = useAppSelector(selectUserProperty(userId, 'username'));
  const isOneself = useAppSelector(selectIsCurrentUserId(userId));
  // The name may come from an address.
  const [index, setIndex] = useState(() => Math.max(0, USER_FRIENDS_TABS.indexOf(initialScene)));

  const reportOpening = useEffectEvent(() =>
    Analytics.logEvent(Events.consumption.openUserFriends, { initialTab: initialScene }, ['amplitude']),
  );
  useEffect(() => reportOpening(), []);

  function changeTab(next: number) {
    Analytics.logEvent(Events.consumption.changeUserFriendsTab, { newTab: USER_FRIENDS_TABS[next] }, ['amplitude']);
    setIndex(next);
  }
  function showSuggested() {
    Analytics.logEvent(Events.consumption.suggestedFriendsCardTap, {}, ['amplitude']);
    changeTab(USER_FRIENDS_TABS.indexOf('suggested'));
  }
  const scenes = {
    following: (
      <UserFriendsScene
        userId={userId}
        type="following"
        initialFetchFunction={getFollowing}
        listHeader={isOneself ? <UserFriendsSuggestedCard onPress={showSuggested} /> : undefined}
      />
    ),
    followers: <UserFriendsScene userId={userId} type="followers" initialFetchFunction={getFollowers} />,
    suggested: <UserFriendsSuggestedScene />,
  };
  return (
    <ScreenTemplate topbarProps={{ type: 'separator-centered', title: firstName || username, onClose: closePage }}>
      <TabView
        lazy
        commonOptions={TAB_OPTIONS}
        navigationState={{ index, routes: ROUTES }}
        onIndexChange={changeTab}
        renderTabBar={(props) => <UserFriendsTabBar props={props} />}
        renderScene={({ route }) => (
          <View {...(route !== ROUTES[index] && OUT_OF_REACH)} style={styles.scene}>
            {scenes[route.key]}
          </View>
        )}
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({ scene: { flex: 1 } });
