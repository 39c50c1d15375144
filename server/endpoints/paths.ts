import { PathReply } from '@corvane/contract/path';
import { Type } from '@corvane/contract/schema';

import { markPath, readPath } from '../model/paths.ts';
import type { Endpoints } from './app-type.ts';
import { readerOf } from './reader.ts';

const Id = Type.Object({ id: Type.Integer() });

export const pathEndpoints: Endpoints = (app, world) => {
  app.get('/path/:id', { schema: { params: Id, response: { 200: PathReply } } }, (request) =>
    readPath(world, request.params.id, readerOf(world, request).id),
  );

  app.post('/path/:id/start', { schema: { params: Id } }, (request) => {
    markPath(world, readerOf(world, request).id, request.params.id, 'started');
    return {};
  });

  app.post('/path/:id/end', { schema: { params: Id } }, (request) => {
    markPath(world, readerOf(world, request).id, request.params.id, 'completed');
    return {};
  });
};
