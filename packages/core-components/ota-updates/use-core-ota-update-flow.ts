import { updateService } from '@corvane/platform/updates';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { timeout } from '../utilities/timeout';
import { DOWNLOAD_ATTEMPTS, downloadUpdate } from './download-update';
import { CORE_OTA_EVENTS, type OtaFailureCapture, type OtaTrigger } from './ota-events';

export type OtaUpdateFlowParams = {
  trigger: OtaTrigger;
  checkLatencyMs: number;
  /** Pretends the download, for developers. */
  isMocked?: boolean;
  /** The service had nothing new after all. */
  onAutoDismiss: () => void;
  onAnalyticsEvent?: (name: string, properties?: Record<string, unknown>) => void;
  onSentryCapture?: OtaFailureCapture;
  onSentryFlush?: () => Promise<unknown>;
  /** In place of reloading the app. */
  onRestart?: () => Promise<void>;
};

type OtaFlow = { state: 'downloading' | 'success' | 'no-change' | 'error'; attempt: number; cycleId: number };

/** Slow answers foretell slow downloads. */
export const estimateDownloadMs = (checkLatencyMs: number) => Math.min(25_000, Math.max(2000, checkLatencyMs * 15));

/** Downloads an update from the moment it is mounted. Each "try again" is a new cycle, and ends the one before. */
export function useCoreOtaUpdateFlow(params: OtaUpdateFlowParams) {
  const { trigger, checkLatencyMs, isMocked = false, onAnalyticsEvent, onSentryCapture } = params;
  const estimatedDownloadMs = estimateDownloadMs(checkLatencyMs);
  const [flow, setFlow] = useState<OtaFlow>({ state: 'downloading', attempt: 1, cycleId: 1 });
  const setState = (state: OtaFlow['state']) => setFlow((current) => ({ ...current, state }));
  const mountedAt = useRef(0);
  const downloadMs = useRef(0);

  const reportOpening = useEffectEvent(() => {
    mountedAt.current = Date.now();
    onAnalyticsEvent?.(CORE_OTA_EVENTS.openOtaUpdatePage, {
      check_latency_ms: checkLatencyMs,
      trigger,
      mocked: isMocked,
      ...describeRunningUpdate(),
    });
  });

  const reportFailure = useEffectEvent((error: unknown, attempt: number, elapsedMs: number) => {
    const context = {
      check_latency_ms: checkLatencyMs,
      estimated_download_ms: estimatedDownloadMs,
      download_elapsed_ms: elapsedMs,
      trigger,
    };
    onAnalyticsEvent?.(CORE_OTA_EVENTS.otaDownloadFailed, {
      attempt,
      total_attempts: DOWNLOAD_ATTEMPTS,
      error: String(error),
      ...context,
      ...describeRunningUpdate(),
    });
    onSentryCapture?.(error, attempt, DOWNLOAD_ATTEMPTS, context);
  });

  const pretendDownload = useEffectEvent(async () => {
    const startedAt = Date.now();
    await timeout(estimatedDownloadMs);
    return { state: 'success' as const, downloadMs: Date.now() - startedAt, attempts: 1 };
  });

  const finish = useEffectEvent((outcome: Awaited<ReturnType<typeof downloadUpdate>>) => {
    if (outcome.state === 'success') {
      if (!isMocked) downloadMs.current = outcome.downloadMs;
      onAnalyticsEvent?.(CORE_OTA_EVENTS.otaDownloadSucceeded, {
        download_ms: outcome.downloadMs,
        attempts: outcome.attempts,
        ...(isMocked && { mocked: true }),
      });
    }
    setState(outcome.state);
    if (outcome.state === 'no-change') params.onAutoDismiss();
  });

  useEffect(() => reportOpening(), []);

  useEffect(() => {
    let isNewest = true;
    const download = isMocked
      ? pretendDownload()
      : downloadUpdate({
          isWanted: () => isNewest,
          onAttempt: (attempt) => setFlow((current) => ({ ...current, attempt })),
          onFailure: reportFailure,
        });
    void download.then((outcome) => isNewest && finish(outcome));
    return () => {
      isNewest = false;
    };
  }, [flow.cycleId, isMocked]);

  const handleTryAgain = () => {
    onAnalyticsEvent?.(CORE_OTA_EVENTS.pressOtaTryAgainButton);
    setFlow(({ cycleId }) => ({ state: 'downloading', attempt: 1, cycleId: cycleId + 1 }));
  };

  const handleRestart = async () => {
    onAnalyticsEvent?.(CORE_OTA_EVENTS.pressOtaRestartButton, {
      total_time_ms: Date.now() - mountedAt.current,
      download_ms: downloadMs.current,
      attempts: flow.attempt,
    });
    try {
      await (params.onRestart ?? reload)();
    } catch {
      setState('error');
    }
  };

  const reload = async () => {
    await params.onSentryFlush?.().catch(() => undefined);
    try {
      await updateService.reload();
    } catch (error) {
      onSentryCapture?.(error, 1, 1, { phase: 'reload' });
      throw error;
    }
  };

  return { ...flow, estimatedDownloadMs, handleRestart, handleTryAgain };
}

const describeRunningUpdate = () => ({
  current_update_id: updateService.updateId ?? 'embedded',
  runtime_version: updateService.runtimeVersion ?? 'unknown',
});
