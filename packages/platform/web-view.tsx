import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewProps } from './web-view-types';

/** Shows web pages, and follows their links. */
export function WebView({ ref, address, onStateChange, ...props }: WebViewProps) {
  const view = useRef<NativeWebView<object>>(null);
  useImperativeHandle(
    ref,
    () => ({ goBack: () => view.current?.goBack(), goForward: () => view.current?.goForward() }),
    [],
  );
  return (
    <NativeWebView<object>
      ref={view}
      source={{ uri: address }}
      startInLoadingState
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      onNavigationStateChange={({ url, canGoBack, canGoForward }) =>
        onStateChange({ address: url, canGoBack, canGoForward })
      }
      {...props}
    />
  );
}
