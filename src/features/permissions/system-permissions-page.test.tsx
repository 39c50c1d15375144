import { screen } from '@testing-library/react';

import { isOverAndroid13 } from '@/foundation/device/device';
import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import { navigateToGoBack, navigateToSystemPermissionsPage } from '@/navigation/navigation';
import { updateNotificationsConfigAction } from '@/store/profile/profile-actions';
import { store } from '@/store/store';
import { getPlainPages, go, openHome, wait } from '@/testing/open-pages';
import { WithStore } from '@/testing/with-store';
import { CorvaneText } from '@/ui/corvane-text';

import { SystemPermissionsPage } from './system-permissions-page';

jest.mock('@/foundation/device/device', () => ({
  ...jest.requireActual<object>('@/foundation/device/device'),
  isOverAndroid13: jest.fn(),
}));

const DecisionPage = () => (
  <WithStore>
    <SystemPermissionsPage type="notifications" />
  </WithStore>
);
const Explainer = () => <CorvaneText>Why</CorvaneText>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  { isNewAndroid: true, notificationsOn: false, totalSessions: 0, opens: true },
  { isNewAndroid: true, notificationsOn: false, totalSessions: 30, opens: true },
  { isNewAndroid: true, notificationsOn: false, totalSessions: 14, opens: false },
  { isNewAndroid: true, notificationsOn: true, totalSessions: 15, opens: false },
  { isNewAndroid: false, notificationsOn: false, totalSessions: 15, opens: false },
])('the explainer opens only when it is due: %j', async ({ isNewAndroid, notificationsOn, totalSessions, opens }) => {
  jest.mocked(isOverAndroid13).mockReturnValue(isNewAndroid);
  store.dispatch(updateNotificationsConfigAction({ notificationsConfig: { notificationsOn } }));
  VIEW_OBJECT_CONTROLLER.changeObject((view) => ({ ...view, totalSessions }));
  await openHome({ 'bv.SystemPermissionsPage': DecisionPage, 'bv.AllowNotificationsPage': Explainer });
  await go(() => navigateToSystemPermissionsPage());
  await wait(2000);
  expect(screen.queryAllByText('Why')).toHaveLength(opens ? 1 : 0);
  if (opens) await go(navigateToGoBack);
  await wait(2000);
  expect(screen.queryByText('Why')).toBeNull();
  expect(getPlainPages()).toEqual(['Home']);
});
