import { CoreSocialButtons } from '@corvane/core-components';
import { type ComponentProps, useState } from 'react';
import { Platform } from 'react-native';

import { APP_ENV } from '@/foundation/build/environment';
import { signInProviders } from '@/foundation/device/social-sign-in';
import { useManageExperiment } from '@/foundation/experiments/experiments';
import { Analytics, Events, uploadEventsAmplitude } from '@/foundation/reports/analytics';
import { useAppSelector } from '@/store/hooks';

import { isSignInUnderWay } from './finish-auth';
import { type SignUpSurfaceProps, useSignUpSurface } from './use-sign-up-surface';
import { type SocialProviderName, useSocialAuth } from './use-social-auth';

type CoreProps = ComponentProps<typeof CoreSocialButtons>;

type SocialAuthButtonsProps = SignUpSurfaceProps & { onEmailPressOverride?: () => void } & Omit<
    CoreProps,
    'onApplePress' | 'onGooglePress' | 'onFacebookPress' | 'onEmailPress' | 'loadingProvider'
  >;

export function SocialAuthButtonsHorizontal({
  signUpTriggerLocation,
  onSetRootCallback,
  onSuccessChangePageOverride,
  onEmailPressOverride,
  ...coreProps
}: SocialAuthButtonsProps) {
  const [busyProvider, setBusyProvider] = useState<SocialProviderName>();
  const [pressed, setPressed] = useState<CoreProps['loadingProvider']>();
  // Whatever begins or ends it changes the store too.
  const isArriving = useAppSelector(isSignInUnderWay);
  const [isFacebookEnabled] = useManageExperiment({ type: 'is_fb_login_enabled' });
  // An iPhone that doesn't allow tracking gets no access token from Facebook, and the server takes nothing else.
  const offersFacebook = Platform.OS !== 'ios' && isFacebookEnabled !== false;
  const { finishAuth } = useSignUpSurface({ signUpTriggerLocation, onSetRootCallback, onSuccessChangePageOverride });
  const free = () => setBusyProvider(undefined);
  const { onAppleSignIn, onGoogleLogin, onFbLogin } = useSocialAuth(finishAuth, setBusyProvider, free, free);

  const startAfterPress = (type: NonNullable<CoreProps['loadingProvider']>, start?: () => void) => () => {
    if (isSignInUnderWay()) return;
    setPressed(type);
    Analytics.logEvent(Events.setup.continueWelcome, { type }, ['amplitude'], uploadEventsAmplitude);
    start?.();
  };
  const openFacebook = () =>
    onFbLogin(APP_ENV === 'testing' ? { isCancelled: false } : signInProviders.facebook.openDialog());

  return (
    <CoreSocialButtons
      {...coreProps}
      loadingProvider={busyProvider ? LOADING_PROVIDERS[busyProvider] : isArriving ? pressed : undefined}
      onApplePress={startAfterPress('apple', onAppleSignIn)}
      onGooglePress={startAfterPress('google', onGoogleLogin)}
      onFacebookPress={offersFacebook ? startAfterPress('facebook', openFacebook) : undefined}
      onEmailPress={startAfterPress('email', onEmailPressOverride)}
    />
  );
}

const LOADING_PROVIDERS = { Apple: 'apple', Google: 'google', Facebook: 'facebook' } as const;
