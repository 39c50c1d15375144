import { overlayController, type RootTab, tabBarController } from '@/foundation/controller-slots';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { store } from '@/store/store';

import { isOwnLink } from './link-prefixes';
import { PAGE_LINKS } from './page-links';
import { navigateToPageByName } from './page-navigation';
import { LINKED_PAGES } from './page-paths';

type PathRequest = {
  path?: string | null;
  /** Called for each page that the path opens. */
  onSuccess?: () => void;
};

export const useNavigateToPageByPath = () => ({ navigateToPageByPath });

/**
 * Opens every page that a path such as "/story/12", or a link of the product's own, names. Tells whether there was one.
 */
export function navigateToPageByPath({ path, onSuccess }: PathRequest): boolean {
  if (!path) return false;
  if (path === '/') {
    overlayController?.dismissOverlay();
    return true;
  }
  // Other people's addresses may look like ours: "https://example.org/u/0/".
  if (!/^\/(?!\/)/.test(path) && !isOwnLink(path)) return false;

  const absentRoot = selectLoggedState(store.getState()) ? 'bv.RootPageNSI' : 'bv.RootPage';
  let isHandled = false;
  for (const name of LINKED_PAGES) {
    if (name === absentRoot) continue;
    for (const { extract } of PAGE_LINKS[name]) {
      const params = extract(path);
      if (!params) continue;
      const isRoot = name === 'bv.RootPage' || name === 'bv.RootPageNSI';
      if (isRoot && tabBarController.changeTab) tabBarController.changeTab(params.props.initialTab as RootTab);
      else void navigateToPageByName({ name, params });
      onSuccess?.();
      isHandled = true;
    }
  }
  return isHandled;
}
