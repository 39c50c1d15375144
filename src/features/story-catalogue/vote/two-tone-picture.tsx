import type { ComponentProps } from 'react';
import { Defs, FeColorMatrix, Filter, Image } from 'react-native-svg';

import { createDrawing } from '@/artwork/create-drawing';

type Look = { picture: ComponentProps<typeof Image>['href']; light: string; dark: string };

/** A square picture in the shades between two colours, which take the place of white and black. */
export const TwoTonePicture = createDrawing<Look>(
  'TwoTonePicture',
  { width: 100, height: 100, viewBox: '0 0 100 100', own: { picture: undefined, light: '#FFFFFF', dark: '#000000' } },
  ({ picture, light, dark }, id) => (
    <>
      <Defs>
        <Filter id={id} x="0%" y="0%" width="100%" height="100%">
          <FeColorMatrix values={createToneMatrix(light, dark)} {...IN_SCREEN_COLOURS} />
        </Filter>
      </Defs>
      {picture && (
        <Image href={picture} width={100} height={100} preserveAspectRatio="xMidYMid slice" filter={`url(#${id})`} />
      )}
    </>
  ),
);

/** A browser would work in linear light and turn everything pale. The library hands this on without knowing it. */
const IN_SCREEN_COLOURS: object = { colorInterpolationFilters: 'sRGB' };

/** How much of its brightness a colour has from red, green and blue. */
const BRIGHTNESS = [0.2126, 0.7152, 0.0722];

function createToneMatrix(light: string, dark: string) {
  const lightest = readChannels(light);
  const rows = readChannels(dark).map((darkest, channel) => [
    ...BRIGHTNESS.map((share) => share * (lightest[channel] - darkest)),
    0,
    darkest,
  ]);
  return [...rows.flat(), 0, 0, 0, 1, 0];
}

/** Of "#rrggbb", each from 0 to 1. */
const readChannels = (colour: string) =>
  [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16) / 255);
