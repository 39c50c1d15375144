import { Analytics, Events } from '@/foundation/reports/analytics';
import type { RootTab } from '@/foundation/controller-slots';

export const NAVIGATION_ANALYTICS = {
  logChangeNavigation: ({ tabName }: { tabName: RootTab }) =>
    Analytics.logEvent(Events.consumption.changeNavigationTab, { navigationType: '2', tabName }, ['amplitude']),
};
