// Drawn by studio/art: change it there and export it again.
import { Ellipse, G, Path } from 'react-native-svg';
import { createDrawing } from '../../create-drawing';

export const BvEssentialEducationSvg = createDrawing(
  'BvEssentialEducationSvg',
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
        d="M37.9 18H32.8V27.4H37.9M32.8 22.7H37.2M47.3 19.5C46.2 17.5 41.9 17.6 41.9 20.4C41.9 23.1 47.5 22 47.5 25C47.5 27.9 42.6 27.9 41.5 25.7M56.9 19.5C55.9 17.5 51.6 17.6 51.6 20.4C51.6 23.1 57.2 22 57.2 25C57.2 27.9 52.2 27.9 51.2 25.7M65.9 18H60.8V27.4H65.9M60.8 22.7H65.2M69.5 27.4V18L76.2 27.4V18M79.8 18H86.5M83.2 18V27.4M90.2 18V27.4M93.8 27.4L97.2 18L100.5 27.4M95.1 24.3H99.2M104.1 18V27.4H109.2"
        fill="none"
        stroke="#FFFCF0"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M34.8 34.6H29.8V44H34.8M29.8 39.3H34.2M38.5 34.6V44H40.8A4.4 4.7 0 0 0 40.8 34.6ZM48.8 34.6V40.3A3.4 3.7 0 0 0 55.5 40.3V34.6M65.9 36.4A4 4.7 0 1 0 65.9 42.3M69.5 44L72.9 34.6L76.2 44M70.8 40.9H74.9M79.8 34.6H86.5M83.2 34.6V44M90.2 34.6V44M97.8 34.6A4 4.7 0 1 0 97.8 44A4 4.7 0 1 0 97.8 34.6ZM105.5 44V34.6L112.2 44V34.6"
        fill="none"
        stroke="#FFFCF0"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
);
