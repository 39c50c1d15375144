import { crashReports } from '@/foundation/reports/crash-reporting';

const reported = new Set<string>();

/** `fault` names a field and what is wrong with it, never its value. Each kind is reported once in a run. */
export function reportBadReply(fault: string) {
  const kind = fault.replaceAll(/\[\d+\]/g, '[]');
  if (reported.has(kind)) return;
  reported.add(kind);
  crashReports.captureMessage(`Bad reply: ${fault}`, 'error');
}
