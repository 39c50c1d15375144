// Drawn by studio/art: change it there and export it again.
import { Ellipse, Path } from '../shapes';
import { createPathNodeIcon } from '../create-path-node-icon';

export const TowerIconCompletedSvg = createPathNodeIcon(
  'TowerIconCompletedSvg',
  { width: 128, height: 176, viewBox: '0 0 128 176' },
  (c) => (
    <>
      <Path d="M0 144V154A64 21 0 0 0 128 154V144Z" fill={c[500]} />
      <Ellipse cx={64} cy={144} rx={60} ry={17} fill={c[400]} stroke={c[200]} strokeWidth={8} />
      <Ellipse cx={64} cy={141} rx={39} ry={12} fill={c[500]} />
      <Ellipse cx={64} cy={136} rx={32} ry={10} fill={c[300]} />
      <Path d="M32 70H96V136H32Z" fill={c[300]} />
      <Path d="M32 70H96V86A32 9 0 0 1 32 86Z" fill={c[500]} />
      <Path d="M28 64V42H40V48H50V38H78V48H88V42H100V64A36 9 0 0 1 28 64Z" fill={c[500]} />
      <Path d="M64 14L92 53A28 8 0 0 1 36 53Z" fill={c[400]} />
      <Path d="M64 4L84 9L64 15Z" fill={c[600]} stroke={c[600]} strokeWidth={4} strokeLinejoin="round" />
      <Path d="M64 4V18" fill="none" stroke={c[600]} strokeWidth={4} strokeLinecap="square" strokeLinejoin="round" />
      <Path d="M28 50A36 9 0 0 0 41 56.9L44 50.5A31.3 7.8 0 0 1 32.7 44.5ZM53 58.6A36 9 0 0 0 75 58.6L73.6 51.9A31.3 7.8 0 0 1 54.4 51.9ZM87 56.9A36 9 0 0 0 100 50L95.3 44.5A31.3 7.8 0 0 1 84 50.5Z" fill={c[200]} />
      <Path d="M28 76A36 9 0 0 0 100 76L100 50A36 9 0 0 1 87 56.9L87 66.9A36 9 0 0 1 75 68.6L75 58.6A36 9 0 0 1 53 58.6L53 68.6A36 9 0 0 1 41 66.9L41 56.9A36 9 0 0 1 28 50Z" fill={c[300]} />
      <Path d="M53 136V114A11 12 0 0 1 75 114V136Z" fill={c[700]} />
      <Path d="M48 138V114A16 17 0 0 1 80 114V138H75V114A11 12 0 0 0 53 114V138ZM44 136H84V143H44Z" fill={c[500]} />
    </>
  ),
);
