// Drawn by studio/art: change it there and export it again.
import { Circle, Ellipse, Path } from '../shapes';
import { createPathNodeIcon } from '../create-path-node-icon';

export const VideoIconSvg = createPathNodeIcon(
  'VideoIconSvg',
  { width: 96, height: 114, viewBox: '0 0 96 114' },
  (c) => (
    <>
      <Path d="M0 91V97A48 16 0 0 0 96 97V91Z" fill={c[500]} />
      <Ellipse cx={48} cy={91} rx={44} ry={12} fill={c[400]} stroke={c[200]} strokeWidth={8} />
      <Path d="M42 70V94M38 74L24 97M46 74L60 97" fill="none" stroke={c[600]} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M58 55C58 54.5 58.4 53.8 58.9 53.5L75.2 43.5C75.6 43.2 76 43.5 76 44L76 68C76 68.6 75.6 68.8 75.1 68.6L58.9 60.5C58.4 60.2 58 59.6 58 59ZM12 49C12 45.7 14.7 43 18 43L54 43C57.3 43 60 45.7 60 49L60 63C60 66.3 57.3 69 54 69L18 69C14.7 69 12 66.3 12 63Z" fill={c[600]} strokeWidth={3.32} strokeLinecap="round" strokeLinejoin="round" stroke={c[600]} />
      <Path d="M58 60C58 59.5 58.4 58.8 58.9 58.5L75.2 48.5C75.6 48.2 76 48.5 76 49L76 73C76 73.6 75.6 73.8 75.1 73.6L58.9 65.5C58.4 65.2 58 64.6 58 64ZM12 54C12 50.7 14.7 48 18 48L54 48C57.3 48 60 50.7 60 54L60 68C60 71.3 57.3 74 54 74L18 74C14.7 74 12 71.3 12 68Z" fill={c[400]} strokeWidth={3.32} strokeLinecap="round" strokeLinejoin="round" stroke={c[400]} />
      <Circle cx={24} cy={31} r={10} fill={c[200]} />
      <Circle cx={24} cy={35} r={10} fill={c[300]} />
      <Circle cx={48} cy={24} r={15} fill={c[200]} />
      <Circle cx={48} cy={28} r={15} fill={c[300]} />
      <Circle cx={24} cy={30.4} r={2} fill={c[500]} />
      <Circle cx={20.02} cy={37.3} r={2} fill={c[500]} />
      <Circle cx={27.98} cy={37.3} r={2} fill={c[500]} />
      <Circle cx={48} cy={20.6} r={3.2} fill={c[500]} />
      <Circle cx={41.59} cy={31.7} r={3.2} fill={c[500]} />
      <Circle cx={54.41} cy={31.7} r={3.2} fill={c[500]} />
    </>
  ),
);
