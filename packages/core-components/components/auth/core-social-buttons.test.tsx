/*
 * Renders the sign-in buttons with and without Apple on offer and compares them, in order, with
 * the expected list. Each button is reduced to its name plus a mark for its state, so one
 * comparison covers presence, order and loading.
 */
import { render, screen } from '@testing-library/react';

import { CoreSocialButtons, type CoreSocialButtonsProps } from './core-social-buttons';
import { supportsAppleSignIn } from './supports-apple-sign-in';

// Replaces the platform check, so that each case decides for itself whether Apple is on offer.
jest.mock('./supports-apple-sign-in');

const all = { onEmailPress() {}, onApplePress() {}, onGooglePress() {}, onFacebookPress() {} };
const [apple, google, facebook, email] = ['Apple', 'Google', 'Facebook', 'Email'].map(
  (name) => `Continue with ${name}`,
);

test.each<[string, boolean, CoreSocialButtonsProps, string[]]>([
  ['without Apple', false, all, [email, google, facebook]],
  ['with Apple', true, all, [apple, google, facebook, email]],
  ['with e-mail alone', true, { onEmailPress() {} }, [email]],
  [
    'while Google is asked',
    false,
    { ...all, loadingProvider: 'google' },
    [`${email} -`, `${google} …`, `${facebook} -`],
  ],
])('the ways to sign in %s', (_case, hasApple, props, expected) => {
  jest.mocked(supportsAppleSignIn).mockReturnValue(hasApple);
  render(<CoreSocialButtons {...props} />);

  const buttons = screen.getAllByRole<HTMLButtonElement>('button').map((button) => {
    const name = button.getAttribute('aria-label') ?? button.textContent;
    // Busy is looked at first; a button that merely waits gets ' -', and an idle one no mark.
    const state = button.getAttribute('aria-busy') === 'true' ? ' …' : button.disabled ? ' -' : '';
    return name + state;
  });
  expect(buttons).toEqual(expected);
  // E-mail alone expects one name, and 1 > 1 is false, so no divider text may appear.
  expect(screen.queryByText('Or continue with') !== null).toBe(expected.length > 1);
});
