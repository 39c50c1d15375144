// Drawn by studio/art: change it there and export it again.
import { Path } from 'react-native-svg';
import { createDrawing } from '../../create-drawing';
import { Lit } from '../../lit';

export const FlameLogoSvg = createDrawing('FlameLogoSvg', { width: 14, height: 14, viewBox: '0 0 48 48' }, () => (
  <>
    <Lit
      d="M28 1C28 1 28.87 8.1 31 12C33.65 16.87 38.05 17.81 40 23C41.78 27.75 42.81 31.78 40 36C35.8 42.3 31.57 47 24 47C16.43 47 12.32 42.22 8 36C5.33 32.16 7.46 28.65 8 24C8.64 18.45 11 10 11 10C11 10 13.56 18.7 18 19C22.4 19.29 23.86 14.86 26 11C27.93 7.52 28 1 28 1Z"
      tone="#F79009"
      shade="#DC6803"
      x={-4}
      y={-1.8}
    />
    <Path
      d="M26 22C26 22 32.49 28.14 32 33C31.53 37.67 28.69 41.71 24 42C19.6 42.28 17.21 38.24 16 34C15.23 31.3 18.2 30.16 20 28C22.12 25.46 26 22 26 22Z"
      fill="#FDB022"
    />
  </>
));
