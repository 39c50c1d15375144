import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { CoreTextInput } from './core-text-input';
import { readCode } from './otc-input';
import { SearchInput } from './search-input';

test.each([
  ['digits among other characters', '12-34 56', '', '123456'],
  ['more than fits', '1234567', '', '123456'],
  ['letters', 'abc', '', ''],
  ['a digit after a refused code', '1234567', '123456', '7'],
  ['a code pasted after a refused one', '123456 98-76-54', '123456', '987654'],
  ['a refused code without its last digit', '12345', '123456', '12345'],
])('a code is read from %s', (_case, text, refusedCode, code) => {
  expect(readCode(text, refusedCode)).toBe(code);
});

test('in a sheet, typing survives a caller who answers late, and the caller can still empty the field', () => {
  let answer: (text: string) => void = () => {};
  function LateCaller() {
    const [value, setValue] = useState('');
    answer = setValue;
    return <CoreTextInput isInsideBottomSheet placeholder="Name" value={value} />;
  }
  render(<LateCaller />);
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'Name' });

  fireEvent.change(field, { target: { value: 'abc' } });
  expect(field.value).toBe('abc');
  act(() => answer('abc'));
  expect(field.value).toBe('abc');
  act(() => answer(''));
  expect(field.value).toBe('');
});

test('the clear button empties a search in a sheet, tells so in order, and the typing goes on', () => {
  const calls: string[] = [];
  render(
    <SearchInput
      isInsideBottomSheet
      value="salt"
      onChangeText={(text) => calls.push(`text "${text}"`)}
      onClear={() => calls.push('cleared')}
    />,
  );
  const field = screen.getByRole<HTMLInputElement>('textbox');
  fireEvent.click(screen.getByRole('button', { name: 'Clear search' }));
  expect(calls).toEqual(['text ""', 'cleared']);
  expect([field.value, document.activeElement]).toEqual(['', field]);
  expect(screen.queryByRole('button')).toBeNull();
});
