import { act, render, screen } from '@testing-library/react';
import Animated from 'react-native-reanimated';

import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';

import { useAnimatedBackground } from './use-background-colour';

test('the background follows the colour scheme, and has its tint back in the light one', async () => {
  jest.useFakeTimers();
  let change: ReturnType<typeof useAnimatedBackground>['updateBackgroundAnimatedColor'] = () => {};
  function Page() {
    const background = useAnimatedBackground();
    change = background.updateBackgroundAnimatedColor;
    return <Animated.View testID="page" style={background.backgroundAnimatedStyle} />;
  }
  const getColor = async () => {
    await act(async () => jest.advanceTimersByTime(1000));
    return screen.getByTestId('page').style.backgroundColor;
  };
  const setScheme = (colorScheme: 'light' | 'dark') =>
    act(() => VIEW_OBJECT_CONTROLLER.changeObject((view) => ({ ...view, colorScheme })));

  setScheme('light');
  render(<Page />);
  act(() => change({ newColor: '#E5F3FF' }));
  const tinted = await getColor();
  expect(tinted).toBe('rgb(229, 243, 255)');
  setScheme('dark');
  const dark = await getColor();
  act(() => change({ newColor: '#E5F1FF' }));
  expect(await getColor()).toBe(dark);
  setScheme('light');
  expect(await getColor()).toBe('rgb(229, 241, 255)');
  act(() => change({ reset: true }));
  expect([tinted, dark]).not.toContain(await getColor());
  jest.useRealTimers();
});
