import { screen } from '@testing-library/react';
import { router } from 'expo-router';
import { Text } from 'react-native';

import { go, openHome } from '@/testing/open-pages';

import { useIsPageCovered } from './use-is-page-covered';

const Story = () => <Text testID="story">{useIsPageCovered() ? 'covered' : 'in sight'}</Text>;
const Overlay = () => <Text>Overlay</Text>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const getStories = () => screen.getAllByTestId('story').map(({ textContent }) => textContent);

test.each([
  ['a page', ['/settings-page'], ['covered']],
  ['another story', ['/story-page'], ['covered', 'in sight']],
  ['a drawer', ['/informative-drawer-page'], ['in sight']],
  ['an alert', ['/alert-page'], ['in sight']],
  ['a page beneath a drawer', ['/settings-page', '/informative-drawer-page'], ['covered']],
])('a story under %s', async (_case, paths, expected) => {
  await openHome({ 'bv.StoryPage': Story, 'bv.InformativeDrawerPage': Overlay, 'bv.AlertPage': Overlay });
  await go(() => router.push('/story-page?_navId=story'));
  for (const path of paths) await go(() => router.push(`${path}?_navId=${path.slice(1)}`));
  expect(getStories()).toEqual(expected);
  for (const _path of paths) await go(() => router.back());
  expect(getStories()).toEqual(['in sight']);
});
