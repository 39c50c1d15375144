/** What the footer covers above the system's own bar. */
export const BASE_FOOTER_HEIGHT = 180;
/** More, while it says why a node is locked. */
export const LOCKED_MESSAGE_HEIGHT = 36;
/** More, while it tells of coming stories. */
export const COMING_SOON_EXTRA_HEIGHT = 60;
