import { act, fireEvent, screen } from '@testing-library/react';

import { pass } from '@/testing/clock-and-chance';
import { renderWithStore } from '@/testing/with-store';

import { OnboardingSurveyComingStep } from './onboarding-survey-coming-step';

let answer: string;
let text: string;
const field = () => screen.getByRole('textbox');
const chosen = () => screen.queryByRole('radio', { checked: true })?.textContent;
async function press(name: string) {
  fireEvent.click(screen.getByRole('radio', { name }));
  await pass(200);
}

beforeEach(() => {
  jest.useFakeTimers();
  answer = text = '';
  renderWithStore(
    <OnboardingSurveyComingStep
      onSelectedAnswerCallback={(selected) => (answer = selected)}
      onInputOtherAnswerCallback={(typed) => (text = typed)}
    />,
  );
});
afterEach(() => jest.useRealTimers());

test('an own answer is known while its field still has the focus', async () => {
  fireEvent.pointerDown(field());
  expect([answer, document.activeElement]).toEqual(['Other', field()]);
  fireEvent.change(field(), { target: { value: 'A museum' } });
  expect(text).toBe('A museum');
});

test('a listed answer stays chosen after a look into the empty field', async () => {
  fireEvent.pointerDown(field());
  await press('Instagram');
  expect([answer, chosen()]).toEqual(['Instagram', 'Instagram']);
  expect(document.activeElement).not.toBe(field());
  act(() => field().focus()); // the Tab key, on the way to the next button
  act(() => field().blur());
  expect([answer, chosen()]).toEqual(['Instagram', 'Instagram']);
});
