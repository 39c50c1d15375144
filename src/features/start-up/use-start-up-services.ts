import { useCoreAppUpdates } from '@corvane/core-components/ota-updates';
import { useNavigationContainerRef } from 'expo-router';
import { useEffect } from 'react';

import { initAmplitude } from '@/foundation/reports/analytics';
import { crashReports, routingInstrumentation, sentryCaptureOtaFailure } from '@/foundation/reports/crash-reporting';
import { APP_ENV } from '@/foundation/build/environment';
import { useSystemColorScheme } from '@/foundation/storage/use-system-color-scheme';
import { pendingRootProps } from '@/navigation/pending-root-props';
import { ROOT_CONTROLLER } from '@/navigation/root-controller';

/** Runs what lives as long as the app. */
export function useStartUpServices() {
  const navigation = useNavigationContainerRef();

  useSystemColorScheme();

  useEffect(() => routingInstrumentation.registerNavigationContainer(navigation), [navigation]);

  useEffect(() => void initAmplitude(), []);

  useCoreAppUpdates(UPDATE_CHECKS);
}

/** One stable record: the checks start anew with every new callback. */
const UPDATE_CHECKS = {
  expectedChannel: APP_ENV === 'main' ? 'production' : 'preview',
  navigateToOtaPage({ trigger, checkLatencyMs }: { trigger: 'foreground'; checkLatencyMs: number }) {
    pendingRootProps.setOtaUpdate({ trigger, checkLatencyMs });
    ROOT_CONTROLLER.setRoot({ type: 'ota-update' }).catch(() => {});
  },
  isOnOtaUpdatePage: () => ROOT_CONTROLLER.currentRootType === 'ota-update',
  onSentryCapture: sentryCaptureOtaFailure,
  onChannelMismatch: (expected: string, actual: string) =>
    crashReports.captureMessage(`OTA channel mismatch: expected=${expected}, actual=${actual}`, 'warning'),
};
