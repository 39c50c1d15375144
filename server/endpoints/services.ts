import {
  AppConfigReply,
  LinkReply,
  RemoteConfigReply,
  ShortLinkReply,
  UpdateReply,
} from '@corvane/contract/app-config';
import { Type } from '@corvane/contract/schema';

import { Refusal } from '../model/refusal.ts';
import { readService } from '../model/services.ts';
import type { Endpoints } from './app-type.ts';

export const appConfigEndpoints: Endpoints = (app, world) => {
  app.get('/api/config', { schema: { response: { 200: AppConfigReply } } }, () => readService(world, 'app-config'));
};

/** Stand-ins for outside services. They have nothing to say until a journey tells them. */
export const outsideServices: Endpoints = (app, world) => {
  app.get('/services/remote-config', { schema: { response: { 200: RemoteConfigReply } } }, () =>
    readService(world, 'remote-config'),
  );
  app.get('/services/.well-known/dla', { schema: { response: { 200: LinkReply } } }, () => readService(world, 'link'));
  const shortLink = { body: Type.Object({ url: Type.String() }), response: { 200: ShortLinkReply } };
  app.post('/services/api/v1/short_links/resolve', { schema: shortLink }, () => {
    const { url, status } = readService(world, 'short-link');
    if (status !== undefined) throw new Refusal(status, 'The link could not be resolved.');
    return { url };
  });
  app.get('/services/update', { schema: { response: { 200: UpdateReply } } }, () => readService(world, 'update'));
};
