import type { Character } from '@corvane/contract/character';

/** Somebody whom a new reader may choose as a guide, and the story that the guide leads. */
export type HistoricalFigure = { story_id: number; character: Character };

/** `name` is the title above them. */
export type GuideCandidates = { name: string; characters: HistoricalFigure[] };

let chosenCharacter: HistoricalFigure | undefined;
let historicalFigures: HistoricalFigure[] | undefined;
let userProfileTitle: string | undefined;

/** Outlives the funnel that fills it: the main screen opens the story of the chosen guide. */
export const SETUP_STORY_PICK_CONTROLLER = {
  setSetupChosenCharacter: (figure: HistoricalFigure) => void (chosenCharacter = figure),
  getSetupChosenCharacter: () => chosenCharacter,
  resetSetupStoryPick: () => void (chosenCharacter = undefined),

  /** Those that the server recommends. */
  setSetupHistoricalFigures: (figures: HistoricalFigure[]) => void (historicalFigures = figures),
  getSetupHistoricalFigures: () => historicalFigures,

  setSetupUserProfileTitle: (title: string) => void (userProfileTitle = title),
  getSetupUserProfileTitle: () => userProfileTitle,
};
