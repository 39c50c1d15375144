/** Also the title that a count is shown under. */
export enum ProgressStatType {
  Chapters = 'Chapters',
  Stories = 'Stories',
}

export const CIRCULAR_PROGRESS_OUT_COLOR = '#DBDBDB';
export const CIRCULAR_PROGRESS_IN_COLOR = '#22B75A';

export const COMPLETED_COLORS_TOWER = {
  darkGrayFill: '#009638',
  mediumGrayFill: '#22B75A',
  lightGrayFill: '#93EAA6',
  darkerGrayFill: '#005300',
};
export const COMPLETED_COLORS_STORY = {
  darkGrayFill: '#009638',
  mediumGrayFill: '#65D381',
  lightGrayFill: '#93EAA6',
  darkerGrayFill: '#007317',
};
export const COMPLETED_COLORS_MAP = {
  [ProgressStatType.Chapters]: COMPLETED_COLORS_TOWER,
  [ProgressStatType.Stories]: COMPLETED_COLORS_STORY,
};

/** In whole percent. A story counts as much as a chapter. */
export function calculatePathProgress(
  totalChapters: number,
  totalStories: number,
  completedChapters: number,
  completedStories: number,
) {
  const total = totalChapters + totalStories;
  if (total === 0) return 0;
  // A chapter that is read again may have been counted twice.
  const done = Math.min(completedChapters, totalChapters) + Math.min(completedStories, totalStories);
  return Math.round((done / total) * 100);
}
