import { act, renderHook } from '@testing-library/react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { HISTORICAL_FIGURES } from '@/store/onboarding/historical-figures';
import { SETUP_STORY_PICK_CONTROLLER } from '@/store/onboarding/setup-story-pick-controller';
import { pass } from '@/testing/clock-and-chance';

import { CONTENT_PICKS_CARD_SIZE } from './guide-card';
import { useGuideChoice } from './use-guide-choice';

jest.mock('@corvane/platform/window-size', () => {
  const getWindowSize = () => ({ width: 390, height: 844 });
  return { getWindowSize, getScreenSize: getWindowSize };
});

const figures = HISTORICAL_FIGURES.slice(0, 3);
const scrollTo = (card: number) => {
  const contentOffset = { x: card * CONTENT_PICKS_CARD_SIZE.width, y: 0 };
  return { nativeEvent: { contentOffset } } as NativeSyntheticEvent<NativeScrollEvent>;
};

function openCarousel(canHurry = false) {
  const onLeave = jest.fn();
  const selected: number[] = [];
  const onSelect = (figure: (typeof figures)[0]) => selected.push(figures.indexOf(figure));
  const { result, unmount } = renderHook(() => useGuideChoice({ figures, onSelect, onLeave, canHurry }));
  const choose = () => act(() => result.current.choose());
  const scroll = (card: number) => act(() => result.current.onScroll(scrollTo(card)));
  return { result, unmount, choose, scroll, onLeave, selected };
}

const reward = jest.spyOn(SoundsAndSoundtracks.getInstance(), 'playCharacterRewardSound');
beforeEach(() => {
  jest.useFakeTimers();
  reward.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a press takes the card that scrolls by, and nothing changes it afterwards', async () => {
  const { result, choose, scroll, selected } = openCarousel();
  scroll(1);
  scroll(2);
  await pass(50);
  expect(selected).toEqual([2]);

  scroll(1);
  choose();
  scroll(0);
  act(() => result.current.onMomentumScrollEnd(scrollTo(0)));
  await pass(1000);
  expect(selected).toEqual([2, 1]);
  expect(result.current.centredIndex).toBe(1);
  expect(SETUP_STORY_PICK_CONTROLLER.getSetupChosenCharacter()).toBe(figures[1]);
});

test.each([
  { canHurry: true, leftAfterSecondPress: 1 },
  { canHurry: false, leftAfterSecondPress: 0 },
])('leaves once, with canHurry $canHurry', async ({ canHurry, leftAfterSecondPress }) => {
  const { choose, onLeave } = openCarousel(canHurry);
  choose();
  await pass(200);
  choose();
  expect(onLeave).toHaveBeenCalledTimes(leftAfterSecondPress);
  await pass(3000);
  expect(onLeave).toHaveBeenCalledTimes(1);
  expect(reward).toHaveBeenCalledTimes(1);
});

test.each([
  { how: 'hurries on', canHurry: true, rewards: 1, leaves: 1 },
  { how: 'is sent elsewhere', canHurry: false, rewards: 0, leaves: 0 },
])('who $how at once hears $rewards rewards', async ({ canHurry, rewards, leaves }) => {
  const { choose, onLeave, unmount } = openCarousel(canHurry);
  choose();
  choose();
  unmount();
  await pass(5000);
  expect(reward).toHaveBeenCalledTimes(rewards);
  expect(onLeave).toHaveBeenCalledTimes(leaves);
});
