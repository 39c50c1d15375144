export { calculateLuminance, getContrastColorScheme, hexToRgba, interpolateColor, isValidHexColor } from './colors';
export { ANDROID_FONT_SCALE, getAndroidPixelRatio, scaleToFontSettings } from './font-scale';
export { SCREEN_HEIGHT, SCREEN_WIDTH } from './screen-size';
export { getUsernameAvatarBackground, getUsernameInitials } from './user-avatar';
export { isValidEmail } from './validators';
