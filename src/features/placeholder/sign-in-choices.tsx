import { CoreText } from '@corvane/core-components';
import { useLiveMessage } from '@corvane/platform/use-live-message';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { login, signUp } from '@/api/sign-in-calls';
import { changeHasSkippedWelcome } from '@/foundation/storage/nsi-object';
import { navigateToPageAsRoot } from '@/navigation/navigation';
import { useAppDispatch } from '@/store/hooks';
import { login as startSession, loginNewUser } from '@/store/session/session-thunks';
import { spacing } from '@/theme/spacing';

import { PlaceholderButton } from './placeholder-button';
import { useColors } from './use-colors';

/** The development server's sample reader. */
const SAMPLE_READER = { email: 'reader@corvane.example', password: 'history' };

const FAILURE = 'That did not work. Is the development server running?';

/** Stand-in: the ways into the app, through the real requests, until the sign-in page is built. */
export function SignInChoices() {
  const { error } = useColors();
  const dispatch = useAppDispatch();
  const [isBusy, setIsBusy] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const live = useLiveMessage(hasFailed ? FAILURE : undefined);

  async function attempt(signIn: () => Promise<void>) {
    setIsBusy(true);
    setHasFailed(false);
    try {
      await signIn();
      void navigateToPageAsRoot('bv.RootPage');
    } catch {
      setHasFailed(true);
      setIsBusy(false);
    }
  }

  async function signInSampleReader() {
    const { access_token, refresh_token } = await login(SAMPLE_READER.email, SAMPLE_READER.password);
    void dispatch(startSession({ token: access_token, refreshToken: refresh_token, credentials: SAMPLE_READER }));
  }

  async function createAccount() {
    const email = `new-${Date.now()}@corvane.example`;
    await signUp(email, SAMPLE_READER.password);
    const { access_token, refresh_token } = await login(email, SAMPLE_READER.password);
    dispatch(loginNewUser({ token: access_token, refreshToken: refresh_token }));
  }

  function goOnWithoutAccount() {
    changeHasSkippedWelcome(true);
    void navigateToPageAsRoot('bv.RootPageNSI');
  }

  return (
    <View style={styles.choices}>
      <PlaceholderButton
        title="Sign in as the sample reader"
        onPress={() => attempt(signInSampleReader)}
        isDisabled={isBusy}
        isPrimary
      />
      <PlaceholderButton title="Make a new account" onPress={() => attempt(createAccount)} isDisabled={isBusy} />
      <PlaceholderButton title="Go on without an account" onPress={goOnWithoutAccount} isDisabled={isBusy} />
      {hasFailed && (
        <CoreText variant="body/14-regular" {...live} style={{ color: error.text }}>
          {FAILURE}
        </CoreText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ choices: { marginTop: spacing.xl, gap: spacing.s } });
