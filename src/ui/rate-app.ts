import { openAddress } from '@corvane/platform/open-address';
import { canRequestReview, getStoreReviewAddress, requestStoreReview } from '@corvane/platform/store-review';

import { ENVIRONMENT_TYPE } from '@/foundation/build/environment';
import { getStoreUrl } from '@/foundation/build/installed-build';
import { timeout } from '@/foundation/timeout';

type ReviewCallbacks = { onRateSuccess?: () => void; callbackAfterRate?: () => void };

/** Some readers wait behind the question on a page without another way out. */
const LONGEST_REVIEW_MS = 10_000;

export const RateApp = {
  /** The system decides whether the reader sees anything. The callback runs also when it never answers. */
  async showInAppReview({ onRateSuccess, callbackAfterRate }: ReviewCallbacks = {}) {
    await Promise.race([askForReview(onRateSuccess), timeout(LONGEST_REVIEW_MS)]);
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

async function askForReview(onRateSuccess?: () => void) {
  try {
    if (!(await canRequestReview())) return;
    await requestStoreReview();
    onRateSuccess?.();
  } catch {
    // Asking is only worth a try.
  }
}
