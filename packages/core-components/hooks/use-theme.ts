import { useMemo } from 'react';

import { useCoreConfig } from '../provider/core-context';
import { getPalette, palettes, type ThemeName } from '../tokens/palettes';
import { createSemanticTokens } from '../tokens/semantic-tokens';

/** The theme given, else the configured one, else "default". */
export function useTheme(theme?: ThemeName) {
  const { defaultTheme } = useCoreConfig();
  const activeTheme = theme || defaultTheme || 'default';
  return useMemo(() => ({ activeTheme, palette: getPalette(activeTheme) }), [activeTheme]);
}

export function useSemanticColors(theme?: ThemeName) {
  const { colorMode = 'light' } = useCoreConfig();
  const { activeTheme } = useTheme(theme);
  return useMemo(() => createSemanticTokens(activeTheme, colorMode), [activeTheme, colorMode]);
}

const LIGHTER_RED = { color: palettes.Red[500] };

/** For texts in the red of errors: on a dark ground it takes a lighter one to be read. */
export const useLegibleRed = () => (useCoreConfig().colorMode === 'dark' ? LIGHTER_RED : undefined);
