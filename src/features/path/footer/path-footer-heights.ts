import { scaleToFontSettings } from '@/theme/font-scale';

/** What the footer covers above the system's own bar. Its two lines of text take 45. */
export const BASE_FOOTER_HEIGHT = 135 + scaleToFontSettings(45);
/** More, while it says why a node is locked. */
export const LOCKED_MESSAGE_HEIGHT = scaleToFontSettings(36);
/** More, while it tells of coming stories. */
export const COMING_SOON_EXTRA_HEIGHT = scaleToFontSettings(60);
