import { createContext, use } from 'react';

import { createEmptySetupBasics, type SetupBasics } from '../setup-basics';

export const SETUP_WEB_FUNNEL_SCENES = [
  'welcome-to-corvane',
  'historical-figures',
  'choose-corvane',
  'notification-time-question',
] as const;

export type SetupWebFunnelScene = (typeof SETUP_WEB_FUNNEL_SCENES)[number];

export const SETUP_WEB_FUNNEL_ID = 'setup-web-funnel';

export type SetupWebFunnelContextValue = SetupBasics & {
  /** Tells whether there is a provider above. */
  componentId: typeof SETUP_WEB_FUNNEL_ID | '-1';
};

export const SetupWebFunnelContext = createContext<SetupWebFunnelContextValue>({
  ...createEmptySetupBasics(),
  componentId: '-1',
});
export const useSetupWebFunnelContext = () => use(SetupWebFunnelContext);
