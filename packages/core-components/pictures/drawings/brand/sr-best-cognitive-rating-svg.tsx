// Drawn by studio/art: change it there and export it again.
import { Ellipse, G, Path } from 'react-native-svg';
import { createDrawing } from '../../create-drawing';

export const SrBestCognitiveRatingSvg = createDrawing(
  'SrBestCognitiveRatingSvg',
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
        d="M45.1 19.5C44 17.5 39.7 17.6 39.7 20.4C39.7 23.1 45.3 22 45.3 25C45.3 27.9 40.4 27.9 39.3 25.7M48.9 18V27.4M55 18V27.4M48.9 22.7H55M58.6 27.4L62 18L65.3 27.4M60 24.3H64M69 27.4V18H72A2.7 2.7 0 0 1 72 23.4H69M72 23.4L75 27.4M78.6 27.4V18H81.7A2.7 2.7 0 0 1 81.7 23.4H78.6M93.1 18H88V27.4H93.1M88 22.7H92.4M96.7 27.4V18H99.8A2.7 2.7 0 0 1 99.8 23.4H96.7M99.8 23.4L102.7 27.4"
        fill="none"
        stroke="#FFFCF0"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M38.7 34.6H45.4M42 34.6V44M49 34.6V44M55.1 34.6V44M49 39.3H55.1M58.7 34.6V44M62.3 44V34.6L69 44V34.6M72.7 34.6V44M78.7 34.6L72.7 40M75 38.2L78.7 44M82.3 34.6V44M85.9 44V34.6L92.7 44V34.6M103 36.4A4 4.7 0 1 0 103.3 41.3V39.7H100.9"
        fill="none"
        stroke="#FFFCF0"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
);
