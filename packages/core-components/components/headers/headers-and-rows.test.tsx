import { fireEvent, render, screen } from '@testing-library/react';

import { SettingsListItem } from '../list-items/settings-list-item';
import { type NavigationHeaderMiddle, NavigationHeader } from './navigation-header';

test.each<NavigationHeaderMiddle>([
  { type: 'section-title', props: { title: 'The salt road' } },
  { type: 'header-text', props: { title: 'The salt road' } },
  { type: 'context-item', props: { textGroup: { title: 'The salt road' } } },
])('a page header shows a title of type $type', (middle) => {
  render(<NavigationHeader middle={middle} />);
  expect(screen.getByText('The salt road')).toBeTruthy();
});

test('a settings row is a button only with something to do, and does nothing while disabled', () => {
  const onPress = jest.fn();
  const row = { textGroup: { title: 'Reading' }, right: {} };
  const { rerender } = render(<SettingsListItem {...row} />);
  expect(screen.queryByRole('button')).toBeNull();

  rerender(<SettingsListItem {...row} onPress={onPress} disabled />);
  fireEvent.click(screen.getByRole('button', { name: 'Reading' }));
  expect(onPress).not.toHaveBeenCalled();

  rerender(<SettingsListItem {...row} onPress={onPress} />);
  fireEvent.click(screen.getByRole('button', { name: 'Reading' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
