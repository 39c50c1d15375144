import type { KeyboardFrame } from '@corvane/platform/keyboard';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { StickyKeyboardAccessoryComponent } from './sticky-keyboard-accessory';

const keyboard: Record<string, (frame: KeyboardFrame) => void> = {};
jest.mock('@corvane/platform/keyboard', () => ({
  addKeyboardListener: (moment: string, listener: (frame: KeyboardFrame) => void) => {
    keyboard[moment] = listener;
    return () => {};
  },
}));

const PAGE_BOTTOM = 800;
const FRAME = { height: 300, top: 500 };

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, PAGE_BOTTOM, 390, 0));
});
afterEach(() => jest.useRealTimers());

const getOffset = () => screen.getByText('Save').parentElement?.style.bottom;
const settle = () => act(() => jest.advanceTimersByTime(1000));

test('the bar rises with the keyboard, and stays down when that has gone again at once', () => {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 32, left: 0 }}>
      <StickyKeyboardAccessoryComponent startPoint={8}>
        <Text>Save</Text>
      </StickyKeyboardAccessoryComponent>
    </SafeAreaInsetsContext>,
  );
  keyboard['did-show'](FRAME);
  settle();
  expect(getOffset()).toBe('308px');
  keyboard['did-hide']({});
  settle();
  expect(getOffset()).toBe('16px');
  keyboard['did-show'](FRAME);
  keyboard['did-hide']({});
  settle();
  expect(getOffset()).toBe('16px');
});
