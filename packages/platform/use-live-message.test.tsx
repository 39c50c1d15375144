import { render, screen } from '@testing-library/react';
import { AccessibilityInfo, Platform, View } from 'react-native';

import { useLiveMessage } from './use-live-message';

function Line({ text }: { text?: string }) {
  const live = useLiveMessage(text);
  return text ? <View {...live} aria-label={text} /> : null;
}

test.each(['ios', 'android'] as const)('%s is told each message once, and only while there is one', (system) => {
  const said: string[] = [];
  AccessibilityInfo.announceForAccessibilityWithOptions = (message) => void said.push(message);
  jest.replaceProperty(Platform, 'OS', system);
  const { rerender } = render(<Line />);
  for (const text of ['Wrong password', 'Wrong password', undefined, 'Wrong password', 'No connection']) {
    rerender(<Line text={text} />);
  }
  expect(said).toEqual(['Wrong password', 'Wrong password', 'No connection']);
  expect(screen.getByRole('alert', { name: 'No connection' })).toBeTruthy();
});
