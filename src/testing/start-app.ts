import type { TextFiles } from '@corvane/platform/text-files-types';

import type { UpwardCalls } from '@/foundation/upward-calls';

/** What a restart finds again, beside local storage. */
export const files = new Map<string, string>();

/** A run that is over saves nothing more: on a busy machine it would write into the next one's files. */
let endLastRun = () => {};

/** A run of the app without its screens: fresh modules, over what earlier runs have stored. */
export async function startApp(upwardCalls: Partial<UpwardCalls> = {}) {
  endLastRun();
  let isOver = false;
  endLastRun = () => void (isOver = true);
  jest.resetModules();
  jest.doMock('@corvane/platform/file-storage', () => {
    const disk: TextFiles = jest.requireActual('@corvane/platform/file-storage').createMemoryFiles(files);
    const write: TextFiles['write'] = async (changes) => (isOver ? undefined : disk.write(changes));
    return { openTextFiles: () => ({ ...disk, write }) };
  });
  const { store, persistor } = jest.requireActual<typeof import('@/store/store')>('@/store/store');
  const { connectSession } = jest.requireActual<typeof import('@/store/session/connect-session')>(
    '@/store/session/connect-session',
  );
  const { fillUpwardCalls } =
    jest.requireActual<typeof import('@/foundation/upward-calls')>('@/foundation/upward-calls');
  const setRoot = jest.fn(async () => false);
  connectSession();
  fillUpwardCalls({ setRoot, ...upwardCalls });
  await until(() => persistor.getState().bootstrapped);
  return {
    store,
    setRoot,
    session: jest.requireActual<typeof import('@/store/session/session-thunks')>('@/store/session/session-thunks'),
    client: jest.requireActual<typeof import('@/api/api-client')>('@/api/api-client'),
    tokens: jest.requireActual<typeof import('@/api/api-controller')>('@/api/api-controller').API_CONTROLLER,
    profile: () => store.getState().profile,
    save: () => persistor.flush(),
    stopSaving: () => persistor.pause(),
  };
}

export async function until(isDone: () => boolean) {
  for (let turn = 0; turn < 200 && !isDone(); turn++) await new Promise((resolve) => setTimeout(resolve, 5));
  expect(isDone()).toBe(true);
}
