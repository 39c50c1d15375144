import { openAddress } from '@corvane/platform/open-address';
import { getStoreReviewAddress } from '@corvane/platform/store-review';

import { ENVIRONMENT_TYPE } from '@/foundation/build/environment';
import { getStoreUrl } from '@/foundation/build/installed-build';

/** Opens the app's page in the store; an app for one of the staging servers has none. */
export async function openStoreReview(onOpened?: () => void) {
  if (ENVIRONMENT_TYPE !== 'production') return;
  try {
    await openAddress(getStoreReviewAddress() ?? (await getStoreUrl()));
    onOpened?.();
  } catch {
    // Whoever can't open the store goes on without it.
  }
}
