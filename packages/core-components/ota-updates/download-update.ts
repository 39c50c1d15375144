import { updateService } from '@corvane/platform/updates';

import { timeout } from '../utilities/timeout';

export const DOWNLOAD_ATTEMPTS = 3;
const WAIT_AFTER_FAILURE = 1000;

type DownloadOutcome =
  { state: 'success'; downloadMs: number; attempts: number } | { state: 'no-change' } | { state: 'error' };

type DownloadOptions = {
  /** False once another download has taken this one's place: it then ends without a word. */
  isWanted: () => boolean;
  onAttempt: (attempt: number) => void;
  onFailure: (error: unknown, attempt: number, elapsedMs: number) => void;
};

export async function downloadUpdate({ isWanted, onAttempt, onFailure }: DownloadOptions): Promise<DownloadOutcome> {
  const startedAt = Date.now();
  for (let attempt = 1; attempt <= DOWNLOAD_ATTEMPTS && isWanted(); attempt += 1) {
    onAttempt(attempt);
    try {
      const { isNew } = await updateService.fetch();
      return isNew
        ? { state: 'success', downloadMs: Date.now() - startedAt, attempts: attempt }
        : { state: 'no-change' };
    } catch (error) {
      if (isWanted()) onFailure(error, attempt, Date.now() - startedAt);
    }
    if (attempt < DOWNLOAD_ATTEMPTS) await timeout(WAIT_AFTER_FAILURE);
  }
  return { state: 'error' };
}
