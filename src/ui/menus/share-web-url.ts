import { hasShareSheet, openShareSheet } from '@corvane/platform/share-sheet';

import { APP_HOSTS } from '@/foundation/build/app-keys';
import { TOASTS_CONTROLLER } from '@/foundation/toasts-controller';

/** Hands a link to other apps after a press. Where the system has no way to do that, the link is copied. */
export async function shareWebUrl(message: string) {
  if (hasShareSheet()) await openShareSheet(message).catch(() => undefined);
  else TOASTS_CONTROLLER.showToast({ type: 'copied-to-clipboard-toast', copiedText: message, textType: 'url' });
}

/** Opens the person's page in the app. */
export const getProfileLink = (userId: number) => `https://${APP_HOSTS.webDomain}/share?type=profile&id=${userId}`;

export const normalizeUserAchievementImage = ({ link }: { link: string }) => `https://${link}`;
