import { getQuillottaAppConfig, QUILLOTTA_APP_CONFIG } from './quillotta-apps';

const files = jest.requireActual<typeof import('node:fs')>('node:fs');

test('the static hosts have all films and covers of the apps, and each piece has an id of its own', () => {
  const addresses = JSON.stringify(QUILLOTTA_APP_CONFIG).match(/http[^"]+/g) ?? [];
  const missing = addresses.filter((address) => {
    const path = address.replace(/^.*\/static\//, '');
    return !files.existsSync(`server/${path.startsWith('stories/') ? 'content' : 'static'}/${path}`);
  });
  expect([addresses.length, missing]).toEqual([35, []]);

  const items = Object.values(QUILLOTTA_APP_CONFIG).flatMap(({ contentItems }) => contentItems);
  expect(new Set(items.map(({ id }) => id)).size).toBe(25);
  expect(items.filter(({ imageBlurhash }) => imageBlurhash.length !== 28)).toEqual([]);
  expect([getQuillottaAppConfig('corvane')?.name, getQuillottaAppConfig('CORVANE')]).toEqual(['Corvane', undefined]);
});
