// Drawn by studio/art: change it there and export it again.
import { Circle, Ellipse, Path } from '../shapes';
import { createPathNodeIcon } from '../create-path-node-icon';

export const CrownIconCompletedSvg = createPathNodeIcon(
  'CrownIconCompletedSvg',
  { width: 128, height: 122, viewBox: '0 0 128 122' },
  (c) => (
    <>
      <Path d="M0 92V100A64 20 0 0 0 128 100V92Z" fill={c[500]} />
      <Ellipse cx={64} cy={92} rx={60} ry={16} fill={c[400]} stroke={c[200]} strokeWidth={8} />
      <Path d="M17 37C17 37 32.6 60.6 44 55C60 47.2 64 14 64 14C64 14 68 47.2 84 55C95.4 60.6 111 37 111 37C111 37 101.5 87 101.5 87C101.5 87 79.2 97.5 64 97.5C48.8 97.5 26.5 87 26.5 87C26.5 87 17 37 17 37Z" fill={c[500]} />
      <Circle cx={20} cy={34.5} r={8} fill={c[500]} />
      <Circle cx={64} cy={14.5} r={8} fill={c[500]} />
      <Circle cx={108} cy={34.5} r={8} fill={c[500]} />
      <Path d="M20 34C20 34 33.4 56.8 44 52C59.3 45.1 64 14 64 14C64 14 68.8 45.1 84 52C94.7 56.8 108 34 108 34C108 34 100 84 100 84C100 84 78.5 93 64 93C49.5 93 28 84 28 84C28 84 20 34 20 34Z" fill={c[300]} />
      <Circle cx={20} cy={32} r={6.5} fill={c[300]} />
      <Circle cx={64} cy={12} r={6.5} fill={c[300]} />
      <Circle cx={108} cy={32} r={6.5} fill={c[300]} />
      <Path d="M62.5 60.6C63.3 59.6 64.7 59.6 65.5 60.6L71.5 68.1C72.3 69.2 72.3 70.8 71.5 71.9L65.5 79.4C64.7 80.4 63.3 80.4 62.5 79.4L56.5 71.9C55.7 70.8 55.7 69.2 56.5 68.1ZM40.5 61.4C41.3 60.3 42.7 60.3 43.5 61.4L46.5 65.1C47.3 66.2 47.3 67.8 46.5 68.9L43.5 72.6C42.7 73.7 41.3 73.7 40.5 72.6L37.5 68.9C36.7 67.8 36.7 66.2 37.5 65.1ZM84.5 61.4C85.3 60.3 86.7 60.3 87.5 61.4L90.5 65.1C91.3 66.2 91.3 67.8 90.5 68.9L87.5 72.6C86.7 73.7 85.3 73.7 84.5 72.6L81.5 68.9C80.7 67.8 80.7 66.2 81.5 65.1Z" fill={c[700]} />
    </>
  ),
);
