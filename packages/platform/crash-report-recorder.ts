import type { CrashReporter, CrashReportRules } from './crash-reports-types';
import { recordServiceCall } from './service-calls';

/** Takes the service's place in builds without a project address, under the same rules. */
export function createCrashReportRecorder({ keepsLevel, cleanTexts }: CrashReportRules): CrashReporter {
  const record = (operation: string, ...values: unknown[]) => recordServiceCall('crash-reports', operation, ...values);
  let reports = 0;

  const report: CrashReporter['captureException'] = (error, { level = 'error', contexts } = {}) => {
    const id = `recorded-${++reports}`;
    if (keepsLevel(level)) record('report', { id, level, ...cleanTexts({ message: String(error) }), contexts });
    return id;
  };

  return {
    registerNavigationContainer: () => record('registerNavigationContainer'),
    addBreadcrumb: ({ message, data, ...breadcrumb }) =>
      record('addBreadcrumb', { ...breadcrumb, ...cleanTexts({ message }), data: data && cleanTexts(data) }),
    captureException: report,
    captureMessage: (message, level) => report(message, { level }),
    setUser: (user) => record('setUser', user),
    flush: async () => record('flush'),
    crash: () => record('crash'),
  };
}
