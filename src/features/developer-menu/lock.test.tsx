/*
 * Checks who can reach pages meant for developers, by build and by type of user. Each case sets
 * the environment and the profile, opens the home page and then tries to navigate. The real store
 * is used with a fake server, and it is shared by all tests here.
 */
import { act, screen } from '@testing-library/react';
import type { ComponentType } from 'react';

import { EditPersonalInfoPage } from '@/features/settings/personal-info/edit-personal-info-page';
import { forDevelopers } from '@/navigation/developers-only';
import { navigateToDeveloperMenuPage, navigateToEditPersonalInfoPage } from '@/navigation/page-openers';
import { postLogoutAction } from '@/store/profile/profile-actions';
import { fetchCurrentProfileInfo } from '@/store/session/session-thunks';
import { store } from '@/store/store';
import { CURRENT_USER, fakeServer, READER } from '@/testing/fake-server';
import { getPlainPages, go, openHome } from '@/testing/open-pages';
import { WithStore } from '@/testing/with-store';

import { DeveloperMenuPage } from './developer-menu-page';

/**
 * Jest lifts the mock above the imports and lets its factory use an outer variable only if the
 * name starts with mock.
 */
let mockEnvironment = 'main';
jest.mock('@/foundation/build/environment', () => ({
  ...jest.requireActual<object>('@/foundation/build/environment'),
  // A getter, so that each read sees the value set by the running test; a plain property would be
  // fixed when the module loads.
  get APP_ENV() {
    return mockEnvironment;
  },
}));

jest.useFakeTimers();

/**
 * Gives a page the store that it would otherwise get from the app around it.
 */
const inStore = <Props extends object>(Page: ComponentType<Props>) =>
  function PageInStore(props: Props) {
    return (
      <WithStore>
        <Page {...props} />
      </WithStore>
    );
  };
/**
 * Only the menu is wrapped by forDevelopers here. The editor page is registered plain, so its
 * refusal must come from elsewhere.
 */
const PAGES = {
  'bv.DeveloperMenuPage': inStore(forDevelopers(DeveloperMenuPage)),
  'bv.EditPersonalInfoPage': inStore(EditPersonalInfoPage),
};

/**
 * Works because a page uses its name as testID.
 */
const isOpen = (name: string) => screen.queryByTestId(name) !== null;

// In main the type of user decides; in staging a reader gets in as well.
test.each([
  ['main', 'reader', false],
  ['main', 'developer', true],
  ['staging', 'reader', true],
])("in a build for %s, a %s gets to the staff's pages: %s", async (environment, user_type, isIn) => {
  // Environment and profile must be set before the pages open, as access depends on both.
  mockEnvironment = environment;
  fakeServer({ ...READER, 'GET /v1/current/': () => ({ body: { ...CURRENT_USER, user_type } }) });
  await store.dispatch(fetchCurrentProfileInfo());

  await openHome(PAGES);
  await go(navigateToDeveloperMenuPage);
  expect(isOpen('bv.DeveloperMenuPage')).toBe(isIn);
  // Logging out takes the developer's access away while the menu is open. In main it must close,
  // but in staging it stays, since the build alone grants access there.
  await act(async () => void store.dispatch(postLogoutAction()));
  expect(isOpen('bv.DeveloperMenuPage')).toBe(environment !== 'main');
});

test('a developer setting has no editor for a reader, whose own name has', async () => {
  mockEnvironment = 'main';
  await openHome(PAGES);
  const texts = { screenTitle: 'Title', labelTitle: 'Label', placeholderText: 'Text' };
  await go(() => navigateToEditPersonalInfoPage({ props: { type: 'change-account-token', ...texts } }));
  // The last page is still Home, so the editor was not opened at all, rather than opened and left
  // blank.
  expect([isOpen('bv.EditPersonalInfoPage'), getPlainPages().at(-1)]).toEqual([false, 'Home']);
  // Same page and same texts; only the type differs, so the type must be what decides.
  await go(() => navigateToEditPersonalInfoPage({ props: { type: 'firstName', ...texts } }));
  expect(isOpen('bv.EditPersonalInfoPage')).toBe(true);
});
