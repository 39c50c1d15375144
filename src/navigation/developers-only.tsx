import { Redirect } from 'expo-router';
import type { ComponentType, ReactNode } from 'react';

import { useAppSelector } from '@/store/hooks';
import { isDevAccount } from '@/store/session/is-dev-account';

/** Shows the staff's tools to nobody else, however one gets there: by an address, a reload or a step back. */
export function DevelopersOnly({ children }: { children: ReactNode }) {
  return useAppSelector(isDevAccount) ? children : <Redirect href="/" />;
}

/** The same for a single page, in a group that everybody may enter. */
export const forDevelopers = (Page: ComponentType) => () => (
  <DevelopersOnly>
    <Page />
  </DevelopersOnly>
);
