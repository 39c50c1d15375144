import { WebView } from '@corvane/platform/web-view';
import type { WebViewHandle, WebViewState } from '@corvane/platform/web-view-types';
import { useLocalSearchParams } from 'expo-router';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_KEYS } from '@/foundation/build/app-keys';
import { getDomainName } from '@/foundation/texts/url-functions';
import { validateUrl } from '@/foundation/texts/validate-url';
import { isOwnAddress } from '@/foundation/use-open-link-in-browser';
import { getNavParams } from '@/navigation/nav-params-store';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { DrawerTemplate } from '@/ui/templates/drawer/drawer-template';
import { useDrawerClosing } from '@/ui/templates/drawer/use-drawer-closing';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';
import { useStyles } from '@/ui/use-styles';

import { useLoadProgress } from './use-load-progress';
import { WebViewHeader } from './web-view-header';

type WebViewPageProps = {
  sourceUrl: string;
  /** Gets the address with which a connection to a social network returns. */
  onTwitterAuthorizeSuccess?: (address: string) => void;
  onPageClose?: () => void;
};

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.WebViewPage': WebViewPageProps;
  }
}

/** Shows a web page inside the app. */
export function WebViewPage({ sourceUrl, ...props }: WebViewPageProps) {
  const { _navId: navId } = useLocalSearchParams<{ _navId?: string }>();
  const [isAllowed] = useState(() => canShow(sourceUrl, getNavParams(navId) !== undefined));
  useCloseIfForgotten(isAllowed);
  return isAllowed && <WebViewSheet sourceUrl={sourceUrl} {...props} />;
}

/** Anybody can write an address that opens this page, with a page of their own in it. */
const canShow = (address: string | undefined, isOpenedByApp: boolean) =>
  address !== undefined &&
  /^https?:/i.test(address) &&
  validateUrl(address) &&
  (isOpenedByApp || isOwnAddress(address));

function WebViewSheet({ sourceUrl, onTwitterAuthorizeSuccess }: WebViewPageProps) {
  const { styles } = useStyles(createStyleSheet);
  const { top } = useSafeAreaInsets();
  const { sheetRef, leave } = useDrawerClosing();
  const webViewRef = useRef<WebViewHandle>(null);
  const { progress, ...loadListeners } = useLoadProgress();
  const [place, setPlace] = useState({ url: '', secured: true, back: false, forward: false });

  function onStateChange({ address, canGoBack, canGoForward }: WebViewState) {
    setPlace({
      url: getDomainName(address),
      secured: /^https:/i.test(address),
      back: canGoBack,
      forward: canGoForward,
    });
    if (address.startsWith(APP_KEYS.TWITTER_CONNECTION_URL)) leave(() => onTwitterAuthorizeSuccess?.(address));
  }
  return (
    <DrawerTemplate
      overrideBottomSheetRef={sheetRef}
      onCloseOverride={() => leave()}
      disableAdjustContentToHeight
      bottomSheetProps={{
        snapPoints: ['100%'],
        topInset: top,
        // The page scrolls under the finger. The sheet is dragged by its header.
        enableContentPanningGesture: false,
        keyboardBlurBehavior: 'restore',
        android_keyboardInputMode: 'adjustResize',
        backgroundStyle: styles.background,
      }}
      handler={<WebViewHeader {...place} {...{ sourceUrl, webViewRef, progress }} onClose={() => leave()} />}
    >
      <WebView
        ref={webViewRef}
        address={sourceUrl}
        onStateChange={onStateChange}
        {...loadListeners}
        style={styles.webView}
      />
    </DrawerTemplate>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces } = commonColor[colorScheme];
  return StyleSheet.create({
    background: { backgroundColor: surfaces.top },
    webView: { flex: 1, marginBottom: insets.bottom, backgroundColor: surfaces.background },
  });
};
