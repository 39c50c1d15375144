import { paletteColors } from '@/theme/palettes';
import { CrownIconCompletedSvg } from '@/ui/paths/icons/crown-icon-completed-svg';
import { CrownIconSvg } from '@/ui/paths/icons/crown-icon-svg';
import { QuizIconCompletedSvg } from '@/ui/paths/icons/quiz-icon-completed-svg';
import { QuizIconSvg } from '@/ui/paths/icons/quiz-icon-svg';
import { TowerIconCompletedSvg } from '@/ui/paths/icons/tower-icon-completed-svg';
import { TowerIconSvg } from '@/ui/paths/icons/tower-icon-svg';
import { VideoIconCompletedSvg } from '@/ui/paths/icons/video-icon-completed-svg';
import { VideoIconSvg } from '@/ui/paths/icons/video-icon-svg';

export const ASSET_TYPES = ['tower', 'crown', 'quiz', 'video'] as const;
export const STATES = ['completed', 'unlocked', 'locked'] as const;
export const AVAILABLE_COLORS = Object.keys(paletteColors) as (keyof typeof paletteColors)[];

export type AssetType = (typeof ASSET_TYPES)[number];
export type AssetState = (typeof STATES)[number];

export const ICONS = {
  tower: { completed: TowerIconCompletedSvg, other: TowerIconSvg },
  crown: { completed: CrownIconCompletedSvg, other: CrownIconSvg },
  quiz: { completed: QuizIconCompletedSvg, other: QuizIconSvg },
  video: { completed: VideoIconCompletedSvg, other: VideoIconSvg },
};

const capitalize = (text: string) => text[0].toUpperCase() + text.slice(1);

export const getAssetTypeLabel = (type: AssetType) => capitalize(type);
export const getStateLabel = (state: AssetState) => capitalize(state);
