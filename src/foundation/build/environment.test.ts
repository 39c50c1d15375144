import { storage } from '../storage/storage';

const loadEnvironment = () => {
  jest.resetModules();
  return jest.requireActual<typeof import('./environment')>('./environment');
};

const setBuild = (name: string | undefined) => {
  if (name === undefined) delete process.env.EXPO_PUBLIC_ENVIRONMENT_TYPE;
  else process.env.EXPO_PUBLIC_ENVIRONMENT_TYPE = name;
};

beforeEach(() => localStorage.clear());
afterEach(() => setBuild(undefined));

test.each([
  { build: undefined, override: undefined, inForce: 'production' },
  { build: '', override: undefined, inForce: 'production' },
  { build: 'staging1', override: undefined, inForce: 'staging1' },
  { build: 'staging1', override: 'staging2', inForce: 'staging2' },
  { build: 'staging1', override: 'no such place', inForce: 'staging1' },
  { build: 'toString', override: 'toString', inForce: 'production' },
])('build $build with override $override talks to $inForce', ({ build, override, inForce }) => {
  setBuild(build);
  if (override) storage.set('env_type', override);
  const { API_ENDPOINT, ENVIRONMENT_CONTROLLER } = loadEnvironment();
  expect(ENVIRONMENT_CONTROLLER.getEnvironment()).toBe(inForce);
  expect(API_ENDPOINT().endsWith(inForce === 'staging2' ? '/api/v2/' : '/v1/')).toBe(true);
});

test('an override written during the run holds at once, and until the next start when it is removed', () => {
  const { API_ENDPOINT_TOKEN, ENVIRONMENT_CONTROLLER } = loadEnvironment();
  const { storage: runningStorage } = jest.requireActual<typeof import('../storage/storage')>('../storage/storage');
  const productionToken = API_ENDPOINT_TOKEN();
  const listener = jest.fn();
  ENVIRONMENT_CONTROLLER.addListener(listener);

  runningStorage.set('env_type', 'staging2');
  runningStorage.set('env_type', 'staging2');
  expect(listener.mock.calls).toEqual([['staging2']]);
  expect(API_ENDPOINT_TOKEN()).not.toBe(productionToken);

  runningStorage.remove('env_type');
  expect(ENVIRONMENT_CONTROLLER.getEnvironment()).toBe('staging2');
  const restarted = loadEnvironment();
  expect(restarted.API_ENDPOINT_TOKEN()).toBe(productionToken);
});
