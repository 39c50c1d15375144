import { useCallback, useEffect, useRef, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { commonColor } from '@/theme/common-color';

import { useLatest } from '../use-latest';
import { useStyles } from '../use-styles';

export type BackgroundColorChange = {
  /** Back to the background of the colour scheme. */
  reset?: boolean;
  /** A tint for the light scheme. The dark ones stay as they are. */
  newColor?: string;
};

const TIMING = { duration: 300, easing: Easing.linear };

/** The background that a page shares with its steps. It follows a change of the colour scheme. */
export function useAnimatedBackground() {
  const { colorScheme } = useStyles();
  const latestScheme = useLatest(colorScheme);
  const tint = useRef<string>(undefined);
  const [firstColor] = useState<string>(commonColor[colorScheme].surfaces.background);
  const shown = useRef(firstColor);
  const colorSv = useSharedValue(firstColor);

  const show = useCallback(() => {
    const plain = commonColor[latestScheme.current].surfaces.background;
    const color = latestScheme.current === 'light' ? (tint.current ?? plain) : plain;
    if (color === shown.current) return; // asked for at every movement of a finger
    shown.current = color;
    colorSv.set(withTiming(color, TIMING));
  }, [colorSv, latestScheme]);
  useEffect(show, [show, colorScheme]);

  const updateBackgroundAnimatedColor = useCallback(
    ({ reset, newColor }: BackgroundColorChange) => {
      if (reset) tint.current = undefined;
      else tint.current = newColor ?? tint.current;
      show();
    },
    [show],
  );

  const backgroundAnimatedStyle = useAnimatedStyle(() => ({ backgroundColor: colorSv.value }));
  return { backgroundAnimatedStyle, updateBackgroundAnimatedColor };
}
