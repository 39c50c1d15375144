import { addAppStateListener } from '@corvane/platform/app-state';
import { updateService } from '@corvane/platform/updates';
import { useEffect, useRef } from 'react';

import { timeout } from '../utilities/timeout';
import { isMockOtaPending } from './mock-ota';
import type { OtaFailureCapture } from './ota-events';

const LEAST_TIME_BETWEEN_RUNS = 30 * 60 * 1000;
const WAITS_AFTER_FAILURES = [5000, 15_000];
const CHECKS = 3;

type CoreAppUpdatesParams = {
  expectedChannel: string;
  navigateToOtaPage: (props: { trigger: 'foreground'; checkLatencyMs: number }) => void;
  isOnOtaUpdatePage?: () => boolean;
  onSentryCapture?: OtaFailureCapture;
  onChannelMismatch?: (expected: string, actual: string) => void;
};

/** Looks for an update at the start and at each return to the app. Give it stable callbacks: new ones start a run. */
export function useCoreAppUpdates({
  expectedChannel,
  navigateToOtaPage,
  isOnOtaUpdatePage,
  onSentryCapture,
  onChannelMismatch,
}: CoreAppUpdatesParams) {
  const lastRunAt = useRef(0);
  const isRunning = useRef(false);

  useEffect(() => {
    const { isEnabled, channel } = updateService;
    if (isEnabled && channel && channel !== expectedChannel && channel !== 'development') {
      onChannelMismatch?.(expectedChannel, channel);
    }
  }, [expectedChannel, onChannelMismatch]);

  useEffect(() => {
    const isPageOpen = () => isOnOtaUpdatePage?.() === true;

    async function check() {
      for (let attempt = 1; attempt <= CHECKS && !isPageOpen(); attempt += 1) {
        const startedAt = Date.now();
        try {
          const { isAvailable } = await updateService.check();
          // The check at launch may have opened the page meanwhile.
          if (isAvailable && !isPageOpen()) open(attempt, Date.now() - startedAt);
          return;
        } catch (error) {
          if (attempt === CHECKS) onSentryCapture?.(error, CHECKS, CHECKS, { phase: 'check' });
          else await timeout(WAITS_AFTER_FAILURES[attempt - 1]);
        }
      }
    }

    function open(attempt: number, checkLatencyMs: number) {
      try {
        navigateToOtaPage({ trigger: 'foreground', checkLatencyMs });
      } catch (error) {
        onSentryCapture?.(error, attempt, CHECKS, { phase: 'navigate' });
      }
    }

    async function run() {
      if (!updateService.isEnabled || isRunning.current || isPageOpen() || isMockOtaPending()) return;
      if (Date.now() - lastRunAt.current < LEAST_TIME_BETWEEN_RUNS) return;
      lastRunAt.current = Date.now();
      isRunning.current = true;
      await check().finally(() => {
        isRunning.current = false;
      });
    }

    void run();
    return addAppStateListener((state) => state === 'active' && void run());
  }, [navigateToOtaPage, isOnOtaUpdatePage, onSentryCapture]);
}
