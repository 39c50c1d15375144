import { adNetwork } from '@corvane/platform/attribution';
import { getTrackingStatus } from '@corvane/platform/tracking';

import { AdNetworkEvents } from '@/foundation/reports/ad-network-events';

/** Tells the ad network that the app has started, after it knows whether the user may be tracked. */
export async function reportLaunch() {
  try {
    adNetwork.setTrackingAllowed((await getTrackingStatus()) === 'granted');
  } catch {
    // The two events are logged even when the status can't be read.
  }
  AdNetworkEvents.logContentView({ fb_content_type: 'product', fb_content_id: '1' });
  AdNetworkEvents.logOpenedApp();
}
