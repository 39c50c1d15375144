import type { TextFileChange, TextFiles } from '@corvane/platform/text-files-types';

import { crashReports } from '@/foundation/reports/crash-reporting';
import { APP_VERSION } from '@/foundation/build/environment';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';

import { cutIntoPieces, joinPieces, type PersistedState, type Pieces, readPiece } from './state-pieces';

/** How long one turn of saving may keep the screen waiting. */
const TURN_MILLISECONDS = 4;

/** Names the version of the app that has last written all there is. */
const WRITER = 'store_written_by';

/**
 * Keeps the state in one file for each of its pieces. Only changed pieces are written, a few at a time, so that
 * hundreds of new stories don't hold up the screen.
 */
export function createStateFiles(files: TextFiles) {
  let written: Pieces = new Map();
  let wanted: Pieces = new Map();
  let saving: Promise<void> | undefined;

  async function load(): Promise<PersistedState | undefined> {
    const texts = await files.readAll();
    // Checking hundreds of stories takes as long as parsing them, so the start does it only after an update.
    const mustCheck = getStorageValue(WRITER) !== APP_VERSION;
    written = new Map(texts.map(([name, text]) => [name, readOrDrop(name, text, mustCheck)]));
    return joinPieces(written);
  }

  function save(state: PersistedState): Promise<void> {
    wanted = cutIntoPieces(state);
    return (saving ??= Promise.resolve().then(writeChanges));
  }

  async function writeChanges() {
    try {
      for (let changes = takeChanges(); changes.length > 0; changes = takeChanges()) {
        const pieces = wanted;
        await files.write(changes);
        for (const [name, text] of changes) {
          if (text === null) written.delete(name);
          else written.set(name, pieces.get(name));
        }
        await new Promise<void>((resolve) => setTimeout(resolve, 0));
      }
      if (getStorageValue(WRITER) !== APP_VERSION) setStorageValue(WRITER, APP_VERSION);
    } finally {
      saving = undefined;
    }
  }

  /** The next pieces to write, removals first. */
  function takeChanges(): TextFileChange[] {
    const changes: TextFileChange[] = [];
    for (const name of written.keys()) if (!wanted.has(name)) changes.push([name, null]);
    const end = Date.now() + TURN_MILLISECONDS;
    for (const [name, value] of wanted) {
      if (written.get(name) === value) continue;
      changes.push([name, JSON.stringify(value)]);
      if (Date.now() >= end) break;
    }
    return changes;
  }

  return { load, save };
}

/** A damaged file costs its own piece alone, and is written anew. */
function readOrDrop(name: string, text: string, mustCheck: boolean): unknown {
  try {
    return readPiece(name, text, mustCheck);
  } catch {
    // Without the error itself, whose message may quote the text.
    crashReports.captureMessage(`The stored piece "${name}" is damaged`, 'error');
    return undefined;
  }
}
