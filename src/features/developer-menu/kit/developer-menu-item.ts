/** A row of any list for developers. */
export type DeveloperMenuItem = {
  title: string;
  subtitle?: string;
  emoji?: string;
  action: () => void;
  /** In the menu itself: the row ends in no caret, and comes after all others. */
  disableExpanded?: boolean;
};

/** By code unit, so upper-case letters come first. */
export const byTitle = (a: DeveloperMenuItem, b: DeveloperMenuItem) =>
  a.title < b.title ? -1 : Number(a.title > b.title);
