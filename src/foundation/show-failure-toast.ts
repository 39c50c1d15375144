import { COMMON_STRINGS } from '@/texts/common-strings';

import { overlayController } from './controller-slots';

/** For what went wrong without a reason that would help anybody. */
export const showFailureToast = () =>
  overlayController?.showToast({ type: 'error-toast', errorText: COMMON_STRINGS.errorFeedback });
