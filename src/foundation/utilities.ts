/** The general utilities, in one place for those who want several. */
export { isUrlImageValid } from '@/theme/is-url-image-valid';

export { addArrayToDictByProp } from './add-array-to-dict';
export { getTotalProgressByLevel, getUserHighlightStreakIcon, isNumber, roundUpNumber } from './texts/counts';
export { deepCompare } from './deep-compare';
export { EMPTY_ASYNC_FUNCTION, EMPTY_FUNCTION, EMPTY_PROMISE_FUNCTION, EMPTY_TRUE_FUNCTION } from './default-callbacks';
export { isOSSupportingDarkMode } from './device/device';
export { getKeyboardVerticalOffset, isIPad, rateApp, showAppNotInstalledAlert } from './device/device-prompts';
export { fullScreenHeight, screenHeight, screenWidth } from './device/screen-sizes';
export { atHashtag, atUsername, getFullname, removeHtmlTags, replaceAll } from './texts/text-functions';
export { timeout } from './timeout';
export { breakDownDeeplink, checkImageURL, getDomain, getDomainName } from './texts/url-functions';
export { getUrlQueryParams } from './texts/url-query';
export { validateUrl } from './texts/validate-url';
export {
  validateEmail,
  validateFirstName,
  validateLastName,
  validateLocation,
  validatePassword,
  validateSignUpPassword,
} from './texts/validators';
export { getForceUpdateAppAction, isVersionAtLeast } from './build/versions';
