import type { PageName } from '@/foundation/page-names';
import type { PageType } from '@/foundation/upward-calls';

import type { PageProps } from './page-props';

export type { PageType };

/** What callers may hand to a page; a page without an entry in `PageProps` takes nothing. */
export type PropsOf<Name extends PageName> = Name extends keyof PageProps
  ? WithoutClose<PageProps[Name]>
  : Record<string, never>;

/** Each member of a union for itself, or only what they share would be left. */
type WithoutClose<Props> = Props extends unknown ? Omit<Props, 'onPageClose'> : never;

export type NavigationOptions<Name extends PageName = PageName> = {
  props?: PropsOf<Name>;
  /** Called once, without arguments, when the page goes away. */
  onPageClose?: () => void;
  /** Takes the place of the current page instead of covering it. */
  replace?: boolean;
};

export type NavigationRequest = {
  pageName: PageName;
  pageType?: PageType;
  props?: object;
  onPageClose?: () => void;
  replace?: boolean;
};
