import { CoreComponentsTestPage, CoreProvider } from '@corvane/core-components';
import type { ThemeName } from '@corvane/core-components/tokens/palettes';
import { useMemo, useState } from 'react';

/** The design system's own gallery, in a default theme of choice. */
export function PackagePage({ onClose }: { onClose: () => void }) {
  const [theme, setTheme] = useState<ThemeName>('default');
  const config = useMemo(() => ({ colorMode: 'light' as const, defaultTheme: theme }), [theme]);
  return (
    <CoreProvider config={config}>
      <CoreComponentsTestPage currentTheme={theme} onThemeChange={setTheme} onBackPress={onClose} />
    </CoreProvider>
  );
}
