import { crashReports } from '@/foundation/reports/crash-reporting';

const reported = new Set<string>();

/** Enough to see what a server gets wrong. One that gets everything wrong mustn't hold up the app. */
const MOST_REPORTS = 20;

/** `fault` names a field and what is wrong with it, never its value. Each kind is reported once in a run. */
export function reportBadReply(fault: string) {
  const kind = fault.replaceAll(/\d+/g, '0'); // places in lists, and ids
  if (reported.has(kind) || reported.size === MOST_REPORTS) return;
  reported.add(kind);
  crashReports.captureMessage(`Bad reply: ${fault}`, 'error');
}
