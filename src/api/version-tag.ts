import { APP_VERSION } from '@/foundation/build/environment';

/** The server knows a version by its digits alone: 1.4.50 is 1450. */
export const getVersionDigits = () => APP_VERSION.replaceAll('.', '');

export const getVersionTag = () => `mobile-${getVersionDigits()}`;
