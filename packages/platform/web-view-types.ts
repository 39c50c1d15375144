import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Of the page that shows. */
export type WebViewState = { address: string; canGoBack: boolean; canGoForward: boolean };

export type WebViewHandle = { goBack: () => void; goForward: () => void };

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  /** Of the first page. */
  address: string;
  onLoadStart: () => void;
  onLoadProgress: () => void;
  onLoadEnd: () => void;
  onStateChange: (state: WebViewState) => void;
  style?: StyleProp<ViewStyle>;
};
