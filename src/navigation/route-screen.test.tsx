import { cleanup, render } from '@testing-library/react';
import { useRoute } from 'expo-router';

import { registerCloseCallback } from './close-callbacks';
import { createNavInstanceId, getNavParams, setNavParams } from './nav-params-store';
import type { RouteQuery } from './route-props';
import { createRouteScreen } from './route-screen';

jest.mock('expo-router', () => ({ useFocusEffect() {}, useRoute: jest.fn() }));

let received: Record<string, unknown> = {};
const Page = (props: Record<string, unknown>) => {
  received = props;
  return null;
};
const Screen = createRouteScreen(Page);

function open(query: RouteQuery) {
  jest.mocked(useRoute).mockReturnValue({ key: 'key', name: 'page', params: query } as ReturnType<typeof useRoute>);
  return render(<Screen />);
}

afterEach(cleanup);

test.each<[string, RouteQuery, Record<string, unknown>]>([
  [
    'plain query values become numbers, flags and texts',
    { storyId: '0012', showIntro: 'true', title: 'Rome', ratio: '-3.5', code: '12abc', exponent: '1e3', empty: '' },
    { storyId: 12, showIntro: true, title: 'Rome', ratio: -3.5, code: '12abc', exponent: '1e3', empty: '' },
  ],
  ['a text that looks encoded stays as it is', { title: '50%25 off' }, { title: '50%25 off' }],
  ['a list stays a list', { ids: ['1', '2'] }, { ids: ['1', '2'] }],
  ['a JSON text is the whole record', { name: 'bv.RootPage', props: '{"a":[1],"b":"%22"}' }, { a: [1], b: '%22' }],
  ['a root page without props gets its name', { name: 'bv.RootPage' }, { name: 'bv.RootPage' }],
  ['a text that is no JSON gives no props', { name: 'bv.RootPage', props: '{"a"' }, {}],
  ['a JSON text that is no record gives no props', { props: '[1]' }, {}],
  ['ids alone give no props', { _navId: 'unknown', _closeId: 'unknown' }, {}],
])('%s', (_, query, props) => {
  open(query);
  expect(received).toEqual(props);
});

test('a page gets the very values it was opened with, and tells its opener once that it closes', () => {
  const props = { storyId: 5, story: { title: 'Rome' }, onDone: jest.fn(), onPageClose: jest.fn() };
  const onPageClose = jest.fn();
  const _navId = createNavInstanceId();
  setNavParams(_navId, { pageName: 'bv.StoryPage', props });

  const { unmount } = open({ _navId, _closeId: registerCloseCallback(onPageClose), storyId: '7', props: '{}' });
  expect(received.story).toBe(props.story);
  expect(received.onDone).toBe(props.onDone);
  expect(received.storyId).toBe(5);
  expect(onPageClose).not.toHaveBeenCalled();

  const close = received.onPageClose as (result: unknown) => void;
  close('ignored');
  close('ignored');
  unmount();
  expect(onPageClose.mock.calls).toEqual([[]]);
  expect(props.onPageClose).not.toHaveBeenCalled();
  expect(getNavParams(_navId)).toBeUndefined();
});

test('leaving a page without a word closes it too, and a failing callback harms nobody', () => {
  const onPageClose = jest.fn(() => {
    throw new Error('opener is gone');
  });
  const { unmount } = open({ _closeId: registerCloseCallback(onPageClose) });
  expect(received).toEqual({});
  unmount();
  expect(onPageClose).toHaveBeenCalledTimes(1);
});
