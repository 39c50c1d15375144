/*
 * Holds developer actions that touch the whole app: a pretended over-the-air update, wiping the
 * storage, a crash and a test report. The ones that destroy something go through a shared question
 * with a cancel button, and their work sits in the callback of the confirming button. Results are
 * shown as toasts or system alerts.
 */
import { isMockOtaPending, setMockOtaPending } from '@corvane/core-components/ota-updates/mock-ota';
import { showSystemAlert } from '@corvane/platform/system-alert';

import { clearTokenStorage } from '@/api/token-storage';
import { overlayController } from '@/foundation/controller-slots';
import { sentryCaptureTestException, sentrySimulateCrash } from '@/foundation/reports/crash-reporting';
import { storage } from '@/foundation/storage/storage';

const showSuccess = (successText: string) => overlayController?.showToast({ type: 'success-toast', successText });

export function mockOtaUpdate() {
  // The pending flag decides what a tap does. The first tap sets it and explains the next step; a
  // further tap, while it is still set, offers to clear it.
  if (!isMockOtaPending()) {
    setMockOtaPending(true);
    showSystemAlert({
      title: 'Mock OTA armed',
      message:
        'Kill the app (swipe away) and reopen it. The OTA Update Page will appear with a simulated download timed off your current network speed. Tapping Restart will reload the app.',
    });
    return;
  }
  ask({
    title: 'Mock OTA already armed',
    message: 'Kill the app and reopen it to trigger the OTA Update Page. Tap Clear to cancel.',
    action: 'Clear',
    onConfirm() {
      setMockOtaPending(false);
      showSuccess('Mock OTA cleared');
    },
  });
}

export function askToClearStorage() {
  ask({
    title: 'Clear MMKV?',
    message:
      'Deletes every key of the key-value store: auth tokens, experiment mocks, link-service and over-the-air flags. What the app has loaded stays, so it is only half signed in until you kill and restart it.',
    action: 'Clear',
    onConfirm() {
      storage.clearAll();
      // The tokens are cleared by a call of their own besides the general wipe. The toast comes
      // last, so it doesn't appear if either call throws.
      clearTokenStorage();
      showSuccess('MMKV cleared — kill & restart the app');
    },
  });
}

export const askToCrash = () =>
  ask({
    title: 'Simulate Crash',
    message: 'This will crash the app. Continue?',
    action: 'Crash',
    onConfirm: sentrySimulateCrash,
  });

/**
 * The exception is sent while the text is being built; an empty event id is shown as "pending".
 */
export const sendTestException = () =>
  showSuccess(`Test exception sent to Sentry (event: ${sentryCaptureTestException() || 'pending'})`);

type Question = { title: string; message: string; action: string; onConfirm: () => void };

/**
 * Cancel has no handler, so choosing it leaves everything as it was. `onConfirm` runs only from
 * the second button.
 */
const ask = ({ title, message, action, onConfirm }: Question) =>
  showSystemAlert({
    title,
    message,
    buttons: [
      { text: 'Cancel', style: 'cancel' },
      { text: action, style: 'destructive', onPress: onConfirm },
    ],
  });
