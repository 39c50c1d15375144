import { getQuillottaAppConfig, QUILLOTTA_APP_CONFIG } from './quillotta-apps';

const files = jest.requireActual<typeof import('node:fs')>('node:fs');

test('the sample content of every app has an id of its own, and a cover on the static host', () => {
  const items = Object.values(QUILLOTTA_APP_CONFIG).flatMap(({ contentItems }) => contentItems);
  expect(new Set(items.map(({ id }) => id)).size).toBe(25);
  const missing = items.filter(({ imageUrl }) => {
    const path = new URL(imageUrl).pathname.replace('/static/', '');
    return !files.existsSync(`server/${path.startsWith('stories/') ? 'content' : 'static'}/${path}`);
  });
  expect(missing).toEqual([]);
  expect(items.filter(({ imageBlurhash }) => imageBlurhash.length !== 28)).toEqual([]);
  expect([getQuillottaAppConfig('corvane')?.name, getQuillottaAppConfig('CORVANE')]).toEqual(['Corvane', undefined]);
});
