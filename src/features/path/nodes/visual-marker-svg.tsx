import type { ColorValue } from 'react-native';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { createDrawing, type DrawingProps } from '@/artwork/create-drawing';
import { type PathColorName, usePathNodeColors } from '@/theme/palettes';

import { MARKER_HEIGHT, MARKER_WIDTH } from './node-constants';

const Ring = createDrawing(
  'VisualMarkerSvg',
  {
    width: MARKER_WIDTH,
    height: MARKER_HEIGHT,
    viewBox: `0 0 ${MARKER_WIDTH} ${MARKER_HEIGHT}`,
    own: { color: '' as ColorValue },
  },
  ({ color }, id) => (
    <>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={0} y2={MARKER_HEIGHT}>
          <Stop offset={0} stopColor={color} stopOpacity={0} />
          <Stop offset={0.649} stopColor={color} />
        </LinearGradient>
      </Defs>
      <Path
        d="M0 44.5A91 44.5 0 0 1 182 44.5A91 44.5 0 0 1 0 44.5ZM18.008 38.002A73 36 0 0 1 164.008 38.002A73 36 0 0 1 18.008 38.002Z"
        fill={`url(#${id})`}
        fillRule="evenodd"
      />
    </>
  ),
);

/** A glow on the ground: bright before whatever stands in it, and fading behind. */
export function VisualMarkerSvg({ colorName = 'Bronze', ...props }: DrawingProps & { colorName?: PathColorName }) {
  return <Ring color={usePathNodeColors(colorName, 'completed')[400]} {...props} />;
}
