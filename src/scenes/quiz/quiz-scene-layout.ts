import { ROOT_HEADER_HEIGHT, SCREEN_HEADER_MARGIN_WITH_PADDING } from '@/foundation/constants';

/** What question scenes leave free at the top for the bar above them. */
export const QUIZZES_SCENE_PROGRESS_BAR_HEIGHT = ROOT_HEADER_HEIGHT + SCREEN_HEADER_MARGIN_WITH_PADDING;

const UNDER_CHAPTER_BAR = 64;
const UNDER_SCOREBOARD = 70;

export const getSceneTopMargin = (isInMatch: boolean, topInset: number) =>
  topInset + (isInMatch ? QUIZZES_SCENE_PROGRESS_BAR_HEIGHT + UNDER_SCOREBOARD : UNDER_CHAPTER_BAR);
