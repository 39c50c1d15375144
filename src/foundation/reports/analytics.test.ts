import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';

import { Analytics } from './analytics';
import { setOverlayController } from '../controller-slots';
import { sentryCaptureOtaFailure } from './crash-reporting';
import { DEVELOPER_MENU_MOCKS } from '../developer-menu-mocks';
import { Events } from './events';
import type { OverlayController } from '../overlay-requests';
import { setStorageValue } from '../storage/storage';
import { TOASTS_CONTROLLER } from '../toasts-controller';

beforeEach(clearServiceCalls);

test('an event goes to each service under its own name, and the callbacks run once for each', async () => {
  setStorageValue('source_app_install', 'brenvik');
  const onSuccess = jest.fn();
  const properties = { source_app: 'unknown', method: 'email' };
  Analytics.logEvent(Events.configuration.loginAction, properties, ['amplitude', 'firebase'], onSuccess);
  await Promise.resolve();

  const sent = { source_app: 'brenvik', method: 'email' };
  expect(getServiceCalls('product-analytics')[0].values).toEqual(['Login Action', sent]);
  expect(getServiceCalls('second-analytics')[0].values).toEqual(['login_action', sent]);
  expect(onSuccess).toHaveBeenCalledTimes(2);
});

test('toasts wait for nobody: before the overlays are there, they are dropped', () => {
  const showToast = jest.fn();
  DEVELOPER_MENU_MOCKS.enableAnalyticsAlerts = true;
  Analytics.logEvent('Search', { query: 'rome' }, ['amplitude']);
  TOASTS_CONTROLLER.showToast({ type: 'error-toast' });

  setOverlayController({ showToast } as Partial<OverlayController> as OverlayController);
  Analytics.logEvent('Search', { query: 'rome' }, ['amplitude']);
  expect(showToast.mock.calls).toEqual([
    [
      {
        type: 'success-toast',
        duration: 3000,
        successText: 'Search \nProps: {"query":"rome"} \nPlatforms={amplitude}',
      },
    ],
  ]);
});

test('a failed update step is reported once, after its last attempt, and without the secrets of its addresses', () => {
  const error = 'no reply from https://api.corvane.example/tztoken/push-secret/?refresh_token=secret';
  sentryCaptureOtaFailure(error, 1, 2, { url: 'https://api.corvane.example/otp/?token=secret#secret' });
  expect(getServiceCalls('crash-reports').map(({ operation }) => operation)).toEqual(['addBreadcrumb']);
  expect(JSON.stringify(getServiceCalls())).not.toContain('secret');

  sentryCaptureOtaFailure('timeout', 2, 2, { phase: 'reload' });
  expect(getServiceCalls('crash-reports').at(-1)).toMatchObject({
    operation: 'report',
    values: [{ level: 'error', message: 'Error: timeout', contexts: { ota: { attempts: 2, phase: 'reload' } } }],
  });
});
