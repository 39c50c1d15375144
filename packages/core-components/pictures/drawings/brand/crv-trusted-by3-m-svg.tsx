// Drawn by studio/art: change it there and export it again.
import { Ellipse, G, Path } from 'react-native-svg';
import { createDrawing } from '../../create-drawing';

export const CrvTrustedBy3MSvg = createDrawing(
  'CrvTrustedBy3MSvg',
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
        d="M34.1 27.4V18L38.2 23.4L42.2 18V27.4M45.8 27.4L49.2 18L52.5 27.4M47.2 24.3H51.2M56.2 18V27.4H58.5A4.4 4.7 0 0 0 58.5 18ZM71.5 18H66.5V27.4H71.5M66.5 22.7H70.9M86.5 18H81.5V27.4M81.5 22.7H85.8M94.2 18A4 4.7 0 1 0 94.2 27.4A4 4.7 0 1 0 94.2 18ZM101.8 27.4V18H104.9A2.7 2.7 0 0 1 104.9 23.4H101.8M104.9 23.4L107.9 27.4"
        fill="none"
        stroke="#FFFCF0"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M35 34.6H29.9V44H35M29.9 39.3H34.3M38.6 34.6L44.7 44M44.7 34.6L38.6 44M48.3 44V34.6H51.4A2.7 2.7 0 0 1 51.4 40H48.3M57.7 34.6V44H62.7M70.4 34.6A4 4.7 0 1 0 70.4 44A4 4.7 0 1 0 70.4 34.6ZM78 44V34.6H81.1A2.7 2.7 0 0 1 81.1 40H78M81.1 40L84.1 44M92.7 34.6H87.7V44H92.7M87.7 39.3H92.1M96.4 44V34.6H99.4A2.7 2.7 0 0 1 99.4 40H96.4M99.4 40L102.4 44M111.8 36.1C110.7 34.1 106.4 34.2 106.4 37C106.4 39.7 112.1 38.6 112.1 41.6C112.1 44.5 107.1 44.5 106 42.3"
        fill="none"
        stroke="#FFFCF0"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
);
