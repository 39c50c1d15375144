import { hexToRgb } from '@corvane/core-components/utilities/colors';

import type { ColorScheme } from '@/theme/common-color';

export { calculateLuminance, getContrastColorScheme, hexToRgba } from '@corvane/core-components/utilities/colors';

const SEMANTIC_TYPES = ['purple', 'cyan', 'green', 'yellow', 'red', 'grey'] as const;

export const changeOpacityOfRgba = (rgba: string, opacity: number) =>
  `${rgba.slice(0, rgba.lastIndexOf(',') + 1)}${opacity})`;

export const swapTransitionColors = ([first, second]: [string, string]) => [
  changeOpacityOfRgba(second, 0),
  changeOpacityOfRgba(first, 1),
];

export const randomColor = <Color>(colors: readonly Color[]) => colors[Math.round(Math.random() * (colors.length - 1))];

/** Moves the colour towards white in the light scheme and towards black in the others. */
export function getTintHex({ ogColor, opacity, colorScheme }: TintOptions) {
  const tint = (channel: number) =>
    Math.floor(colorScheme === 'light' ? channel + (255 - channel) * opacity : channel * (1 - opacity));
  return `#${Object.values(hexToRgb(ogColor))
    .map((channel) => tint(channel).toString(16).padStart(2, '0'))
    .join('')}`;
}

type TintOptions = { ogColor: string; opacity: number; colorScheme: ColorScheme };

export const chooseByColorScheme = <Option>({ colorScheme, lightOption, darkOption }: SchemeOptions<Option>) =>
  colorScheme.includes('dark') ? darkOption : lightOption;

type SchemeOptions<Option> = { colorScheme: string; lightOption: Option; darkOption: Option };

export const getSemanticsColor = (index: number) => ({
  semanticType: SEMANTIC_TYPES[index % SEMANTIC_TYPES.length] ?? 'purple',
});
