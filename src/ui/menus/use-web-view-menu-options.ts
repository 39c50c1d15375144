import { openInAppBrowser } from '@corvane/platform/in-app-browser';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { validateUrl } from '@/foundation/texts/validate-url';
import { TOASTS_CONTROLLER } from '@/foundation/toasts-controller';
import { navigateToAlertPage } from '@/navigation/page-openers';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';

import type { PickerOption } from '../templates/options-picker/option-row';
import { useStyles } from '../use-styles';
import { AllMoreOptionsItems } from './more-options-items';
import { shareWebUrl } from './share-web-url';
import { toBrowserSafeUrl } from './to-browser-safe-url';

/** For the page at this address, shown in the app. */
export function useWebViewMenuOptions(url: string): PickerOption[] {
  const { colorScheme } = useStyles();
  const { copyLink, share, openInBrowser } = AllMoreOptionsItems(colorScheme);

  function onCopyLinkPress() {
    AppVibrations.triggerMediumVibration();
    logTap('copy-link');
    TOASTS_CONTROLLER.showToast({ type: 'copied-to-clipboard-toast', copiedText: url, textType: 'url' });
  }

  function onShareLinkPress() {
    logTap('share-link');
    countShare(url, 'link');
    shareWithAllApps(url);
  }

  /** Not the way of other links: that would bring the product's own pages back to where this menu stands. */
  async function onOpenInBrowserPress() {
    try {
      if (!validateUrl(url)) throw new Error('Not a web address');
      await openInAppBrowser(toBrowserSafeUrl(url));
    } catch {
      showCannotOpenAlert();
    }
  }

  return [
    { ...copyLink, onPress: onCopyLinkPress },
    { ...share, onPress: onShareLinkPress },
    { ...openInBrowser, onPress: () => void onOpenInBrowserPress() },
  ];
}

const logTap = (item: string) =>
  Analytics.logEvent(Events.consumption.optionsTap, { menu: 'webview-menu', item }, ['amplitude']);

function countShare(id: string, type: 'link' | 'native') {
  const properties = { id, contentType: 'website', type, location: 'options-menu' };
  Analytics.logEvent(Events.sharing.shareContent, properties, ['amplitude']);
  Analytics.incrementUserProperty({ key: 'count-total-shares' });
}

function shareWithAllApps(url: string) {
  logTap('share');
  countShare(url, 'native');
  void shareWebUrl(url);
}

const showCannotOpenAlert = () =>
  void navigateToAlertPage({
    props: { title: COMMON_STRINGS.cannotOpenLink, cancelButtonText: ACTIONS_STRINGS.tryAgain },
  });
