import { addHardwareBackListener } from '@corvane/platform/hardware-back';
import { cleanup, fireEvent, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';

import { navigateToSettingsPage, navigateToUserPage } from '@/navigation/page-openers';
import { rehydrateAction } from '@/store/persistence/rehydrate-action';
import { postLoginAction, postLogoutAction } from '@/store/profile/profile-actions';
import { store } from '@/store/store';
import { fakeServer, type Routes } from '@/testing/fake-server';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';
import { WithStore } from '@/testing/with-store';

import type { WantedUser } from './use-visited-user';
import { UserPage, UserPageContainer } from './user-page';

jest.mock('@/ui/sheet/scene-sheet', () => ({ SceneSheet: () => null }));

const BY_ID = 'GET /v1/user/profile/9/';
const BY_NAME = 'GET /v1/user/profile/username/';
const INES = { id: 9, username: 'ines', first_name: 'Ines', last_name: 'Duarte' };
const KNOWN: Routes = { [BY_ID]: () => ({ body: INES }), [`${BY_NAME}Ines/`]: () => ({ body: INES }) };

const Page = (props: WantedUser) => (
  <WithStore>
    <UserPage {...props} />
  </WithStore>
);

async function visit(props: WantedUser, routes: Routes) {
  const server = fakeServer(routes);
  await openHome({ 'bv.UserPage': Page });
  await go(() => navigateToUserPage({ props }));
  return server;
}

const getHeading = () =>
  screen.queryByRole('heading')?.textContent ?? screen.queryByText('User not found!')?.textContent;
const getMenu = () => screen.queryByRole<HTMLButtonElement>('button', { name: 'Options' });

beforeEach(async () => {
  jest.useFakeTimers();
  await wait(1000); // at its first use the store still reads its files
  store.dispatch(postLogoutAction());
  store.dispatch(postLoginAction());
});
afterEach(() => jest.useRealTimers());

const NOBODY = 'User not found!';
test.each<[string, WantedUser, string, string[]]>([
  ['by id', { userId: 9, fetchUserBy: 'id' }, 'Ines Duarte', [BY_ID]],
  ['by a name in other capitals', { username: 'Ines', fetchUserBy: 'username' }, 'Ines Duarte', [`${BY_NAME}Ines/`]],
  ['under an unknown name', { username: 'constructor', fetchUserBy: 'username' }, NOBODY, [`${BY_NAME}constructor/`]],
  ['under the name of a machinery', { username: '__proto__', fetchUserBy: 'username' }, NOBODY, []],
  ['without an id', { fetchUserBy: 'id' }, NOBODY, []],
  ['under no id', { userId: -1, fetchUserBy: 'id' }, NOBODY, []],
])('somebody %s', async (_case, props, heading, names) => {
  const { requests } = await visit(props, KNOWN);
  expect([getHeading(), requests.map(({ name }) => name)]).toEqual([heading, names]);
  expect(getMenu()?.disabled).toBe(heading === NOBODY);
});

const OFFLINE = () => Promise.reject(new Error('offline'));
test.each<[string, Routes[string], string]>([
  ['no reply', OFFLINE, 'Ines Duarte'],
  ['a server that fails', () => ({ status: 503 }), 'Ines Duarte'],
  ['a missing user', () => ({ status: 404 }), NOBODY],
])('somebody seen before shows at once, also after a restart, and then %s', async (_case, reply, heading) => {
  const props: WantedUser = { userId: 9, fetchUserBy: 'id' };
  await visit(props, KNOWN);
  cleanup();
  store.dispatch(rehydrateAction({ users: store.getState().users }));
  let answer = () => {};
  const { count } = await visit(props, {
    [BY_ID]: (request) => new Promise<void>((resolve) => (answer = resolve)).then(() => reply(request)),
  });
  expect([getHeading(), count(BY_ID)]).toEqual(['Ines Duarte', 1]);
  await go(answer);
  expect([getHeading(), getMenu()?.disabled]).toEqual([heading, heading === NOBODY]);
  expect(getPlainPages()).toEqual(['Home']);
});

test.each([
  ['in front', true, ['https://corvane.example/share?type=profile&id=9']],
  ['covered by another one', false, []],
])(
  'a page that was opened to share somebody, and is %s by the time they have come',
  async (_case, isInFront, shared) => {
    const share = jest.fn(async (_content: { text: string }) => {});
    Object.assign(navigator, { share });
    let answer = () => {};
    await visit(
      { username: 'Ines', fetchUserBy: 'username', openShare: { entity: 'user' } },
      { [`${BY_NAME}Ines/`]: () => new Promise((resolve) => (answer = () => resolve({ body: INES }))) },
    );
    if (!isInFront) await go(() => navigateToSettingsPage());
    await go(answer);
    Reflect.deleteProperty(navigator, 'share');
    expect(share.mock.calls.map(([{ text }]) => text)).toEqual(shared);
  },
);

test('the profile tab has the back button and the status bar only while it shows', async () => {
  fakeServer(KNOWN);
  const tab = { focus: (_isFocused: boolean) => {} };
  function Tab() {
    const [isTabFocused, setTabFocused] = useState(true);
    useEffect(() => void (tab.focus = setTabFocused), []);
    return (
      <WithStore>
        <UserPageContainer userId={9} fetchUserBy="id" onRoot isTabFocused={isTabFocused} />
      </WithStore>
    );
  }
  const onBackElsewhere = jest.fn(() => true);
  const stop = addHardwareBackListener(onBackElsewhere);
  await openHome({ 'bv.UserPage': Tab });
  await go(() => navigateToUserPage());
  const seen: unknown[] = [];
  for (const isFocused of [true, false, true]) {
    await go(() => tab.focus(isFocused));
    fireEvent.keyDown(document, { key: 'Escape' });
    // A dark page has light content in its bar.
    seen.push([document.documentElement.style.colorScheme, onBackElsewhere.mock.calls.length]);
  }
  stop();
  expect(seen).toEqual([
    ['dark', 0],
    ['light', 1],
    ['dark', 1],
  ]);
  expect(getHeading()).toBe('Ines Duarte');
});
