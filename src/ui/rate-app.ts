import { openAddress } from '@corvane/platform/open-address';
import { canRequestReview, getStoreReviewAddress, requestStoreReview } from '@corvane/platform/store-review';

import { ENVIRONMENT_TYPE } from '@/foundation/build/environment';
import { getStoreUrl } from '@/foundation/build/installed-build';

type ReviewCallbacks = { onRateSuccess?: () => void; callbackAfterRate?: () => void };

export const RateApp = {
  /** The system decides whether the reader sees anything. */
  async showInAppReview({ onRateSuccess, callbackAfterRate }: ReviewCallbacks = {}) {
    try {
      if (await canRequestReview()) {
        await requestStoreReview();
        onRateSuccess?.();
      }
    } catch {
      // Asking is only worth a try.
    }
    callbackAfterRate?.();
  },

  /** Opens the app's page in the store; an app for one of the staging servers has none. */
  async openStoreReview(onOpened?: () => void) {
    if (ENVIRONMENT_TYPE !== 'production') return;
    try {
      await openAddress(getStoreReviewAddress() ?? (await getStoreUrl()));
      onOpened?.();
    } catch {
      // Whoever can't open the store goes on without it.
    }
  },
};
