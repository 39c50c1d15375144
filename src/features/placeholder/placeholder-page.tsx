import type { PageName } from '@/foundation/page-names';

import { PlaceholderScreen } from './placeholder-screen';

/** Stand-in: what a page shows until its own component is written and stands in the registry. */
export function createPlaceholderPage(pageName: PageName) {
  function PlaceholderPage(props: object) {
    const propNames = Object.entries(props).flatMap(([name, value]) => (value === undefined ? [] : [name]));
    return <PlaceholderScreen pageName={pageName} propNames={propNames} />;
  }
  PlaceholderPage.displayName = `Placeholder(${pageName})`;
  return PlaceholderPage;
}
