import { PAGE_NAMES, type PageName } from '@/foundation/page-names';

import { pageNameToPath } from './page-name-to-path';

export { pageNameToPath };

/** How a page is presented follows from its route group, so the page type makes no difference to the path. */
export const getRoutePath = (pageName: PageName, _pageType?: unknown) => pageNameToPath(pageName);

export function pathToPageName(path: string): PageName | undefined {
  const wanted = path.replace(/\/+$/, '');
  return PAGE_NAMES.find((pageName) => pageNameToPath(pageName) === wanted);
}

/** The pages that links can open, in the order in which a link is matched against them: it opens each that it fits. */
export const LINKED_PAGES = [
  'bv.RootPage',
  'bv.RootPageNSI',
  'bv.UserPage',
  'bv.SettingsPage',
  'bv.StoryPage',
  'bv.VoteNextStoryPage',
  'bv.VoteNextStoryWinnerPage',
  'bv.PathPage',
  'bv.InformativeDrawerPage',
] as const satisfies PageName[];

export const isModalPageName = (pageName: PageName) =>
  /Drawer|Alert/.test(pageName) || pageName === 'bv.DevicePermissionsPage';
