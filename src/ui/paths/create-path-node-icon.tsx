import type { ColorRamp } from '@corvane/core-components/tokens/palettes';
import { memo, type ReactNode } from 'react';

import { createDrawing, type DrawingProps } from '@/artwork/create-drawing';
import {
  getPathNodeOpacity,
  GRAY_PALETTE,
  type PathColorName,
  type PathNodeState,
  usePathNodeColors,
} from '@/theme/palettes';

export type PathNodeIconProps = DrawingProps & { colorName?: PathColorName; state?: PathNodeState };

/** A node of a learning path: grey and faint while it is locked, muted while it is open, and full once completed. */
export function createPathNodeIcon(
  name: string,
  size: { width: number; height: number; viewBox: string },
  render: (ramp: ColorRamp, id: string) => ReactNode,
) {
  // An icon fits its box, and a browser would clip each one by itself.
  const defaults = { ...size, overflow: 'visible', own: { ramp: GRAY_PALETTE } } as const;
  const Drawing = createDrawing(name, defaults, ({ ramp }, id) => render(ramp, id));
  const Icon = memo(function Icon({ colorName = 'Bronze', state = 'unlocked', ...props }: PathNodeIconProps) {
    return <Drawing ramp={usePathNodeColors(colorName, state)} opacity={getPathNodeOpacity(state)} {...props} />;
  });
  Icon.displayName = name;
  return Icon;
}
