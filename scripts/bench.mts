// Measures what the app promises of its speed, and fails when a promise is broken. It takes half an hour:
// npm run bench [-- names of measurements] [--no-export]
import { availableParallelism, loadavg } from 'node:os';
import { parseArgs } from 'node:util';

import { measureBallot } from './bench/ballot.mts';
import { measureBattleMemory } from './bench/battles.mts';
import { type Bench, openBench } from './bench/bench.mts';
import { measureColourChange } from './bench/colour-change.mts';
import { exportApps } from './bench/export-apps.mts';
import { measureHighlights } from './bench/highlights.mts';
import { measureHourCursor } from './bench/hour-cursor.mts';
import { measureMatchClock } from './bench/match-clock.mts';
import { measurePath } from './bench/path.mts';
import type { Result } from './bench/result.mts';
import { measureFeed, measureLibrary, measureNotifications, measureRows } from './bench/scrolling.mts';
import { measureStartTimes } from './bench/start-times.mts';
import { measureStore } from './bench/store.mts';
import { measureNextSlide, measureStoryMemory } from './bench/stories.mts';
import { measureStreakPanel } from './bench/streak-panel.mts';

/**
 * The keys are the names accepted on the command line, and their order is the order of a full run.
 * A new measurement needs only an entry here, as long as it takes the bench and returns results.
 */
const MEASUREMENTS: Record<string, (bench: Bench) => Promise<Result[]>> = {
  start: measureStartTimes,
  feed: measureFeed,
  library: measureLibrary,
  rows: measureRows,
  notifications: measureNotifications,
  path: measurePath,
  hour: measureHourCursor,
  ballot: measureBallot,
  colours: measureColourChange,
  store: measureStore,
  streak: measureStreakPanel,
  slides: measureNextSlide,
  memory: measureStoryMemory,
  battles: measureBattleMemory,
  clock: measureMatchClock,
  highlights: measureHighlights,
};

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: { 'no-export': { type: 'boolean', default: false } },
});
/**
 * Without names everything is measured. Names given are run in the order given, and a repeated one
 * runs again.
 */
const names = positionals.length ? positionals : Object.keys(MEASUREMENTS);
/**
 * Only own keys count, so a word like toString, which every object inherits, is refused as well.
 * The check comes before the export, so a typing error costs no waiting.
 */
const unknown = names.find((name) => !Object.hasOwn(MEASUREMENTS, name));
if (unknown) {
  console.error(`There is no measurement "${unknown}", only ${Object.keys(MEASUREMENTS).join(', ')}.`);
  process.exit(1);
}

exportApps({ isKept: options['no-export'] });
const [load] = loadavg();
// Warns when the load of the last minute is above half the processors, so above 4 on a machine
// with 8. The run goes on, and the results count as usual.
if (load > availableParallelism() / 2) console.log(`This machine is busy (load ${load.toFixed(1)}): times may be off.`);

const bench = await openBench();
const results: Result[] = [];
// One measurement is awaited before the next begins, as they share the bench and would disturb
// each other's times.
for (const name of names) {
  console.log(`Measuring: ${name}`);
  try {
    results.push(...(await MEASUREMENTS[name](bench)));
  } catch (error) {
    console.error(error);
    // A measurement that throws becomes a missed result, so the others still run, while the table
    // and the exit code show the failure.
    results.push({ what: name, target: '', measured: 'failed, see above', isMet: false });
  }
}
await bench.close();

/**
 * The longest text in a column sets its width, so this can be asked only when all results are in.
 */
const widthOf = (column: keyof Result) => Math.max(...results.map((result) => String(result[column]).length));
console.log('');
for (const { what, target, measured, isMet } of results) {
  const cells = [what.padEnd(widthOf('what')), measured.padEnd(widthOf('measured')), target.padEnd(widthOf('target'))];
  console.log(`${cells.join('  |  ')}  |  ${isMet ? 'ok' : 'MISSED'}`);
}
// Sets the code and lets the process end by itself, so the table is written out in full. One
// missed target is enough for 1.
process.exitCode = results.every(({ isMet }) => isMet) ? 0 : 1;
