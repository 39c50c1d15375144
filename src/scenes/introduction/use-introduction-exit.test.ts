import { renderHook } from '@testing-library/react';

import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';

import { useIntroductionExit } from './use-introduction-exit';

const navigation = { moveToNextScene: jest.fn(), goBack: jest.fn() };
type Exit = ReturnType<typeof useIntroductionExit>;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test.each<[string, number, (exit: Exit) => void, 'moveToNextScene' | 'goBack']>([
  ['a double press on the start button', 5, (exit) => [exit.startChapter(), exit.startChapter()], 'moveToNextScene'],
  ['"Skip" while the clouds leave', 5, (exit) => [exit.startChapter(), exit.skip()], 'moveToNextScene'],
  ['the way back while the clouds leave', 5, (exit) => [exit.startChapter(), exit.goBack()], 'goBack'],
  ['a chapter that never comes', EMPTY_CHAPTER.id, () => {}, 'goBack'],
])('%s leaves the introduction once', (_case, id, leave, way) => {
  const currentChapter = { ...EMPTY_CHAPTER, id };
  const { result } = renderHook(() => useIntroductionExit({ navigation, currentChapter }));
  leave(result.current);
  jest.advanceTimersByTime(10_000);
  const { moveToNextScene, goBack } = navigation;
  expect([moveToNextScene, goBack].flatMap(({ mock }) => mock.calls)).toHaveLength(1);
  expect(navigation[way]).toHaveBeenCalled();
});
