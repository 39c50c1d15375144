import { setStatusBarStyle } from '@corvane/platform/status-bar';
import { renderHook } from '@testing-library/react';

import { setPageFocus } from '@/testing/page-focus';

import { useStatusBarStyle } from './use-status-bar-style';

jest.mock('expo-router', () => jest.requireActual('@/testing/page-focus'));
jest.mock('@corvane/platform/status-bar', () => ({ setStatusBarStyle: jest.fn() }));

test('a page has its own status bar only while it is in front and wants one', () => {
  const getStyle = () => jest.mocked(setStatusBarStyle).mock.lastCall?.[0];
  const { rerender } = renderHook((isDisabled: boolean) => useStatusBarStyle('light', isDisabled), {
    initialProps: true,
  });
  expect(getStyle()).toBeUndefined();
  rerender(false);
  expect(getStyle()).toBe('light');
  setPageFocus(false);
  expect(getStyle()).toBe('dark');
  setPageFocus(true);
  expect(getStyle()).toBe('light');
  rerender(true);
  expect(getStyle()).toBe('dark');
  setPageFocus(false);
  setPageFocus(true);
  expect(getStyle()).toBe('dark');
});
