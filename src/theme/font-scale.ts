export {
  ANDROID_FONT_SCALE,
  getAndroidPixelRatio,
  scaleToFontSettings,
} from '@corvane/core-components/utilities/font-scale';
