import { type ComponentProps, type RefObject, useRef, useState } from 'react';
import type Animated from 'react-native-reanimated';

import { EMPTY_FUNCTION, EMPTY_PROMISE_FUNCTION } from '@/foundation/default-callbacks';
import { SELECTED_HOUR_INDEX_DEFAULT_BACKGROUND } from '@/ui/onboarding/content/setup-constants';
import { type BackgroundColorChange, useAnimatedBackground } from '@/ui/onboarding/use-background-colour';

import type { SetupFooterHandle } from './setup-footer-handle';
import { type SetupDispatchers, useSetupDispatchers } from './use-setup-dispatchers';

/** What every setup shares with its scenes. */
export type SetupBasics = SetupDispatchers & {
  /** A place among the hours on offer; -1 as long as none was chosen. */
  selectedHourIndex: number;
  setSelectedHourIndex: (index: number) => void;
  backgroundAnimatedStyle: ComponentProps<typeof Animated.View>['style'];
  updateBackgroundAnimatedColor: (change: BackgroundColorChange) => void;
  /** Empty until the footer is there. */
  footerRef: RefObject<SetupFooterHandle | null>;
};

/** For a reader outside any setup. */
export const createEmptySetupBasics = (): SetupBasics => ({
  selectedHourIndex: SELECTED_HOUR_INDEX_DEFAULT_BACKGROUND,
  setSelectedHourIndex: EMPTY_FUNCTION,
  backgroundAnimatedStyle: {},
  updateBackgroundAnimatedColor: EMPTY_FUNCTION,
  footerRef: { current: null },
  requestNotificationsPermission: EMPTY_PROMISE_FUNCTION,
  dispatchFetchCurrentProfileInfo: EMPTY_FUNCTION,
  dispatchUpdateNotificationsTime: EMPTY_FUNCTION,
});

export function useSetupNotificationHour() {
  const [selectedHourIndex, setSelectedHourIndex] = useState(SELECTED_HOUR_INDEX_DEFAULT_BACKGROUND);
  return { selectedHourIndex, setSelectedHourIndex };
}

/** `permissionLocation` names the place that asks for the permission to notify. */
export function useSetupBasics(permissionLocation: string): SetupBasics {
  const hour = useSetupNotificationHour();
  const background = useAnimatedBackground();
  const footerRef = useRef<SetupFooterHandle>(null);
  const dispatchers = useSetupDispatchers({ permissionLocation, selectedHourIndex: hour.selectedHourIndex });
  return { ...hour, ...background, ...dispatchers, footerRef };
}
