import { startCrashReports } from '@corvane/platform/crash-reports';
import { createCrashReportRecorder } from '@corvane/platform/crash-report-recorder';
import type { CrashReportRules } from '@corvane/platform/crash-reports-types';
import { secondCrashReports } from '@corvane/platform/second-crash-reports';

import { APP_KEYS } from '../build/app-keys';
import { cleanTexts } from './clean-texts';

const rules: CrashReportRules = {
  keepsLevel: (level) => level === 'fatal' || level === 'error' || level === 'debug',
  cleanTexts,
};

/** Starts as soon as this module is loaded, which the root layout does before any screen. */
export const crashReports = start();

function start() {
  try {
    return startCrashReports(APP_KEYS.CRASH_REPORTS_ADDRESS, rules);
  } catch {
    return createCrashReportRecorder(rules); // The app runs on, and reports go nowhere.
  }
}

/** The root layout registers the navigation container here as soon as it exists. */
export const routingInstrumentation = { registerNavigationContainer: crashReports.registerNavigationContainer };

export const isSentryEnabled = () => true;

export const sentrySimulateCrash = () => crashReports.crash();

export const sentryCaptureTestException = () =>
  crashReports.captureException(new Error('[Sentry Test] Manual test exception from Developer Menu'));

/** Each failed attempt leaves a breadcrumb; only the last one makes a report. */
export function sentryCaptureOtaFailure(
  error: unknown,
  attempt: number,
  attempts: number,
  context: Record<string, unknown>,
) {
  crashReports.addBreadcrumb({
    category: 'ota',
    level: 'warning',
    message: `OTA fetch failed (attempt ${attempt}/${attempts})`,
    data: { error: String(error), ...context },
  });
  if (attempt < attempts) return;
  crashReports.captureException(error instanceof Error ? error : new Error(String(error)), {
    contexts: { ota: { attempts, ...context } },
  });
}

export const Crashlytics = {
  setUser: (id: string, username: string, email: string) => secondCrashReports.setUser(id, { username, email }),
};
