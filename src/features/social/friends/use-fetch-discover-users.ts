import type { UsersReply } from '@corvane/contract/social';
import { useEffect } from 'react';

import { normalizeUsersDataList } from '@/store/users/user-normalisers';
import { usePagination } from '@/ui/use-pagination';

export type FetchUsers = (userId: number, nextUrl?: string) => Promise<UsersReply>;

/** A list of people, page by page. Its first page comes by itself. */
export function useFetchDiscoverUsers(fetchUsers: FetchUsers, userId: number) {
  const { data, requestStatus, refresh, loadMore } = usePagination(async (nextUrl?: string) => {
    const { objects, meta } = await fetchUsers(userId, nextUrl);
    return { items: normalizeUsersDataList(objects), next: meta?.next };
  });
  useEffect(refresh, [refresh]);
  return {
    results: data,
    requestStatus,
    fetch: (isRefresh = false) => (isRefresh ? refresh() : loadMore()),
  };
}
