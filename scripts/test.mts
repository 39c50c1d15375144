// Everything that must hold before a change lands, quickest first. Stops at the first step that fails.
import { spawnSync } from 'node:child_process';
import { findChromium } from './chromium.mts';

const steps: [title: string, command: string, settings?: () => Record<string, string>][] = [
  ['format, lint, types, unit tests', 'npm run check'],
  ['bundles for the browser, Android and iOS', 'npm run export', () => ({ EXPO_PUBLIC_ENV: 'testing' })],
  ['the release for the browser', 'npm run export:release', () => ({ EXPO_PUBLIC_ENV: 'main' })],
  ["the phone's code", 'npm run phone'],
  ['journeys in Chromium', 'npm run e2e', () => ({ CHROMIUM: findChromium() })],
];

for (const [title, command, settings] of steps) {
  const started = Date.now();
  console.log(`\n== ${title}`);
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit', env: { ...process.env, ...settings?.() } });
  const seconds = Math.round((Date.now() - started) / 1000);
  if (status !== 0) {
    console.error(`\n== FAILED: ${title} (${command}, ${seconds} s). What went wrong stands above.`);
    process.exit(1);
  }
  console.log(`== ok: ${title} (${seconds} s)`);
}
