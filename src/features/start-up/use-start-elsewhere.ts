import { usePathname } from 'expo-router';
import { useEffect, useState } from 'react';

import { usePersistObjectCustomContexts } from '@/foundation/storage/named-contexts';
import { login } from '@/store/session/session-thunks';
import { store } from '@/store/store';

import { skipJotUrlLogin } from './sign-in-link-check';
import { hasUserToken } from './start-routing';

/** In a browser, an address or a reload opens any page directly, without the start page and what it does. */
export function useStartElsewhere() {
  const pathname = usePathname();
  const [isElsewhere] = useState(pathname !== '/');
  usePersistObjectCustomContexts(); // no root page may be there to do it

  useEffect(() => {
    if (!isElsewhere) return;
    skipJotUrlLogin();
    if (hasUserToken()) void store.dispatch(login());
  }, [isElsewhere]);
}
