// Drawn by studio/art: change it there and export it again.
import { Ellipse, Path } from '../shapes';
import { createPathNodeIcon } from '../create-path-node-icon';

export const QuizIconCompletedSvg = createPathNodeIcon(
  'QuizIconCompletedSvg',
  { width: 96, height: 104, viewBox: '0 0 96 104' },
  (c) => (
    <>
      <Path d="M0 81V87A48 16 0 0 0 96 87V81Z" fill={c[500]} />
      <Ellipse cx={48} cy={81} rx={44} ry={12} fill={c[400]} stroke={c[200]} strokeWidth={8} />
      <Ellipse cx={46} cy={40} rx={33} ry={29} fill={c[600]} transform="rotate(45 46 40)" stroke={c[600]} strokeWidth={2} />
      <Ellipse cx={50} cy={36} rx={33} ry={29} fill={c[50]} transform="rotate(45 50 36)" />
      <Ellipse cx={50} cy={36} rx={6.5} ry={7.5} fill={c[400]} transform="rotate(-45 50 36)" />
      <Path d="M64.3 30.7C64.9 32.5 65.5 33.5 65.8 35.5C66.1 37.4 66.1 38.5 65.9 40.3C65.6 42.1 65.3 43.2 64.4 44.8C63.6 46.4 62.9 47.2 61.6 48.4C60.3 49.6 59.4 50.2 57.7 50.9C56 51.6 55 51.9 53.1 52C51.2 52.1 50.1 52 48.2 51.6C46.3 51.1 45.2 50.7 43.5 49.7C41.8 48.8 40.8 48 39.4 46.6C38 45.2 37.3 44.3 36.3 42.5C35.3 40.8 34.9 39.7 34.4 37.8C34 35.9 33.9 34.8 34 32.9C34.1 31 34.4 30 35.1 28.3C35.8 26.6 36.4 25.7 37.6 24.4C38.8 23.1 39.6 22.4 41.2 21.6C42.8 20.8 43.9 20.4 45.7 20.2C47.5 19.9 48.7 19.9 50.5 20.2C52.5 20.5 53.5 21.1 55.3 21.7" fill="none" stroke={c[400]} strokeWidth={5.4} strokeLinecap="butt" strokeLinejoin="round" />
      <Path d="M51 35L72 16" fill="none" stroke={c[600]} strokeWidth={3.88} strokeLinecap="square" strokeLinejoin="round" />
      <Path d="M69.2 20C68.5 20 68.1 19.5 68.2 18.8L69.8 9.2C69.9 8.5 70.5 7.7 71 7.4L80 1.6C80.5 1.3 80.9 1.5 80.9 2.2L80.1 8.8C80.1 9.5 80.5 10.1 81.2 10.1L88.8 10.9C89.5 11 89.6 11.4 89.1 11.8L80.9 19.2C80.4 19.6 79.5 20 78.8 20Z" fill={c[600]} />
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
