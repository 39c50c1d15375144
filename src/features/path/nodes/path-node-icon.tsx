import { memo } from 'react';

import type { PathColorName, PathNodeState } from '@/theme/palettes';
import { CrownIconCompletedSvg } from '@/ui/paths/icons/crown-icon-completed-svg';
import { CrownIconSvg } from '@/ui/paths/icons/crown-icon-svg';
import { QuizIconCompletedSvg } from '@/ui/paths/icons/quiz-icon-completed-svg';
import { QuizIconSvg } from '@/ui/paths/icons/quiz-icon-svg';
import { TowerIconCompletedSvg } from '@/ui/paths/icons/tower-icon-completed-svg';
import { TowerIconSvg } from '@/ui/paths/icons/tower-icon-svg';
import { VideoIconSvg } from '@/ui/paths/icons/video-icon-svg';

import type { PathGridNodeType } from '../grid/path-grid-nodes';
import { DrawnOnce } from './drawn-once';

const ICONS = {
  tower: { open: TowerIconSvg, completed: TowerIconCompletedSvg },
  quiz: { open: QuizIconSvg, completed: QuizIconCompletedSvg },
  crown: { open: CrownIconSvg, completed: CrownIconCompletedSvg },
  /** A film that was seen can be seen again. */
  cutscene: { open: VideoIconSvg, completed: VideoIconSvg },
};

type PathNodeIconProps = { type: PathGridNodeType; colorName: PathColorName; state: PathNodeState };

export const PathNodeIcon = memo(function PathNodeIcon({ type, colorName, state }: PathNodeIconProps) {
  if (type === 'character_card') return null;
  const Icon = ICONS[type][state === 'completed' ? 'completed' : 'open'];
  const name = state === 'locked' ? `${type} locked` : `${type} ${state} ${colorName}`;
  return (
    <DrawnOnce key={name} name={name}>
      <Icon colorName={colorName} state={state} />
    </DrawnOnce>
  );
});
