import files from '@fastify/static';
import { join, resolve } from 'node:path';

import { CONTENT_FOLDER } from '../model/content-files.ts';
import type { App } from './app-type.ts';

const STATIC_FOLDER = join(import.meta.dirname, '../static');

/** Pictures, sounds and videos, with their types and byte ranges; and the exported app, if there is one. */
export async function serveFiles(app: App, exportedApp?: string) {
  const appFolder = exportedApp && resolve(exportedApp);
  await app.register(files, { root: CONTENT_FOLDER, prefix: '/media/', maxAge: '1m' });
  // The onboarding shows people and stories before it has asked the API, so it takes their files from the static host.
  const stories = [join(CONTENT_FOLDER, 'stories'), join(STATIC_FOLDER, 'stories')];
  await app.register(files, { root: stories, prefix: '/static/stories/', maxAge: '1m', decorateReply: false });
  await app.register(files, { root: STATIC_FOLDER, prefix: '/static/', maxAge: '1m', decorateReply: false });
  for (const page of ['terms-of-service', 'privacy-policy'])
    app.get(`/${page}`, (_request, reply) => reply.sendFile(`${page}.html`, STATIC_FOLDER));
  if (appFolder) await app.register(files, { root: appFolder, decorateReply: false });

  app.setNotFoundHandler((request, reply) => {
    const isPage = request.method === 'GET' && request.headers.accept?.includes('text/html');
    // Every page of the app has an address of its own, and one file opens them all.
    if (appFolder && isPage) return reply.sendFile('index.html', appFolder);
    return reply.code(404).send({ error: 'There is nothing here.' });
  });
}
