import { PAGE_NAMES } from '@/foundation/page-names';

import { MutexPage } from './page-stack/mutex-pages';
import * as openers from './page-openers';
import { isModalPageName, pageNameToPath, pathToPageName } from './page-paths';
import { PAGE_TO_COMPONENT_MAPPER } from './registry';
import { setPageRegistry } from './registry-slot';

jest.mock('./page-navigation', () => ({ navigateToPage: ({ pageName }: { pageName: string }) => pageName }));

const ROUTES = 'src/routes';
const files = jest.requireActual<{
  readdirSync(path: string, options: { recursive: true }): string[];
  readFileSync(path: string, encoding: 'utf8'): string;
}>('node:fs');

const registered = Object.keys(PAGE_TO_COMPONENT_MAPPER);
beforeAll(() => setPageRegistry(PAGE_TO_COMPONENT_MAPPER));

test('every page has a component, one route file of its own name, and a path that leads back to it', () => {
  expect([...registered].sort()).toEqual([...PAGE_NAMES].sort());

  const served = files
    .readdirSync(ROUTES, { recursive: true })
    .filter((file) => /\/[a-z-]+\.tsx$/.test(file))
    .map((file) => [
      `/${file.replace(/.*\/|\.tsx$/g, '')}`,
      /MAPPER\['(.*)'\]/.exec(files.readFileSync(`${ROUTES}/${file}`, 'utf8'))?.[1],
    ]);
  expect(served.sort()).toEqual(registered.map((pageName) => [pageNameToPath(pageName), pageName]).sort());

  for (const pageName of PAGE_NAMES) {
    expect(pathToPageName(`${pageNameToPath(pageName)}/`)).toBe(pageName);
  }
  expect(pathToPageName('/no-such-page')).toBeUndefined();
});

test('links are matched against their pages in this order, and the markers come last', () => {
  expect(registered.slice(0, 9)).toEqual([
    'bv.RootPage',
    'bv.RootPageNSI',
    'bv.UserPage',
    'bv.SettingsPage',
    'bv.StoryPage',
    'bv.VoteNextStoryPage',
    'bv.VoteNextStoryWinnerPage',
    'bv.PathPage',
    'bv.InformativeDrawerPage',
  ]);
  expect(registered.slice(-3).map((pageName) => PAGE_TO_COMPONENT_MAPPER[pageName as 'bv.RootPage'])).toEqual([
    MutexPage,
    MutexPage,
    MutexPage,
  ]);
});

test.each([
  ['bv.RootPageNSI', '/root-page-nsi'],
  ['bv.SetupMascotNSIPage', '/setup-mascot-nsipage'],
  ['bv.NSIAlertPage', '/nsialert-page'],
])('the path of %s is %s', (pageName, path) => expect(pageNameToPath(pageName)).toBe(path));

test('26 pages open as modals', () => {
  expect(PAGE_NAMES.filter(isModalPageName)).toHaveLength(26);
  expect(isModalPageName('bv.WebViewPage')).toBe(false);
  expect(isModalPageName('bv.DevicePermissionsPage')).toBe(true);
});

test('every opener reaches its own page, whatever page name its options carry', async () => {
  const others: Record<string, string> = {
    TrustPilotRatePage: 'bv.TrustPilotReviewAlertPage',
    DeveloperOptionsMenuPage: 'bv.DeveloperMenuOptionsPage',
    DeveloperMenuAlertsAndDrawersPage: 'bv.DeveloperMenuTestPage',
    DeveloperExperimentsPage: 'bv.DeveloperMenuExperimentsPage',
    DeveloperTooltipsPage: 'bv.DeveloperMenuTooltipsPage',
    DeveloperSnackbarsPage: 'bv.DeveloperMenuSnackbarsPage',
  };
  const absent = [
    'CelebrationPage',
    'FirstStreakReachedPage',
    'FreezePage',
    'SearchPage',
    'StreakChallengeReachedPage',
  ];

  expect(Object.keys(openers)).toHaveLength(108);
  for (const [opener, open] of Object.entries(openers)) {
    const name = opener.replace('navigateTo', '');
    const openWith = open as (options: object) => unknown;
    expect(await openWith({ pageName: 'bv.AlertPage', props: {} })).toBe(
      absent.includes(name) ? undefined : (others[name] ?? `bv.${name}`),
    );
  }
});
