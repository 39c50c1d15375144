import type { ReactNode } from 'react';

import { useSetupBasics } from '../setup-basics';
import { SETUP_PERMISSION_LOCATION } from '../use-setup-dispatchers';
import { SETUP_WEB_FUNNEL_ID, SetupWebFunnelContext } from './setup-web-funnel-context';

export function SetupWebFunnelProvider({ children }: { children: ReactNode }) {
  const basics = useSetupBasics(SETUP_PERMISSION_LOCATION);
  return (
    <SetupWebFunnelContext value={{ ...basics, componentId: SETUP_WEB_FUNNEL_ID }}>{children}</SetupWebFunnelContext>
  );
}
