import { useEffect, useState } from 'react';

import type { RequestStatus } from '@/store/request-status';
import type { UserSummary } from '@/store/users/user-normalisers';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { DiscoverUsersList } from '@/ui/users/discover-users-list';

import { NoUsers } from './no-users';
import { PlaceholderDiscoverUsers } from './placeholder-discover-users';
import { useFetchRecommendedPeople } from './use-fetch-recommended-people';

const { empty } = PAGES_STRINGS['bv.UserFriendsPage'];

/** People whom the reader may want to follow. */
export function UserFriendsSuggestedScene() {
  const { fetchSuggestedUsersByHashtags } = useFetchRecommendedPeople();
  const [users, setUsers] = useState<UserSummary[]>([]);
  const [requestStatus, setRequestStatus] = useState<RequestStatus>('loading');

  useEffect(
    () =>
      fetchSuggestedUsersByHashtags({
        hashtags: [],
        onRequestSuccess(found) {
          setUsers(found);
          setRequestStatus('success');
        },
      }),
    [fetchSuggestedUsersByHashtags],
  );

  if (requestStatus !== 'success' && users.length === 0) return <PlaceholderDiscoverUsers />;
  return (
    <DiscoverUsersList
      users={users}
      requestStatus={requestStatus}
      listEmptyComponent={
        <NoUsers requestStatus={requestStatus} title={empty.suggestedTitle} description={empty.suggestedDescription} />
      }
      locationAnalytics="user-friends-suggested-tab"
    />
  );
}
