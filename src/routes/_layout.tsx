// Crash reports start before anything else runs.
import '@/foundation/reports/crash-reporting';

import { PageError } from '@/features/start-up/page-error';
import { prepareStart } from '@/features/start-up/prepare-start';
import { RootLayout } from '@/features/start-up/root-layout';

prepareStart();

export const unstable_settings = {
  /** Lies beneath a page that a browser opens directly, so that this page can be closed. */
  anchor: 'index',
  /** An error in one page leaves the others alone; one in the layout itself ends here too. */
  screenErrorBoundary: PageError,
};
export { PageError as ErrorBoundary };

export default RootLayout;
