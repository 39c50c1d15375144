// Drawn by studio/art: change it there and export it again.
import { Ellipse, Path } from '../shapes';
import { createPathNodeIcon } from '../create-path-node-icon';

export const QuizIconSvg = createPathNodeIcon(
  'QuizIconSvg',
  { width: 96, height: 104, viewBox: '0 0 96 104' },
  (c) => (
    <>
      <Path d="M0 81V87A48 16 0 0 0 96 87V81Z" fill={c[500]} />
      <Ellipse cx={48} cy={81} rx={44} ry={12} fill={c[400]} stroke={c[200]} strokeWidth={8} />
      <Ellipse cx={46} cy={40} rx={33} ry={29} fill={c[600]} transform="rotate(45 46 40)" stroke={c[600]} strokeWidth={2} />
      <Ellipse cx={50} cy={36} rx={33} ry={29} fill={c[50]} transform="rotate(45 50 36)" />
      <Ellipse cx={50} cy={36} rx={6.5} ry={7.5} fill={c[400]} transform="rotate(-45 50 36)" />
      <Path d="M62 48C60.3 49.2 59.6 50.1 57.7 50.9C55.8 51.7 54.5 52 52.4 52C50.2 52.1 49 51.9 46.9 51.2C44.7 50.5 43.5 49.9 41.7 48.6C39.8 47.2 38.9 46.3 37.5 44.4C36.2 42.6 35.6 41.4 34.8 39.3C34.2 37.2 33.9 35.9 34 33.7C34 31.6 34.2 30.4 35 28.4C35.8 26.6 36.5 25.5 37.9 24.1C39.3 22.6 40.3 21.9 42.2 21.1C44.1 20.3 45.4 20.1 47.4 20C49.6 19.9 50.9 20.1 53 20.8C55.2 21.4 56.3 22 58.2 23.3C60.1 24.7 61 25.6 62.4 27.5C63.8 29.3 64.4 30.5 65.1 32.6C65.8 34.7 66.1 36 66 38.1C66 40.3 65.8 41.5 65 43.4C64.3 45.3 63.3 46.1 62.2 47.8" fill="none" stroke={c[400]} strokeWidth={5.4} strokeLinecap="butt" strokeLinejoin="round" />
      <Path d="M23 33L30 27.4" fill="none" stroke={c[400]} strokeWidth={1.63} strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M28.4 29.3C28.1 29.4 28 29.3 28.1 28.9L29.8 24.1C29.9 23.8 30.3 23.5 30.6 23.4L33.6 22.7C33.9 22.6 34.1 22.8 34.1 23.1L33.3 26.5C33.2 26.8 32.9 27.2 32.6 27.3Z" fill={c[400]} />
      <Path d="M38 64L46 57.6" fill="none" stroke={c[400]} strokeWidth={2.39} strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M44.1 59.8C43.8 59.9 43.7 59.8 43.8 59.4L45.8 53.8C45.9 53.5 46.3 53.1 46.6 53.1L50.2 52.2C50.5 52.1 50.7 52.3 50.7 52.6L49.7 56.6C49.7 56.9 49.4 57.3 49.1 57.5Z" fill={c[400]} />
      <Path d="M68 50L75.5 44" fill="none" stroke={c[400]} strokeWidth={2.08} strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M73.8 46C73.5 46.1 73.3 46 73.5 45.7L75.3 40.4C75.4 40.1 75.8 39.8 76.1 39.7L79.4 38.9C79.7 38.8 79.9 39 79.9 39.3L79 43C78.9 43.4 78.6 43.7 78.3 43.9Z" fill={c[400]} />
      <Path d="M46 72V84M40 70L30 86M54 70L64 86" fill="none" stroke={c[600]} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" />
    </>
  ),
);
