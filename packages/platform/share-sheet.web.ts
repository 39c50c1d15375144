/** Many browsers have none. */
export const hasShareSheet = () => 'share' in navigator;

/** Some browsers refuse it without a press just before. */
export const openShareSheet = (text: string) => navigator.share({ text });
