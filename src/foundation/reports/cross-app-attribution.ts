import { getStorageValue } from '../storage/storage';

type AttributionParams = { source_app?: string; source_app_location?: string; source_app_custom_ad_id?: string };

/** Which sister app led to this installation, as far as it is known. */
export function getCrossAppAttributionParams(): AttributionParams {
  const sourceApp = getStorageValue('source_app_install');
  const location = getStorageValue('source_app_location');
  const customAdId = getStorageValue('source_app_custom_ad_id');
  return {
    ...(sourceApp && { source_app: sourceApp }),
    ...(location && { source_app_location: location }),
    ...(customAdId && { source_app_custom_ad_id: customAdId }),
  };
}
