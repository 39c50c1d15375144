import { Character } from './character.ts';
import { Meta } from './paging.ts';
import { type Static, Type } from './schema.ts';

export const ShortUser = Type.Object({
  id: Type.Integer(),
  username: Type.Optional(Type.String()),
  first_name: Type.Optional(Type.String()),
  last_name: Type.Optional(Type.String()),
  photo: Type.Optional(Type.String()),
  photo_blurhash: Type.Optional(Type.String()),
  url: Type.Optional(Type.String()),
});
export type ShortUser = Static<typeof ShortUser>;

export const UserReply = Type.Object({
  ...ShortUser.properties,
  location: Type.Optional(Type.String()),
  date_joined: Type.Optional(Type.String()),
  image_preview: Type.Optional(Type.String()),
  has_blocked_you: Type.Optional(Type.Boolean()),
  blocked: Type.Optional(Type.Boolean()),
  num_stories_completed: Type.Optional(Type.Integer()),
  num_chapters_completed: Type.Optional(Type.Integer()),
  num_earned_characters: Type.Optional(Type.Integer()),
  chosen_character: Type.Optional(Type.Nullable(Character)),
});
export type UserReply = Static<typeof UserReply>;

/** Followers, followings and friends. */
export const UsersReply = Type.Object({ objects: Type.Array(ShortUser), meta: Type.Optional(Meta) });
export type UsersReply = Static<typeof UsersReply>;

export const ReportBody = Type.Object({ reason: Type.String({ pattern: '\\S', description: 'not blank' }) });
export type ReportBody = Static<typeof ReportBody>;

export const LeaderboardReply = Type.Object({
  leaderboard: Type.Array(Type.Object({ position: Type.Integer(), streak: Type.Integer(), user: ShortUser })),
});
export type LeaderboardReply = Static<typeof LeaderboardReply>;
