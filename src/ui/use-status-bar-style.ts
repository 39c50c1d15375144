import type { StatusBarStyle } from '@corvane/platform/status-bar';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { STATUS_BAR_CONTROLLER } from '@/foundation/device/status-bar-controller';

/** For a page that is light, or dark, in every colour scheme. It lasts while the page is in front. */
export const useStatusBarStyle = (style: StatusBarStyle, isDisabled = false) =>
  useFocusEffect(
    useCallback(
      () => (isDisabled ? undefined : STATUS_BAR_CONTROLLER.changeStatusBarStyle({ style })),
      [style, isDisabled],
    ),
  );
