import { router, useGlobalSearchParams, usePathname, useSegments } from 'expo-router';
import { useEffect, useState } from 'react';

import { usePersistObjectCustomContexts } from '@/foundation/storage/named-contexts';
import { login } from '@/store/session/session-thunks';
import { store } from '@/store/store';

import { skipJotUrlLogin } from './sign-in-link-check';
import { hasUserToken } from './start-routing';

/** In a browser, an address or a reload opens any page directly, without the start page and what it does. */
export function useStartElsewhere() {
  const pathname = usePathname();
  const isOrphan = useIsOrphan();
  const [isElsewhere] = useState(pathname !== '/' && !isOrphan);
  usePersistObjectCustomContexts(); // no root page may be there to do it

  useEffect(() => {
    if (isOrphan) router.back(); // to the start page, which lies beneath
    if (!isElsewhere) return;
    skipJotUrlLogin();
    if (hasUserToken()) void store.dispatch(login());
  }, [isElsewhere, isOrphan]);
}

/** After a crash, the browser brings a drawer or an alert back without the page that had opened it. */
function useIsOrphan() {
  const [group] = useSegments();
  const { _navId: navId } = useGlobalSearchParams();
  const [isOrphan] = useState(group === '(overlays)' && navId !== undefined);
  return isOrphan;
}
