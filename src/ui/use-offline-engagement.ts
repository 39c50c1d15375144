import { overlayController } from '@/foundation/controller-slots';
import { useSelectViewObject } from '@/foundation/storage/view-object';
import { COMMON_STRINGS } from '@/texts/common-strings';

/** For what takes a connection, such as following somebody: whether there is one, and what to answer without it. */
export function useOfflineEngagement() {
  const isInternetConnected = useSelectViewObject((view) => view.isInternetConnected);
  return { isInternetConnected, onEngageOffline };
}

const onEngageOffline = () =>
  overlayController?.showToast({
    type: 'error-toast',
    errorText: COMMON_STRINGS.snackbar.internetConnection.title,
  });
