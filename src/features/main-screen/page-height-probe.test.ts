import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';

import { keepPageHeight } from './page-height-probe';

test.each([
  [undefined, 780.336, 780.34],
  [800, 803, 803],
  [800, 805, 805],
  [800, 805.01, 800],
  [800, 460, 800],
  [800, 800, 800],
])('stored %s, measured %s: %s is kept', (stored, measured, kept) => {
  const change = jest.spyOn(SCREEN_DIMENSIONS_CONTROLLER, 'change').mockReset();
  setStorageValue('android_screen_height', stored);
  keepPageHeight(measured);
  expect(getStorageValue('android_screen_height')).toBe(kept);
  expect(change.mock.calls).toEqual(kept === stored ? [] : [[{ height: kept }]]);
});
