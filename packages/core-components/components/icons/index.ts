export { IconFrame } from '../icon-frame';
export { PaddedIcon } from '../padded-icon';
export {
  BookScanIcon,
  CoreCaretRightIcon,
  CoreCheckIcon,
  CoreCloseIcon,
  CoreQuotationMarkIcon,
  CoreSearchIcon,
  CoreStarFullIcon,
} from './core-icons';
export { CoreAppleIcon, CoreFacebookIcon, CoreGoogleIcon } from './provider-marks';
