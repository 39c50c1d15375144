import { act, fireEvent, render, screen } from '@testing-library/react';

import { FeedbackSteps } from './profile-feedback-drawer';

const press = (name: string) => act(async () => fireEvent.click(screen.getByRole('button', { name })));

/** Gets as far as a first press on the send button. */
async function send(onSubmit: (submission: unknown) => Promise<unknown>) {
  const told: string[] = [];
  const { unmount } = render(
    <FeedbackSteps
      showFeedbackToast
      highlightId={7}
      onSubmit={onSubmit}
      onTrackEvent={({ payload }) => told.push(JSON.stringify(payload))}
      onShowToast={({ type }) => told.push(type)}
      onSent={() => told.push('closes')}
    />,
  );
  await press('Report a bug');
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '  No end. ' } });
  await press('Send report');
  return { told, unmount };
}

test('a feedback is sent once, and again after a failure, with the text as it was', async () => {
  const submissions: unknown[] = [];
  let settle = { resolve() {}, reject() {} };
  const { told } = await send((submission) => {
    submissions.push(submission);
    return new Promise<void>((resolve, reject) => (settle = { resolve, reject }));
  });
  await press('Send report');
  await act(async () => settle.reject());
  await press('Send report');
  await act(async () => settle.resolve());

  expect(submissions).toEqual(Array(2).fill({ type: 'bug', text: 'No end.', highlightId: 7 }));
  const payload = '{"type":"bug","text":"No end."}';
  expect(told).toEqual([payload, 'error', payload, 'success', 'closes']);
});

test('a sending that ends after its sheet has closed leaves the next one open', async () => {
  let resolve = () => {};
  const { told, unmount } = await send(() => new Promise<void>((done) => (resolve = done)));
  unmount();
  await act(async () => resolve());
  expect(told.slice(1)).toEqual(['success']);
});
