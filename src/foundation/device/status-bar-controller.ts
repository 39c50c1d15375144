import { setStatusBarStyle, type StatusBarStyle } from '@corvane/platform/status-bar';

import { VIEW_OBJECT_CONTROLLER } from '../storage/view-object';

const defaultStyle = () => (VIEW_OBJECT_CONTROLLER.getObject().colorScheme === 'light' ? 'dark' : 'light');

let changes = 0;

export const STATUS_BAR_CONTROLLER = {
  /**
   * A page that needs a fixed bar sets a style while it shows, and goes without one when it closes. The returned
   * function does that, unless the page that follows has set its own style already.
   */
  changeStatusBarStyle({ style = defaultStyle() }: { style?: StatusBarStyle } = {}) {
    const change = ++changes;
    setStatusBarStyle(style, true);
    return () => {
      if (change === changes) STATUS_BAR_CONTROLLER.changeStatusBarStyle();
    };
  },
};

/** At the start, without a transition. */
export const initializeStatusBar = () => setStatusBarStyle(defaultStyle(), false);
