import type { ReactElement } from 'react';

import type { UserSummary } from '@/store/users/user-normalisers';
import { DiscoverUsersList } from '@/ui/users/discover-users-list';

const PEOPLE: UserSummary[] = Array.from({ length: 500 }, (_, index) => ({
  id: index + 1,
  username: `reader${index + 1}`,
  firstName: 'Reader',
  lastName: String(index + 1),
  photo: undefined,
  photoBlurhash: undefined,
  url: undefined,
}));

/** Long enough to see, and to measure, whether the kit's components keep up with the finger. */
export const RowList = ({ header }: { header: ReactElement }) => (
  <DiscoverUsersList users={PEOPLE} listHeader={header} isRefreshControlEnable={false} />
);
