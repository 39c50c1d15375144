import { Platform } from 'react-native';

import { getExperimentVariant } from '@/foundation/experiments/experiments';

// Android decodes AVIF from this API level on.
const canDecodeAvif = Platform.OS === 'android' && Number(Platform.Version) >= 31;

const ACCEPT_HEADERS = { Accept: [...(canDecodeAvif ? ['image/avif'] : []), 'image/webp', 'image/*', '*/*'].join() };

/** Asks picture servers for compact formats while that experiment is on. */
export const getImageAcceptHeaders = () =>
  getExperimentVariant('crvmobile_webp_images_enabled', true) === true ? ACCEPT_HEADERS : undefined;
