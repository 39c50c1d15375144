import { act, fireEvent, render, screen } from '@testing-library/react';

import { CorvaneText } from '@/ui/corvane-text';

import { DeleteConfirmationDrawerPage } from './delete-confirmation-drawer-page';

jest.mock('@/ui/use-close-page', () => ({ useClosePage: () => ({ closePage: () => {}, leaveOnce: () => {} }) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['a success', 0, 'Gone'],
  ['a failure', 1, 'Something went wrong, try again later.'],
])('a request keeps the drawer open, without its buttons, and ends in %s', (_case, outcome, text) => {
  const onDelete = jest.fn();
  render(
    <DeleteConfirmationDrawerPage
      shouldUseLoading
      onDelete={onDelete}
      deleteSuccess={<CorvaneText>Gone</CorvaneText>}
    />,
  );
  fireEvent.click(screen.getByText('Delete'));
  act(() => jest.advanceTimersByTime(200));
  expect(screen.queryByText('Delete')).toBeNull();
  expect(screen.queryByText(text)).toBeNull();
  act(() => onDelete.mock.calls[0][outcome]());
  expect(screen.getByText(text)).toBeTruthy();
});
