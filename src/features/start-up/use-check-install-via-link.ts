import { useEffect } from 'react';

import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';
import { getUrlQueryParams } from '@/foundation/texts/url-query';
import { navigateToFullScreenLoadingPage } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { getOnboardingStateMMKV } from '@/store/onboarding/stored-funnel';
import { selectCurrentUserId, selectLoggedState } from '@/store/profile/profile-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';

/** Uses up an install link of the sister app that asks to add items to the new account. */
export function useCheckInstallViaLink() {
  const userId = useAppSelector(selectCurrentUserId);
  const isLoggedIn = useAppSelector(selectLoggedState);
  const link = getStorageValue('install_url');
  const isOnboarding = getOnboardingStateMMKV() !== null;

  useEffect(() => {
    if (!link || !isLoggedIn || userId === undefined || isOnboarding) return;
    const { u, h, bookvik, ideas } = getUrlQueryParams(link);
    if ((u && h) || !bookvik) return;

    if (ideas) {
      void navigateToFullScreenLoadingPage({
        props: {
          messages: PAGES_STRINGS['bv.FullScreenLoadingPage'].bookvikInvite,
          // No endpoint takes the items, so the page must not say that they were added.
          onLoading: (end) => end({ status: 'failure' }),
        },
      });
    }
    setStorageValue('install_url', undefined);
    // oxlint-disable-next-line react/exhaustive-deps -- another user or another link starts this again
  }, [userId, link]);
}
