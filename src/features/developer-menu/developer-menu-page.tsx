/*
 * Shows the developer menu and the options of one of its rows, both drawn by DeveloperListPage.
 * Items come from the page's props or, for the menu, from useDeveloperMenu when no list was given.
 * Both pages pass their props through toList, which turns a value that isn't an array into
 * undefined.
 */
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { useBackHandler } from '@/ui/use-back-handler';
import { useClosePage } from '@/ui/use-close-page';

import { DeveloperListPage } from './kit/developer-list-page';
import { byTitle, type DeveloperMenuItem } from './kit/developer-menu-item';
import { useDeveloperMenu } from './use-developer-menu';

type DeveloperMenuPageProps = { overrideItems?: DeveloperMenuItem[] };

type DeveloperMenuOptionsPageProps = { items: DeveloperMenuItem[] };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.DeveloperMenuPage': DeveloperMenuPageProps;
    'bv.DeveloperMenuOptionsPage': DeveloperMenuOptionsPageProps;
  }
}

const TITLE = PAGES_STRINGS['bv.SettingsPage'].developerSection.developerMenu;

/** The staff's way to every tool, mock and sample. */
export function DeveloperMenuPage({ overrideItems }: DeveloperMenuPageProps) {
  const { developerItems } = useDeveloperMenu();
  const { closePage } = useClosePage();
  useBackHandler(closePage, []);
  // An empty list is still a list: it gives an empty menu and not the usual items.
  const rows = toList(overrideItems) ?? developerItems;
  // Rows without disableExpanded are sorted by title; the others follow in their given order.
  // filter makes a new array, so the sort leaves the source untouched.
  const items = [
    ...rows.filter(({ disableExpanded }) => !disableExpanded).sort(byTitle),
    ...rows.filter(({ disableExpanded }) => disableExpanded),
  ];
  return (
    <DeveloperListPage
      pageName="bv.DeveloperMenuPage"
      title={TITLE}
      items={items}
      keyPrefix="developer-menu-"
      hasChevrons
      subtitles="shown-with-gap"
    />
  );
}

/** What belongs to one row of the menu. */
export function DeveloperMenuOptionsPage({ items }: DeveloperMenuOptionsPageProps) {
  // The items are copied before sorting, because sort works in place and would reorder the array
  // in the page's props.
  return (
    <DeveloperListPage
      pageName="bv.DeveloperMenuOptionsPage"
      title={TITLE}
      items={[...(toList(items) ?? [])].sort(byTitle)}
      keyPrefix="developer-menu-option-"
      icon="caret"
    />
  );
}

/** An address can put a text in a list's place, and a reload leaves nothing of it. */
const toList = (items: DeveloperMenuItem[] | undefined) => (Array.isArray(items) ? items : undefined);
