// Drawn by studio/art: change it there and export it again.
import { Ellipse, G, Path } from 'react-native-svg';
import { createDrawing } from '../../create-drawing';

export const SrBestDailyLearningSvg = createDrawing(
  'SrBestDailyLearningSvg',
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
        d="M51.2 18V27.4H53.5A4.4 4.7 0 0 0 53.5 18ZM61.5 27.4L64.9 18L68.2 27.4M62.8 24.3H66.9M71.8 18V27.4M75.5 18V27.4H80.5M84.1 18L87.5 22.7V27.4M90.8 18L87.5 22.7"
        fill="none"
        stroke="#FFFCF0"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M36.7 34.6V44H41.7M50.4 34.6H45.3V44H50.4M45.3 39.3H49.7M54 44L57.3 34.6L60.7 44M55.3 40.9H59.4M64.3 44V34.6H67.4A2.7 2.7 0 0 1 67.4 40H64.3M67.4 40L70.4 44M74 44V34.6L80.7 44V34.6M84.3 34.6V44M88 44V34.6L94.7 44V34.6M105 36.4A4 4.7 0 1 0 105.3 41.3V39.7H102.9"
        fill="none"
        stroke="#FFFCF0"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
);
