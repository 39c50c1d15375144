import { PAGE_NAMES, type PageName } from '@/foundation/page-names';

import * as openers from './page-openers';
import { isModalPageName, pageNameToPath, pathToPageName } from './page-paths';
import { MUTEX_PAGES, MutexPage } from './page-stack/mutex-pages';
import { PAGE_TO_COMPONENT_MAPPER } from './registry';

jest.mock('./page-navigation', () => ({ navigateToPage: ({ pageName }: { pageName: string }) => pageName }));

const ROUTES = 'src/routes';
const files = jest.requireActual<{
  readdirSync(path: string, options: { recursive: true }): string[];
  readFileSync(path: string, encoding: 'utf8'): string;
}>('node:fs');

test('every page has one route file of its own name, and a path that leads back to it', () => {
  const served = files
    .readdirSync(ROUTES, { recursive: true })
    .filter((file) => /\/[a-z-]+\.tsx$/.test(file))
    .map((file) => [
      `/${file.replace(/.*\/|\.tsx$/g, '')}`,
      /MAPPER\['(.*)'\]/.exec(files.readFileSync(`${ROUTES}/${file}`, 'utf8'))?.[1],
    ]);
  expect(served.sort()).toEqual(PAGE_NAMES.map((pageName) => [pageNameToPath(pageName), pageName]).sort());

  for (const pageName of PAGE_NAMES) {
    expect(pathToPageName(`${pageNameToPath(pageName)}/`)).toBe(pageName);
  }
  expect(pathToPageName('/no-such-page')).toBeUndefined();
});

test('the markers of the page stack draw nothing', () => {
  for (const pageName of Object.keys(MUTEX_PAGES)) {
    expect(PAGE_TO_COMPONENT_MAPPER[pageName as PageName]).toBe(MutexPage);
  }
});

test.each([
  ['bv.RootPageNSI', '/root-page-nsi'],
  ['bv.SetupMascotNSIPage', '/setup-mascot-nsipage'],
  ['bv.NSIAlertPage', '/nsialert-page'],
])('the path of %s is %s', (pageName, path) => expect(pageNameToPath(pageName)).toBe(path));

test.each([
  ['bv.AlertPage', true],
  ['bv.ConfirmationDrawer', true],
  ['bv.DevicePermissionsPage', true],
  ['bv.WebViewPage', false],
] as const)('whether %s opens as a modal: %s', (pageName, isModal) => expect(isModalPageName(pageName)).toBe(isModal));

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

  for (const [opener, open] of Object.entries(openers)) {
    const name = opener.replace('navigateTo', '');
    const openWith = open as (options: object) => unknown;
    expect(await openWith({ pageName: 'bv.AlertPage', props: {} })).toBe(
      absent.includes(name) ? undefined : (others[name] ?? `bv.${name}`),
    );
  }
});
