import { Easing } from 'react-native-reanimated';

import type { PathGridNodeType } from '../grid/path-grid-nodes';

/** A completed node shrinks to nothing, and springs back. */
export const SCALE_DOWN_DURATION = 300;
export const anticipateEasing = Easing.bezier(0.36, 0, 0.66, -0.56);

/** One that opens waits, swells and settles. */
export const UNLOCK_ANIMATION_DELAY = 1400;
export const SCALE_UP_PEAK = 1.25;
export const SCALE_UP_DURATION = 300;
export const overshootEasing = Easing.bezier(0.34, 1.56, 0.64, 1);

/** Both end in this. */
export const SPRING_BACK = { stiffness: 275, damping: 25 };

/** The page scrolls on after this time. */
export const NODE_STATE_ANIMATION_DURATION = 900;

export const NODE_HEIGHT = 80;
/** A node grows from a place near its foot. */
export const ANCHOR_Y_PERCENT = 0.75;

export const NODE_DIMENSIONS: { [Type in PathGridNodeType]?: { width: number; height: number } } = {
  tower: { width: 128, height: 176 },
  crown: { width: 128, height: 122 },
  quiz: { width: 96, height: 104 },
  cutscene: { width: 96, height: 114 },
};

export const MARKER_WIDTH = 182;
export const MARKER_HEIGHT = 89;
export const MARKER_BASE_BOTTOM = -MARKER_HEIGHT / 2;
export const MARKER_BOTTOM_PADDING: { [Type in PathGridNodeType]?: number } = {
  tower: -8,
  crown: 8,
  quiz: 12,
  cutscene: 8,
};

export const PULSATE_MIN_SCALE = 1;
export const PULSATE_MAX_SCALE = 1.1;
/** To grow and to shrink again. */
export const PULSATE_DURATION = 1500;
export const FADE_OUT_DURATION = 150;

export const getMarkerScaleForNodeType = (type: PathGridNodeType) => (NODE_DIMENSIONS[type]?.width ?? 128) / 128;

export const getMarkerBottomOffset = (type: PathGridNodeType) =>
  MARKER_BASE_BOTTOM + (MARKER_BOTTOM_PADDING[type] ?? 8);
