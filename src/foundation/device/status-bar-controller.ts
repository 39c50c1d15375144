import { setStatusBarStyle, type StatusBarStyle } from '@corvane/platform/status-bar';

import { VIEW_OBJECT_CONTROLLER } from '../storage/view-object';

const defaultStyle = () => (VIEW_OBJECT_CONTROLLER.getObject().colorScheme === 'light' ? 'dark' : 'light');

export const STATUS_BAR_CONTROLLER = {
  /** A page that needs a fixed bar sets a style while it shows, and goes without one when it closes. */
  changeStatusBarStyle: ({ style = defaultStyle() }: { style?: StatusBarStyle } = {}) => setStatusBarStyle(style, true),
};

/** At the start, without a transition. */
export const initializeStatusBar = () => setStatusBarStyle(defaultStyle(), false);
