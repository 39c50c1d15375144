import { canOpenLink } from '@corvane/platform/links';

import { updateInviteStatus } from '@/api/link-calls';
import { overlayController } from '@/foundation/controller-slots';
import { InvitationStatus } from '@/foundation/enumerations';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { setStorageValue } from '@/foundation/storage/storage';
import { readId } from '@/foundation/texts/read-integer';
import { getUrlQueryParams } from '@/foundation/texts/url-query';
import { openLinkInAppBrowser } from '@/foundation/use-open-link-in-browser';
import { isOwnLink } from '@/navigation/link-prefixes';
import {
  navigateToAlertPage,
  navigateToChangePasswordPage,
  navigateToDeleteAccountPage,
  navigateToOtpAuthLoadingPage,
  navigateToUserPage,
} from '@/navigation/navigation';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { store } from '@/store/store';
import { COMMON_STRINGS } from '@/texts/common-strings';

import { logCrossAppOpen } from './cross-app-receiver';
import { readSignInLink, type SignInLink, wasSignInLinkTried } from './sign-in-link';
import { getResetPasswordUrlParams } from './special-links';

type SignInLinkType = 'otp_auth' | 'joturl';

/** What the links do that name no page. Each starts its work and returns. */
export const useHandleLinks = () => ({
  handleInstallUrl,
  handleOtpAuthUrl,
  handleResetPasswordUrl,
  handleDeleteAccountUrl,
  handleReferenceUrl,
  openUrlInBrowser,
});

function handleInstallUrl(link: string, isOnboarding: boolean) {
  const { bookvik, u = '', h: invitationHash } = getUrlQueryParams(link);
  if (bookvik) return setStorageValue('install_url', link);
  const userId = /^\d+$/.test(u) ? readId(u) : undefined;
  if (!userId || !invitationHash) return;
  if (!isOnboarding) return void navigateToUserPage({ props: { fetchUserBy: 'id', userId } });
  setStorageValue('install_url', link);
  updateInviteStatus({ invitationHash, status: InvitationStatus.Installed }).then(
    () => Analytics.logEvent(Events.consumption.openInviteLink, { step: 'app-install' }, ['amplitude']),
    () => {}, // the stored link still names who invites
  );
}

function handleOtpAuthUrl(link: string, linkType: SignInLinkType = 'otp_auth') {
  logCrossAppOpen(link);
  const signInLink = readSignInLink(link);
  if (signInLink) void signIn(signInLink, linkType);
  else if (linkType === 'joturl') setStorageValue('is_joturl_failed', true);
  else showInvalidLink();
}

const handleResetPasswordUrl = (link: string) =>
  void navigateToChangePasswordPage({ props: getResetPasswordUrlParams(link) });

const handleDeleteAccountUrl = () => void navigateToDeleteAccountPage();

function handleReferenceUrl(link: string) {
  if (!/invite&u=[^&#]/.test(link)) return;
  void navigateToUserPage({ props: { username: getUrlQueryParams(link).u, fetchUserBy: 'username' } });
}

async function openUrlInBrowser({ url }: { url: string }) {
  const canOpen = await canOpenLink(url).catch(() => undefined);
  if (canOpen === false) void navigateToAlertPage({ props: COMMON_STRINGS.error.linkNotOpened });
  else if (canOpen && !isOwnLink(url)) void openLinkInAppBrowser(url);
}

/** A session that runs goes on until the server has accepted the link. */
async function signIn(link: SignInLink, linkType: SignInLinkType) {
  if (!(await wasSignInLinkTried(link))) void navigateToOtpAuthLoadingPage({ props: { ...link, linkType } });
  else if (!selectLoggedState(store.getState())) showInvalidLink();
}

const showInvalidLink = () =>
  overlayController?.showToast({ type: 'error-toast', errorText: COMMON_STRINGS.error.invalidLink });
