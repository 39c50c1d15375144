import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import type { WebViewProps } from './web-view-types';

/** The page may run, but counts as a stranger: the app keeps its tokens in this browser. */
const SANDBOX = 'allow-scripts allow-forms allow-popups';

/** A browser tells nothing of what a frame shows after its first page. */
export function WebView({ address, onLoadStart, onLoadEnd, onStateChange, style }: WebViewProps) {
  const start = useEffectEvent(() => {
    onLoadStart();
    onStateChange({ address, canGoBack: false, canGoForward: false });
  });
  useEffect(() => start(), [address]);
  return (
    <View style={style}>
      <iframe src={address} title={address} sandbox={SANDBOX} onLoad={onLoadEnd} style={frameStyle} />
    </View>
  );
}

const frameStyle = { ...StyleSheet.absoluteFill, width: '100%', height: '100%', border: 0 } as const;
