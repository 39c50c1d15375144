import { useEffect, useRef } from 'react';
import { useColorScheme } from 'react-native';

import { watchAppActivity } from '../device/app-activity';
import { DARK_COLOR_SCHEME, LIGHT_COLOR_SCHEME } from '../constants';
import { initializeStatusBar, STATUS_BAR_CONTROLLER } from '../device/status-bar-controller';
import { useSelectViewObject, VIEW_OBJECT_CONTROLLER } from './view-object';

type SystemScheme = typeof LIGHT_COLOR_SCHEME | typeof DARK_COLOR_SCHEME;

/**
 * While the user follows the system, carries its scheme into the app: once at the start, later only when the app
 * returns to the foreground, so that no screen changes its colours under the user's eyes.
 */
export function useSystemColorScheme() {
  const target = useColorScheme() === 'light' ? LIGHT_COLOR_SCHEME : DARK_COLOR_SCHEME;
  const isFollowing = useSelectViewObject(({ isSystemColorActivated }) => isSystemColorActivated);
  const hasApplied = useRef(false);

  useEffect(initializeStatusBar, []);

  useEffect(() => {
    if (!isFollowing) return;
    if (!hasApplied.current) applyColorScheme(target, true);
    hasApplied.current = true;
    return watchAppActivity({
      onReturn: () => target !== VIEW_OBJECT_CONTROLLER.getObject().colorScheme && applyColorScheme(target, true),
    });
  }, [target, isFollowing]);
}

/** A dark scheme is the very dark one while the user wants that. */
export function applyColorScheme(target: SystemScheme, isSystemColorActivated: boolean) {
  VIEW_OBJECT_CONTROLLER.changeObject((view) => ({
    ...view,
    colorScheme: target === 'dark' && view.darkOLEDOn ? 'dark-oled' : target,
    isSystemColorActivated,
  }));
  STATUS_BAR_CONTROLLER.changeStatusBarStyle({ style: target === 'dark' ? 'light' : 'dark' });
}
