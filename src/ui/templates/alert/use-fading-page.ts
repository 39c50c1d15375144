import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

import { useClosePage } from '@/ui/use-close-page';

const FADE_IN_MS = 300;
const FADE_OUT_MS = 200;

type FadingPageOptions = {
  /** The page's opacity, for a page that fades out in further ways. */
  fadeValRef?: Animated.Value;
  /** The first way out that the user takes is the only one: for a page with further ways out. */
  leaveOnce?: ReturnType<typeof useClosePage>['leaveOnce'];
  onClosed?: () => void;
};

/** For a page that fades in over the one beneath, and out before it closes. */
export function useFadingPage({ fadeValRef, leaveOnce, onClosed }: FadingPageOptions = {}) {
  const page = useClosePage();
  const [fade] = useState(() => fadeValRef ?? new Animated.Value(0));
  useEffect(() => fadeTo(fade, 1, FADE_IN_MS).start(), [fade]);

  const close = () =>
    (leaveOnce ?? page.leaveOnce)(() =>
      fadeTo(fade, 0, FADE_OUT_MS).start(() => {
        page.closePage();
        onClosed?.();
      }),
    );
  return { fade, close };
}

const fadeTo = (fade: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(fade, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });
