import { type Static, Type } from './schema.ts';

const version = Type.Union(Type.String(), Type.Number());

export const AppConfigReply = Type.Object({
  minimum_app_version: version,
  minimum_sarnoth_version: Type.Optional(version),
});
export type AppConfigReply = Static<typeof AppConfigReply>;

/** What an install link remembers. `tl` is a whole address; `created` is in seconds since 1970. */
export const LinkReply = Type.Object({ tl: Type.Optional(Type.String()), created: Type.Optional(Type.Integer()) });
export type LinkReply = Static<typeof LinkReply>;

/** Where a short link leads. Absent when the service doesn't know it. */
export const ShortLinkReply = Type.Object({ url: Type.Optional(Type.String()) });
export type ShortLinkReply = Static<typeof ShortLinkReply>;

/** Keys that the service doesn't set are absent. JSON values come as text. */
export const RemoteConfigReply = Type.Record(Type.Union(Type.String(), Type.Number(), Type.Boolean()));
export type RemoteConfigReply = Static<typeof RemoteConfigReply>;

/** Stands in for the service of over-the-air updates where the real one can't run, as in the browser. */
export const UpdateReply = Type.Object({ is_available: Type.Boolean() });
export type UpdateReply = Static<typeof UpdateReply>;

/** The campaign's banner on the home feed, a JSON value of the remote configuration. */
export const KivoBanner = Type.Object({
  title: Type.String({ minLength: 1, description: 'what stands between asterisks is drawn in the accent colour' }),
  subtitle: Type.Optional(Type.String()),
  imageUrl: Type.Optional(Type.String()),
  label: Type.Optional(Type.String()),
  showFlame: Type.Optional(Type.Boolean()),
  ctaLabel: Type.Optional(Type.String()),
});
export type KivoBanner = Static<typeof KivoBanner>;
