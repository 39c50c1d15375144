/** A phone takes the touch away from what lies under a drag. */
export const dropClickAfterDrag = () => {};
