/*
 * Drives the sign-in hook and its scenes together through a rendered page, with fetch and the
 * clock replaced. `Page` hands the hook's latest value to the outer `auth`, `present` starts a
 * sign-in and returns the list its callbacks fill, and `enterCode` goes from the address to a
 * typed code. Requests are recorded in `requests` and answered from `replies`, which a test
 * overwrites by path before the call it is meant for. Timers stand still until `pass` moves the
 * clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useEffect } from 'react';

import { CoreContext } from '../../provider/core-context';
import { AUTH_STRINGS } from '../../strings/auth-strings';
import { EmailAuthScenes } from './email-auth-scenes';
import type { UnifiedEmailAuthOptions } from './email-auth-types';
import { useEmailAuth } from './use-email-auth';

type Reply = { status?: number; body: unknown };

const SEND = '/user/send_login_code/';
const VERIFY = '/user/verify_login_code/';
const context = { config: { apiBaseURL: 'https://api.example/v1' } };

let requests: { path: string; body: unknown }[];
/**
 * A promise in place of a reply keeps its request open until the test resolves it.
 */
let replies: Record<string, Reply | Promise<Reply>>;
/**
 * Renewed by an effect in `Page`, so that tests call the methods of the latest render.
 */
let auth: ReturnType<typeof useEmailAuth>;

/**
 * The async variant also lets promise callbacks run, so a reply that is ready has been read by the
 * time this returns, and `act` applies the state it set.
 */
const pass = (milliseconds = 10) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const button = (name: string) => screen.getByRole<HTMLButtonElement>('button', { name });
const press = async (name: string) => {
  fireEvent.click(button(name));
  await pass();
};
const type = (text: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
const code = () => screen.getByRole<HTMLInputElement>('textbox').value;

function Page() {
  const latest = useEmailAuth();
  useEffect(() => {
    auth = latest;
  });
  return <EmailAuthScenes isModal auth={latest} onClose={latest.cancel} />;
}

/**
 * The returned array goes on filling after the call. A presentation that ended twice would show up
 * as two entries.
 */
function present() {
  const ended: string[] = [];
  const options: UnifiedEmailAuthOptions = {
    onSuccess: (result) => ended.push(result.type),
    onCancel: () => ended.push('cancelled'),
  };
  act(() => auth.present(options));
  return ended;
}

/**
 * Leaves the code typed but not sent: '12-34 56' becomes 123456 in the field, and verifying it
 * takes another press on Continue.
 */
async function enterCode() {
  type('ada@example.org');
  await press('Continue');
  type('12-34 56');
}

beforeEach(() => {
  jest.useFakeTimers();
  requests = [];
  // By default both steps succeed and the person is new.
  replies = { [SEND]: { body: { success: true } }, [VERIFY]: { body: { is_new_user: true } } };
  globalThis.fetch = async (url, init) => {
    const path = String(url).replace(context.config.apiBaseURL, '');
    requests.push({ path, body: JSON.parse(String(init?.body)) });
    // The reply is looked up at the time of the request, so it can change between two steps.
    // Awaiting suits a plain object and a promise alike.
    const { status = 200, body } = await replies[path];
    return { status, headers: new Headers(), text: async () => JSON.stringify(body) } as Response;
  };
  render(
    <CoreContext value={context}>
      <Page />
    </CoreContext>,
  );
});
afterEach(() => jest.useRealTimers());

test('an address and a pasted code sign a new reader up, once however often Continue is pressed', async () => {
  const ended = present();
  type('nobody');
  await press('Continue');
  expect(screen.getByText(AUTH_STRINGS.EMAIL_INPUT_ERROR_INVALID)).toBeTruthy();
  // A malformed address must be stopped before anything is sent.
  expect(requests).toEqual([]);

  await enterCode();
  expect(code()).toBe('123456');
  // Not awaited, so the next press finds the button already renamed and the request still open.
  // The single VERIFY entry below proves that the second press sent nothing.
  fireEvent.click(button('Continue'));
  await press('Verifying...');
  // A cancel after the success must not add 'cancelled' to the list.
  act(() => auth.cancel());

  expect(requests).toEqual([
    { path: SEND, body: { email: 'ada@example.org' } },
    { path: VERIFY, body: { email: 'ada@example.org', code: '123456' } },
  ]);
  expect(ended).toEqual(['signup']);
});

test.each([
  [{ is_new_user: false, did_onboarding: false }, 'signup'],
  [{ is_new_user: false }, 'login'],
])('the reply %j is a %s', async (body, outcome) => {
  replies[VERIFY] = { body };
  const ended = present();
  await enterCode();
  await press('Continue');
  expect(ended).toEqual([outcome]);
});

test.each([
  ['an expired code', { status: 400, body: { error: 'The code has expired!' } }, 'ERROR_EXPIRED'],
  ['a wrong code', { status: 400, body: { error: 'The code is invalid!' } }, 'ERROR_INVALID'],
  ['either', { status: 400, body: { detail: 'Invalid or expired code' } }, 'ERROR_INVALID_EXPIRED'],
  ['a broken server', { status: 500, body: {} }, 'ERROR_FAILED'],
  ["a hotel's sign-in page", { body: 'Welcome to our network' }, 'ERROR_FAILED'],
] as const)('%s is explained, and the next digit starts a new code', async (_case, reply, key) => {
  replies[VERIFY] = reply;
  const text = AUTH_STRINGS[`CODE_VERIFICATION_${key}`];
  const ended = present();
  await enterCode();
  await press('Continue');
  expect(screen.getByText(text)).toBeTruthy();

  // The field still holds the six refused digits. One more digit drops them, leaves '7' alone and
  // takes the error away.
  type('1234567');
  expect(code()).toBe('7');
  expect(screen.queryByText(text)).toBeNull();
  // A refused code does not end the presentation, so another can be tried.
  expect(ended).toEqual([]);
});

test('the back button leads from the code to the address, as the button of that name does', async () => {
  const ended = present();
  await enterCode();
  // Escape has to act as the back button here, and the address typed earlier must still be in its
  // field.
  fireEvent.keyDown(document, { key: 'Escape' });
  await pass();
  expect(screen.getByRole<HTMLInputElement>('textbox', { name: 'Your email address' }).value).toBe('ada@example.org');
  expect(ended).toEqual([]);
});

test('a new code can be had after 30 seconds, and empties the cells', async () => {
  present();
  await enterCode();
  // After 3200 ms three whole seconds are gone, so 30 - 3 = 27 are left; the next 27 seconds bring
  // the link.
  await pass(3200);
  expect(screen.getByText('Resend in 0:27')).toBeTruthy();
  await pass(27_000);
  await press('Resend');
  expect(code()).toBe('');
  expect(screen.getByText(/^Resend in/)).toBeTruthy();
  expect(requests.map(({ path }) => path)).toEqual([SEND, SEND]);
});

test('a code that went out a moment ago serves for a first request', async () => {
  // The same refusal is read in two ways: a first request moves on to the code scene, a resend
  // reports an error.
  replies[SEND] = { status: 400, body: { detail: 'A verification code was sent recently.' } };
  present();
  await enterCode();
  // The link is there at once, without a countdown.
  expect(button('Resend')).toBeTruthy();
  await press('Resend');
  expect(screen.getByText(AUTH_STRINGS.CODE_VERIFICATION_ERROR_FAILED)).toBeTruthy();
});

test('an answer to an earlier presentation changes nothing in a later one', async () => {
  // Keeps the resolver, so that the VERIFY reply can arrive after the second presentation has
  // begun.
  let answer: (reply: Reply) => void = () => {};
  replies[VERIFY] = new Promise((resolve) => {
    answer = resolve;
  });
  const first = present();
  await enterCode();
  await press('Continue');
  act(() => auth.cancel());
  const second = present();
  // This login belongs to the cancelled presentation and must reach neither list.
  answer({ body: { is_new_user: false } });
  await pass();

  expect(first).toEqual(['cancelled']);
  expect(second).toEqual([]);
  expect(screen.getByRole<HTMLInputElement>('textbox', { name: 'Your email address' }).value).toBe('');
  // The new presentation must not inherit the busy state of the request that was still open.
  expect(button('Continue').disabled).toBe(false);
});
