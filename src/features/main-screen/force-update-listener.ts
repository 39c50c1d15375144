import { useEffect, useEffectEvent } from 'react';

import { useAppStateFromBackground } from '@/foundation/device/app-state-hooks';
import { refetchRemoteConfig } from '@/foundation/experiments/remote-config';

/** While the app is locked nobody else asks remote configuration, which may have taken the lock back. */
export function ForceUpdateListener({ onAnswer }: { onAnswer: () => void }) {
  const ask = () => void refetchRemoteConfig({ onFetchSuccess: onAnswer });
  const askFirst = useEffectEvent(ask);
  useEffect(() => askFirst(), []);
  useAppStateFromBackground({ fromBackgroundCallback: ask });
  return null;
}
