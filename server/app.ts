import cors from '@fastify/cors';
import formBody from '@fastify/formbody';
import multipart from '@fastify/multipart';
import type { TypeBoxTypeProvider } from '@fastify/type-provider-typebox';
import { fastify } from 'fastify';

import { accountEndpoints } from './endpoints/account.ts';
import type { Endpoints } from './endpoints/app-type.ts';
import { battleEndpoints } from './endpoints/battles.ts';
import { checkWithContract } from './endpoints/contract-checks.ts';
import { deviceEndpoints } from './endpoints/device.ts';
import { serveFiles } from './endpoints/files.ts';
import { homeEndpoints } from './endpoints/home.ts';
import { notificationEndpoints } from './endpoints/notifications.ts';
import { demoNarrations, onboardingEndpoints } from './endpoints/onboarding.ts';
import { passwordResetEndpoints } from './endpoints/password-reset.ts';
import { pathEndpoints } from './endpoints/paths.ts';
import { peopleEndpoints } from './endpoints/people.ts';
import { phoneEndpoints } from './endpoints/phone.ts';
import { progressEndpoints } from './endpoints/progress.ts';
import { checkToken } from './endpoints/reader.ts';
import { appConfigEndpoints, outsideServices } from './endpoints/services.ts';
import { oauthEndpoints, signInEndpoints } from './endpoints/sign-in.ts';
import { storyEndpoints } from './endpoints/stories.ts';
import { importContent } from './model/catalogue.ts';
import { openDatabase } from './model/database.ts';
import { addSampleReaders } from './model/sample-readers.ts';
import { setService } from './model/services.ts';
import type { World } from './model/world.ts';
import { addTestControls, createClock } from './testing/controls.ts';

/** Asked without a token, or with any. */
const OPEN: Endpoints[] = [signInEndpoints, passwordResetEndpoints, appConfigEndpoints];

/** Asked with the token of a reader, or of the app itself. A new group of endpoints goes here. */
const SIGNED: Endpoints[] = [
  accountEndpoints,
  phoneEndpoints,
  progressEndpoints,
  deviceEndpoints,
  peopleEndpoints,
  homeEndpoints,
  storyEndpoints,
  battleEndpoints,
  pathEndpoints,
  notificationEndpoints,
  onboardingEndpoints,
];

/** Room for a photo, which a change of the profile sends back as text. */
const BODY_LIMIT = 20_000_000;

export type AppOptions = {
  /** Where the data is kept; in memory without it. */
  file?: string;
  /** Start from the sample data. */
  fresh?: boolean;
  /** Folder of the exported app, served beside the API. */
  exportedApp?: string;
  /** Adds the test controls. Never where people use the server. */
  testing?: boolean;
  tell?: (line: string) => void;
};

export async function createApp({ file, fresh, exportedApp, testing = false, tell = console.log }: AppOptions = {}) {
  const clock = createClock();
  const world: World = { sql: openDatabase(file, fresh), now: clock.now, tell };
  importContent(world.sql, tell);
  if (!world.sql.get`select 1 from users`) await addSampleReaders(world);
  // People see the programme that the sister apps share. A test switches it on where it wants it.
  if (!testing) setService(world, 'remote-config', { operation_kivo_enabled: true });

  const app = fastify({
    forceCloseConnections: true,
    bodyLimit: BODY_LIMIT,
    routerOptions: { ignoreTrailingSlash: true },
  }).withTypeProvider<TypeBoxTypeProvider>();
  app.addHook('onClose', async () => world.sql.close());
  checkWithContract(app);
  await app.register(cors, {
    methods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
    allowedHeaders: ['Authorization', 'Content-Type', 'Range'],
    exposedHeaders: ['Content-Length', 'Content-Range', 'Accept-Ranges'],
    maxAge: 600,
  });
  await app.register(formBody);
  await app.register(multipart, { limits: { fileSize: BODY_LIMIT } });
  if (testing) addTestControls(app, world, clock);

  oauthEndpoints(app, world);
  outsideServices(app, world);
  demoNarrations(app, world);
  for (const prefix of ['/v1', '/api/v2']) {
    await app.register(async (open) => OPEN.forEach((add) => add(open, world)), { prefix });
    await app.register(
      async (signed) => {
        signed.addHook('onRequest', async (request) => checkToken(world, request));
        SIGNED.forEach((add) => add(signed, world));
      },
      { prefix },
    );
  }
  await serveFiles(app, exportedApp);
  return app;
}
