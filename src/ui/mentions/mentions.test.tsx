import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import { pass } from '@/testing/clock-and-chance';
import { fakeServer } from '@/testing/fake-server';
import { renderWithStore } from '@/testing/with-store';

import { MentionTextInput } from './mention-text-input';
import { useHandleMentions } from './use-handle-mentions';

function Editor() {
  const [text, setText] = useState('');
  const { onMentionInputChange, MentionComponent } = useHandleMentions({ setText, value: text });
  return (
    <>
      <MentionTextInput text={text} onChangeText={setText} onMentionInputChange={onMentionInputChange} />
      <MentionComponent />
    </>
  );
}

const getField = () => screen.getByTestId<HTMLTextAreaElement>('mention-text-input');

/** Leaves the caret at the place of the "|". */
async function write(text: string, milliseconds = 1000) {
  const caret = text.indexOf('|');
  fireEvent.change(getField(), { target: { value: text.replace('|', '') } });
  getField().setSelectionRange(caret, caret);
  fireEvent.select(getField());
  await pass(milliseconds);
}
const getPeople = () => screen.queryAllByRole('button').map(({ textContent }) => textContent);

/** By the text that was searched for: answers with the only person whose name begins so. */
let answers: Record<string, (username: string) => Promise<void>>;

beforeEach(() => {
  jest.useFakeTimers();
  answers = {};
  fakeServer({
    'GET /v1/user/search/': ({ address }) =>
      new Promise((resolve) => {
        answers[address.searchParams.get('q') ?? '?'] = (username) => {
          resolve({ body: { objects: [{ id: username.length, username }] } });
          return pass(100);
        };
      }),
  });
  renderWithStore(<Editor />);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['Hi @ma|', 'Hi @mar|', 'Hi @maria '],
  ['Hi @ma| and @ines', 'Hi @mar| and @ines', 'Hi @maria  and @ines'],
  ['@|', '@m|', '@maria '],
])('a tap on a name completes "%s", though a letter was added a moment before', async (first, then, result) => {
  await write(first);
  await answers[first.replace(/.*?@(.*?)\|.*/, '$1')]('maria');
  await write(then, 0);
  fireEvent.click(screen.getByRole('button'));
  expect(getField().value).toBe(result);
  await pass(1000);
  expect([getPeople(), Object.keys(answers).length]).toEqual([[], 1]);
});

test('an answer that comes late shows nobody', async () => {
  await write('@m|');
  await write('@ma|', 150);
  await answers.m('mike');
  expect(getPeople()).toEqual([]);
  await pass(1000);
  await answers.ma('maria');
  expect(getPeople()).toEqual(['@maria@maria']);
  await write('@ma |');
  expect(getPeople()).toEqual([]);
});
