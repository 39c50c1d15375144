import { AdNetworkEvents } from '@/foundation/reports/ad-network-events';
import { Analytics, Events, uploadEventsAmplitude } from '@/foundation/reports/analytics';
import { AppsFlyer, Appstack } from '@/store/session/attribution';

type SignInReport = {
  method: 'email' | 'unified-email-auth' | 'otp-auth' | 'apple' | 'google' | 'facebook';
  email?: string;
  /** The account was made by this very sign-in. */
  isNew: boolean;
};

const PROVIDERS: string[] = ['apple', 'google', 'facebook'];

/** Tells analytics, the ad network and both attribution services of a login or a registration. */
export function reportSignIn({ method, email, isNew }: SignInReport) {
  const event = isNew ? Events.configuration.signUp : Events.configuration.loginAction;
  const properties = { method, ...(email && { email }) };
  Analytics.logEvent(event, properties, ['amplitude', 'firebase'], uploadEventsAmplitude);

  const hasProvider = PROVIDERS.includes(method);
  const user = email && !hasProvider ? { email } : undefined;
  if (isNew) {
    AdNetworkEvents.logFinishRegistration({ fb_registration_method: hasProvider ? method : 'Email' });
    AppsFlyer.logCompleteRegistration({ af_registration_method: hasProvider ? method : 'email' });
    Appstack.logSignUp(user);
  } else {
    AppsFlyer.logLogin();
    Appstack.logLogin(user);
  }
}
