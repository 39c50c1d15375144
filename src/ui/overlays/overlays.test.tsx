import { act, fireEvent, render, screen } from '@testing-library/react';

import { overlayController } from '@/foundation/controller-slots';
import type { SnackbarRequest, ToastRequest } from '@/foundation/overlay-requests';

import { OverlayWrapper } from './overlay-wrapper';
import { OverlaysProvider } from './overlays-provider';
import { ToastOverlay } from './toasts/toast-overlay';

const mockWrite = jest.fn(async (_text: string) => {});
jest.mock('@corvane/platform/clipboard', () => ({ writeClipboard: (text: string) => mockWrite(text) }));

const log: string[] = [];
const getTexts = () => [...document.querySelectorAll('[dir=auto]')].map((node) => node.textContent).join('|');
const showToast = (request: ToastRequest) => act(async () => overlayController?.showToast(request));
const showSnackbar = (request: SnackbarRequest) => act(async () => overlayController?.showSnackbar(request));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const createToast = (text: string, duration?: number): ToastRequest => ({
  type: 'success-toast',
  successText: text,
  duration,
  onExit: () => log.push(text),
});

beforeEach(() => {
  jest.useFakeTimers();
  log.length = 0;
  render(
    <OverlaysProvider>
      <OverlayWrapper />
    </OverlaysProvider>,
  );
});
afterEach(() => jest.useRealTimers());

test('a toast stays for two seconds, and one that takes its place for its own full time', async () => {
  await showToast(createToast('first'));
  await wait(1900);
  expect(getTexts()).toBe('first');
  await showToast(createToast('second', 3000));
  await wait(2900);
  expect(getTexts()).toBe('second');
  await wait(200);
  expect(screen.queryByRole('alert')).toBeNull();
  expect(log).toEqual(['second']);
});

test('a dismissed toast does not run its exit', async () => {
  await showToast(createToast('hello'));
  act(() => overlayController?.dismissToast());
  await wait(5000);
  expect(screen.queryByRole('alert')).toBeNull();
  expect(log).toEqual([]);
});

test('where touches reach a toast, the first one ends it, and the timer does not do so again', async () => {
  render(<ToastOverlay toast={createToast('hello')} setToast={() => log.push('cleared')} />);
  fireEvent.touchStart(screen.getByText('hello'), { changedTouches: [{ identifier: 0 }] });
  await wait(5000);
  expect(log).toEqual(['cleared', 'hello']);
});

test('a copied text that never reached the clipboard is not reported as copied', async () => {
  const copied: ToastRequest = { type: 'copied-to-clipboard-toast', copiedText: 'https://corvane.example' };
  await showToast(copied);
  expect(mockWrite).toHaveBeenCalledWith('https://corvane.example');
  expect(getTexts()).toContain('Copied to clipboard');

  mockWrite.mockRejectedValueOnce(new Error('not allowed'));
  await showToast({ ...copied });
  expect(getTexts()).toBe('Something went wrong!');

  const { promise, reject } = Promise.withResolvers<void>();
  mockWrite.mockReturnValueOnce(promise);
  await showToast({ ...copied });
  await showToast(createToast('newer'));
  await act(async () => reject(new Error('not allowed')));
  expect(getTexts()).toBe('newer');
});

test('a snackbar of the kind on show changes the texts but not the end; another kind starts afresh', async () => {
  await showSnackbar({ type: 'latest-version', title: 'first' });
  await wait(4000);
  await showSnackbar({ type: 'latest-version', title: 'second' });
  expect(getTexts()).toContain('second');
  await wait(5900);
  expect(getTexts()).toContain('second');
  await wait(200);
  expect(getTexts()).toBe('');

  await showSnackbar({ type: 'goal-reached', goal: 12 });
  await wait(2000);
  await showSnackbar({ type: 'goal-reached', goal: 13 });
  expect(getTexts()).toContain('Day 12 of your streak');
  await wait(4100);
  await showSnackbar({ type: 'read-later' });
  await wait(9900);
  expect(getTexts()).toContain('Added to Read Later');
  await wait(200);
  expect(getTexts()).toBe('');
});

test('a disabled kind refuses new requests and leaves the one on screen', async () => {
  await showSnackbar({ type: 'stashed' });
  act(() => {
    overlayController?.setIsSnackbarEnabled(false);
    overlayController?.showSnackbar({ type: 'read-later' });
  });
  expect(getTexts()).toContain('Saved');
  await showToast(createToast('hello'));
  expect(getTexts()).toContain('hello');
  act(() => overlayController?.dismissOverlay());
  await wait(500);
  expect(getTexts()).toBe('');
});
