import { CoreProvider } from '@corvane/core-components';
import type { ReactNode } from 'react';

const light = { colorMode: 'light' } as const;

/** For components whose surface stays white in the dark mode: so must the texts on it stay dark. */
export const AlwaysLight = ({ children }: { children: ReactNode }) => (
  <CoreProvider config={light}>{children}</CoreProvider>
);
