import type {
  AppConfigReply,
  LinkReply,
  RemoteConfigReply,
  ShortLinkReply,
  UpdateReply,
} from '@corvane/contract/app-config';

import type { World } from './world.ts';

export type ServiceReplies = {
  'app-config': AppConfigReply;
  'remote-config': RemoteConfigReply;
  link: LinkReply;
  /** With a status, the service refuses. */
  'short-link': ShortLinkReply & { status?: number };
  update: UpdateReply;
};

const SILENT: ServiceReplies = {
  'app-config': { minimum_app_version: '0.0.0' },
  'remote-config': {},
  link: {},
  'short-link': {},
  update: { is_available: false },
};

export function readService<Name extends keyof ServiceReplies>({ sql }: World, name: Name): ServiceReplies[Name] {
  const row = sql.get<{ reply: string }>`select reply from services where name = ${name}`;
  return row ? JSON.parse(row.reply) : SILENT[name];
}

export function setService<Name extends keyof ServiceReplies>({ sql }: World, name: Name, reply: ServiceReplies[Name]) {
  sql.run`insert or replace into services values (${name}, ${JSON.stringify(reply)})`;
}
