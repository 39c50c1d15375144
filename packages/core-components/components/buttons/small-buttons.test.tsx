import { fireEvent, render, screen } from '@testing-library/react';
import { Platform, Text } from 'react-native';

import { FlatOptionButton } from './flat-option-button';
import { OptionsButton } from './options-button';
import { TextLabelButton } from './text-label-button';

test('a text is a button only with something to do, and does nothing while disabled', () => {
  const onPress = jest.fn();
  const { rerender } = render(<TextLabelButton label="Read more" />);
  expect(screen.queryByRole('button')).toBeNull();

  rerender(<TextLabelButton label="Read more" onPress={onPress} disabled />);
  fireEvent.click(screen.getByRole('button', { name: 'Read more' }));
  expect(onPress).not.toHaveBeenCalled();

  rerender(<TextLabelButton label="Read more" onPress={onPress} />);
  fireEvent.click(screen.getByRole('button', { name: 'Read more' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  ['ios', 'three dots'],
  ['android', 'three dots in a column'],
] as const)('further options have the drawing of %s', (os, drawing) => {
  jest.replaceProperty(Platform, 'OS', os as typeof Platform.OS);
  render(<OptionsButton iosIcon={<Text>three dots</Text>} androidIcon={<Text>three dots in a column</Text>} />);
  expect(screen.getByRole('button', { name: 'Options' }).textContent).toBe(drawing);
  jest.restoreAllMocks();
});

test('an option and the button at its end are two buttons, each with its own name and action', () => {
  const [choose, explain] = [jest.fn(), jest.fn()];
  const { rerender } = render(<FlatOptionButton title="By sea" onPress={choose} rightButton={{ label: 'Why?' }} />);
  expect(screen.getByRole('button', { name: 'By sea' }).querySelector('button, [role=button]')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Why?' }));
  expect(choose).toHaveBeenCalledTimes(1);

  rerender(<FlatOptionButton title="By sea" onPress={choose} rightButton={{ label: 'Why?', onPress: explain }} />);
  fireEvent.click(screen.getByRole('button', { name: 'Why?' }));
  expect([choose.mock.calls.length, explain.mock.calls.length]).toEqual([1, 1]);
});
