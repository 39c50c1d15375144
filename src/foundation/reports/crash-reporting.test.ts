import * as sdk from '@sentry/react-native';
import { startCrashReportClient } from '@corvane/platform/crash-report-client';

import { cleanTexts } from './clean-texts';

test('a crash report tells nothing that an error, a thrown reply or the console quotes', async () => {
  const sent: string[] = [];
  globalThis.fetch = async (_address, options) => {
    sent.push(String(options?.body));
    return new Response('{}');
  };
  jest.spyOn(console, 'info').mockImplementation();
  const reports = startCrashReportClient(sdk, 'https://key@reports.example/1', { keepsLevel: () => true, cleanTexts });

  console.info('opened', { token: 'SECRET-1' }, 'https://corvane.example/sign-in?code=SECRET-2');
  reports.captureException(new Error('No reply from https://corvane.example/sign-in?code=SECRET-3'));
  reports.captureException({ access_token: 'SECRET-4' });
  reports.captureMessage('Lost https://corvane.example/reset?token=SECRET-5', 'error');
  await reports.flush();

  const all = sent.join('\n');
  expect(all).toContain('No reply from https://corvane.example/sign-in');
  expect(all).toContain('Lost https://corvane.example/reset');
  expect(all).not.toContain('SECRET');
});
