import { ROOT_HEADER_HEIGHT, SCREEN_HEADER_MARGIN_WITH_PADDING } from '@/foundation/constants';

/** What question scenes leave free at the top for the bar above them. */
export const QUIZZES_SCENE_PROGRESS_BAR_HEIGHT = ROOT_HEADER_HEIGHT + SCREEN_HEADER_MARGIN_WITH_PADDING;

const UNDER_CHAPTER_BAR = 64;
const UNDER_SCOREBOARD = 70;
/** Without a status bar the names below the scoreboard would reach into the question. */
const LEAST_TOP_INSET = 24;

export const getSceneTopMargin = (isInMatch: boolean, topInset: number) =>
  isInMatch
    ? Math.max(topInset, LEAST_TOP_INSET) + QUIZZES_SCENE_PROGRESS_BAR_HEIGHT + UNDER_SCOREBOARD
    : topInset + UNDER_CHAPTER_BAR;
