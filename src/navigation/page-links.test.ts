import { setOverlayController, setTabBarController } from '@/foundation/controller-slots';
import { postLoginAction, postLogoutAction } from '@/store/profile/profile-actions';
import { store } from '@/store/store';

import { navigateToPageByPath } from './navigate-to-page-by-path';
import { navigateToPageByName } from './page-navigation';

jest.mock('./page-navigation', () => ({ navigateToPageByName: jest.fn(async () => {}) }));

const WEB = 'https://corvane.example';
const open = jest.mocked(navigateToPageByName);

function follow(path: string | undefined) {
  open.mockClear();
  const onSuccess = jest.fn();
  const isHandled = navigateToPageByPath({ path, onSuccess });
  const pages = open.mock.calls.map(([{ name, params }]) => [name, JSON.parse(JSON.stringify(params.props))]);
  expect([isHandled, onSuccess.mock.calls.length]).toEqual([pages.length > 0, pages.length]);
  return pages;
}

beforeEach(() => {
  setTabBarController({});
  store.dispatch(postLogoutAction());
});

const user = (username: string) => ['bv.UserPage', { username, fetchUserBy: 'username' }];

test.each([
  ['/story/12', ['bv.StoryPage', { storyId: 12 }]],
  ['reridiraridu://story/12/chapter/3', ['bv.StoryPage', { storyId: 12, chapterId: 3 }]],
  [`${WEB}/story/12/chapter/`, ['bv.StoryPage', { storyId: 12 }]],
  ['/story/12-facts', ['bv.StoryPage', { storyId: 12 }]],
  ['/u/123', ['bv.UserPage', { username: '123', userId: 123, fetchUserBy: 'id' }]],
  ['/u/history.fan', user('history.fan')],
  ['/u/2e4', user('2e4')],
  [
    '/u/ada?open_share&notification_id=5&notification_tracking_id=x',
    [
      'bv.UserPage',
      { username: 'ada', fetchUserBy: 'username', openShare: { entity: 'user', notifTrackingId: 'x', notifId: 5 } },
    ],
  ],
  [`${WEB}/share?type=profile&id=42`, ['bv.UserPage', { userId: 42, fetchUserBy: 'id' }]],
  [`${WEB}/user/settings`, user('settings'), ['bv.SettingsPage', {}]],
  ['/upcomingstoryvote/12', ['bv.VoteNextStoryPage', { voteId: 12 }]],
  ['/upcomingstoryvote/12/result', ['bv.VoteNextStoryWinnerPage', { voteId: 12 }]],
  ['/path/7/anything', ['bv.PathPage', { pathId: 7 }]],
  [
    '/modal/informative?title=Good%2520news&description=%25',
    ['bv.InformativeDrawerPage', { title: 'Good news', description: '%' }],
  ],
  ['https://go.corvane.example/path/7', ['bv.PathPage', { pathId: 7 }]],
  ['https://open.corvane.example/path/7', ['bv.PathPage', { pathId: 7 }]],
])('%s opens its page', (path, ...pages) => expect(follow(path)).toEqual(pages));

test.each([
  undefined,
  '',
  '/about',
  '/upcomingstoryvote/12/',
  '/upcomingstoryvote/12?x=1',
  '/modal/informative',
  // No record has such an id.
  '/path/0',
  '/u/0',
  '/story/abc',
  '/story/99999999999999999999',
  `${WEB}/share?type=profile&id=me`,
  // Other people's addresses.
  'https://forms.example/forms/u/0/d/e/1',
  'https://news.example/story/12-facts',
  '//news.example/story/12',
  'https://corvane.example.org/story/12',
  'https://news.example/?next=https://corvane.example/story/12',
  'https://corvanexexample/share?type=profile&id=42',
])('%s opens nothing', (path) => expect(follow(path)).toEqual([]));

test('a battle link turns the tab, and opens the main screen of whoever is signed in where there are no tabs', () => {
  expect(follow('/multiplayer_battle')).toEqual([['bv.RootPageNSI', { initialTab: 'battle' }]]);
  store.dispatch(postLoginAction());
  expect(follow('/multiplayer_battle')).toEqual([['bv.RootPage', { initialTab: 'battle' }]]);

  const changeTab = jest.fn();
  setTabBarController({ changeTab });
  open.mockClear();
  expect(navigateToPageByPath({ path: '/multiplayer_battle' })).toBe(true);
  expect([changeTab.mock.calls, open.mock.calls]).toEqual([[['battle']], []]);
});

test('the bare root only clears what lies over the pages', () => {
  const dismissOverlay = jest.fn();
  setOverlayController({ dismissOverlay } as never);
  const onSuccess = jest.fn();
  expect(navigateToPageByPath({ path: '/', onSuccess })).toBe(true);
  expect([dismissOverlay.mock.calls.length, onSuccess.mock.calls.length]).toEqual([1, 0]);
});
