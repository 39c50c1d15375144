/** All circles share the centre of the square area. */
export const GALAXY_LAYOUT = {
  orbitSize: 350,
  iconSize: 50,
  iconHalf: 25,
  /** Of the circle on which the icons sit. */
  radius: 130,
  /** Diameters. */
  outerRing: 330,
  middleRing: 260,
  innerRing: 165,
  dotSize: 6,
} as const;

const ICON_ANGLES = [270, 330, 55, 130, 200];

/** In degrees, clockwise from the top. */
export const getIconAngle = (index: number) => ICON_ANGLES[index % ICON_ANGLES.length];

/** From the inside out, as they appear. */
export const RINGS = [GALAXY_LAYOUT.innerRing, GALAXY_LAYOUT.middleRing, GALAXY_LAYOUT.outerRing];

export type Ring = 'inner' | 'middle' | 'outer';
export const RING_INDEX: Record<Ring, number> = { inner: 0, middle: 1, outer: 2 };

type Dot = { ring: Ring; startAngle: number; clockwise: boolean };

/** Their angles begin at the right and grow clockwise. */
export const DOTS: Dot[] = [
  { ring: 'outer', startAngle: -0.5 * Math.PI, clockwise: true },
  { ring: 'outer', startAngle: -1.25 * Math.PI, clockwise: true },
  { ring: 'outer', startAngle: 0.4 * Math.PI, clockwise: true },
  { ring: 'middle', startAngle: 0.04 * Math.PI, clockwise: false },
  { ring: 'middle', startAngle: -0.85 * Math.PI, clockwise: false },
  { ring: 'inner', startAngle: 0.85 * Math.PI, clockwise: true },
];
