// Drawn by studio/art: change it there and export it again.
import { Ellipse, G, Path } from 'react-native-svg';
import { createDrawing } from '../../create-drawing';

export const BvBestCareerSvg = createDrawing(
  'BvBestCareerSvg',
  { width: 142, height: 60, viewBox: '0 0 142 60' },
  () => (
    <>
      <Path
        d="M20.8 49.7C16.9 46.7 13.6 46.1 10.8 42.1C8 38 7 34.9 7 30C7 25.1 8.1 22.1 10.8 18C13.2 14.3 16.1 13.6 19.5 10.8"
        fill="none"
        stroke="#F79009"
        strokeWidth={1.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G transform="translate(16.54 51.54) rotate(-90)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FDB022" />
      </G>
      <G transform="translate(15.77 42.66) rotate(-18)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FEDF89" />
      </G>
      <G transform="translate(6.87 42.2) rotate(-58)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FDB022" />
      </G>
      <G transform="translate(10.92 34.26) rotate(14)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FEDF89" />
      </G>
      <G transform="translate(3.61 29.15) rotate(-26)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FDB022" />
      </G>
      <G transform="translate(11.26 24.56) rotate(46)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FEDF89" />
      </G>
      <G transform="translate(7.77 16.36) rotate(6)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FDB022" />
      </G>
      <G transform="translate(16.69 16.52) rotate(78)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FEDF89" />
      </G>
      <G transform="translate(18.08 7.71) rotate(38)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FDB022" />
      </G>
      <Path
        d="M121.2 49.7C125.1 46.7 128.4 46.1 131.2 42.1C134 38 135 34.9 135 30C135 25.1 133.9 22.1 131.2 18C128.8 14.3 125.9 13.6 122.5 10.8"
        fill="none"
        stroke="#F79009"
        strokeWidth={1.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G transform="translate(125.46 51.54) rotate(90)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FDB022" />
      </G>
      <G transform="translate(126.23 42.66) rotate(18)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FEDF89" />
      </G>
      <G transform="translate(135.13 42.2) rotate(58)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FDB022" />
      </G>
      <G transform="translate(131.08 34.26) rotate(-14)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FEDF89" />
      </G>
      <G transform="translate(138.39 29.15) rotate(26)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FDB022" />
      </G>
      <G transform="translate(130.74 24.56) rotate(-46)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FEDF89" />
      </G>
      <G transform="translate(134.23 16.36) rotate(-6)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FDB022" />
      </G>
      <G transform="translate(125.31 16.52) rotate(-78)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FEDF89" />
      </G>
      <G transform="translate(123.92 7.71) rotate(-38)">
        <Ellipse cx={0} cy={0} rx={2.3} ry={5} fill="#FDB022" />
      </G>
      <Path
        d="M50.9 19.8A4 4.7 0 1 0 50.9 25.7M54.5 27.4L57.8 18L61.2 27.4M55.8 24.3H59.9M64.8 27.4V18H67.9A2.7 2.7 0 0 1 67.9 23.4H64.8M67.9 23.4L70.9 27.4M79.5 18H74.5V27.4H79.5M74.5 22.7H78.9M88.2 18H83.2V27.4H88.2M83.2 22.7H87.5M91.8 27.4V18H94.9A2.7 2.7 0 0 1 94.9 23.4H91.8M94.9 23.4L97.9 27.4"
        fill="none"
        stroke="#FFFCF0"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M46.7 36.4A4 4.7 0 1 0 47 41.3V39.7H44.5M50.6 44V34.6H53.7A2.7 2.7 0 0 1 53.7 40H50.6M53.7 40L56.7 44M64.3 34.6A4 4.7 0 1 0 64.3 44A4 4.7 0 1 0 64.3 34.6ZM72 34.6L74.3 44L77 36.6L79.7 44L82.1 34.6M85.7 34.6H92.4M89 34.6V44M96 34.6V44M102.1 34.6V44M96 39.3H102.1"
        fill="none"
        stroke="#FFFCF0"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
);
