import { act, renderHook } from '@testing-library/react';

import { CoreContext } from '../provider/core-context';
import { buildCrossAppUrl } from './install-link';
import { extractT, parseCrossAppParams } from './read-link';
import { useGetAppPress } from './use-get-app-press';
import { useOpenCrossAppLink } from './use-open-cross-app-link';

test('an app reads what another one has written into an install link', () => {
  const source = { sourceApp: 'corvane', location: 'Übung & mehr = 100 %', customAdId: 'a+b c' };
  expect(parseCrossAppParams(buildCrossAppUrl({ targetApp: 'brenvik', ...source }))).toEqual(source);

  const extraParams = { t: 'x#y', location: 'apps-tab' };
  const link = buildCrossAppUrl({ targetApp: 'sarnoth', ...source, customAdId: '', extraParams });
  expect(link).toBe('https://links.sarnoth.example/install?source-app=corvane&location=apps-tab&t=x%23y');
  expect(extractT(link)).toBe('x#y');
});

const open = jest.spyOn(window, 'open').mockReturnValue(null);

test.each([
  ['nothing', undefined, 0],
  ['a promise that fails', Promise.reject(new Error('offline')), 0],
  ['a promise that never ends', new Promise(() => {}), 1000],
])('a page that answers the press with %s holds the link up for a second at most', async (_name, handled, wait) => {
  jest.useFakeTimers();
  open.mockClear();
  const { result } = renderHook(() => useGetAppPress('apps-tab'), {
    wrapper: (props) => <CoreContext value={{ config: { appCode: 'corvane' } }} {...props} />,
  });
  void result.current('orvellin', handled);
  await act(() => jest.advanceTimersByTimeAsync(Math.max(wait - 1, 0)));
  expect(open).toHaveBeenCalledTimes(wait === 0 ? 1 : 0);
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(open.mock.calls.map(([address]) => address)).toEqual([
    'https://links.orvellin.example/install?source-app=corvane&location=apps-tab',
  ]);
});

test('an app that has no code opens nothing', async () => {
  open.mockClear();
  const { result } = renderHook(() => useOpenCrossAppLink());
  await expect(result.current({ targetApp: 'brenvik', location: 'apps-tab' })).rejects.toThrow('CoreConfig.appCode');
  expect(open).not.toHaveBeenCalled();
});
