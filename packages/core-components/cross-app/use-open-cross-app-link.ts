import { openAddress } from '@corvane/platform/open-address';
import { useCallback } from 'react';

import { useCoreConfig } from '../provider/core-context';
import { buildCrossAppUrl, type InstallLink } from './install-link';

/** Leads to another of the maker's apps, and tells it from which one. */
export function useOpenCrossAppLink() {
  const { appCode } = useCoreConfig();
  return useCallback(
    async (link: Omit<InstallLink, 'sourceApp'>) => {
      if (!appCode) {
        throw new Error('[cross-app] useOpenCrossAppLink requires CoreConfig.appCode to be set by CoreProvider.');
      }
      await openAddress(buildCrossAppUrl({ ...link, sourceApp: appCode }));
    },
    [appCode],
  );
}
