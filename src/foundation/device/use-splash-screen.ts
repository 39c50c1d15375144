import { hideNativeSplash } from '@corvane/platform/native-splash';
import { useEffect } from 'react';

/** Takes the native splash away once the page behind it has been drawn. */
export function useSplashScreen() {
  useEffect(() => {
    const timer = setTimeout(hideNativeSplash);
    return () => clearTimeout(timer);
  }, []);
}
