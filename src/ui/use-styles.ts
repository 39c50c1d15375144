import { use, useMemo } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useScreenHeight } from '@/foundation/device/use-screen-height';
import { selectColorScheme, useSelectViewObject } from '@/foundation/storage/view-object';
import type { ColorScheme } from '@/theme/common-color';

/** Gives the sheet of one scheme, or a function that gives it for a screen height. */
export type StyleFactory<Sheet> = (
  colorScheme: ColorScheme,
  insets: EdgeInsets,
) => Sheet | ((screenHeight: number) => Sheet);

type SchemeStyles<Sheet> = { colorScheme: ColorScheme; styles: Sheet; screenHeight: number };

export function useStyles(createStyleSheet?: undefined, colorScheme?: ColorScheme | null): SchemeStyles<undefined>;
export function useStyles<Sheet>(
  createStyleSheet: StyleFactory<Sheet>,
  colorScheme?: ColorScheme | null,
): SchemeStyles<Sheet>;
/** Hands out a module's sheet for the current colour scheme, or for the one that the caller insists on. */
export function useStyles<Sheet>(createStyleSheet?: StyleFactory<Sheet>, forcedColorScheme?: ColorScheme | null) {
  const storedColorScheme = useSelectViewObject(selectColorScheme);
  const colorScheme = forcedColorScheme ?? storedColorScheme;
  const insets = use(SafeAreaInsetsContext) ?? NO_INSETS;

  const built = useMemo(
    () => createStyleSheet && getBuiltSheet(createStyleSheet, colorScheme, insets),
    [createStyleSheet, colorScheme, insets],
  );
  const { height: screenHeight } = useScreenHeight({ disableUpdate: typeof built !== 'function' });
  const styles = useMemo(() => (isHeightDependent(built) ? built(screenHeight) : built), [built, screenHeight]);

  return { colorScheme, styles, screenHeight };
}

const NO_INSETS: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

// Hundreds of rows use the same few factories, so their sheets are built once for all of them.
const builtSheets = new WeakMap<StyleFactory<unknown>, Map<string, unknown>>();

function getBuiltSheet<Sheet>(createStyleSheet: StyleFactory<Sheet>, colorScheme: ColorScheme, insets: EdgeInsets) {
  const sheets = builtSheets.get(createStyleSheet) ?? new Map<string, unknown>();
  builtSheets.set(createStyleSheet, sheets);
  const key = [colorScheme, insets.top, insets.right, insets.bottom, insets.left].join();
  if (!sheets.has(key)) sheets.set(key, createStyleSheet(colorScheme, insets));
  return sheets.get(key) as ReturnType<StyleFactory<Sheet>>;
}

const isHeightDependent = <Sheet>(built: Sheet | ((height: number) => Sheet)): built is (height: number) => Sheet =>
  typeof built === 'function';
