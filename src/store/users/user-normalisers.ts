import type { CurrentUserReply } from '@corvane/contract/account';
import type { Meta } from '@corvane/contract/paging';
import type { LeaderboardReply, ShortUser, UserReply } from '@corvane/contract/social';
import type { Character } from '@corvane/contract/story';

import { markStart, measureMark, PERFORMANCE_MEASUREMENT_STRINGS } from '@/foundation/reports/performance-marks';
import { atUsername } from '@/foundation/utilities';

import type { RequestStatus } from '../request-status';

/** What the app knows of a user, of whom it may have seen no more than the outcome of a request. */
export type User = {
  id: number;
  username: string;
  firstName: string;
  lastName: string;
  photo: string;
  photoBlurhash?: string;
  url?: string;
  location?: string;
  dateJoined?: string;
  imagePreview?: string;
  hasBlockedYou?: boolean;
  /** By the signed-in user. */
  blocked?: boolean;
  storiesCompleted: number;
  chaptersCompleted: number;
  earnedCharacters: number;
  chosenCharacter?: Character | null;
  startAppVersion?: number;
  requestStatus?: RequestStatus;
};

/** Drops what would turn round or break up the sentence that a stranger's name stands in. */
const readName = (name: string | null | undefined) =>
  (name ?? '').replace(/[\t\n\v\f\r\u0085\u2028\u2029]+/g, ' ').replace(/[\p{Cc}\u202A-\u202E\u2066-\u2069]/gu, '');

export function normalizeUser(reply: UserReply): User {
  markStart(PERFORMANCE_MEASUREMENT_STRINGS.NORMALIZE_USER_START_MARK);
  const user = {
    id: reply.id,
    username: readName(reply.username),
    firstName: readName(reply.first_name),
    lastName: readName(reply.last_name),
    photo: reply.photo || '',
    photoBlurhash: reply.photo_blurhash || undefined,
    url: reply.url || undefined,
    location: reply.location || undefined,
    dateJoined: reply.date_joined,
    imagePreview: reply.image_preview,
    hasBlockedYou: reply.has_blocked_you,
    blocked: reply.blocked,
    storiesCompleted: reply.num_stories_completed ?? 0,
    chaptersCompleted: reply.num_chapters_completed ?? 0,
    earnedCharacters: reply.num_earned_characters ?? 0,
    chosenCharacter: reply.chosen_character,
  };
  measureMark({
    startMark: PERFORMANCE_MEASUREMENT_STRINGS.NORMALIZE_USER_START_MARK,
    measurementName: PERFORMANCE_MEASUREMENT_STRINGS.NORMALIZE_USER_MEASUREMENT,
  });
  return user;
}

/** The signed-in user's own public record. */
export const extractCurrentUser = (reply: CurrentUserReply): User => ({
  id: reply.id,
  username: reply.username || '',
  firstName: reply.first_name || '',
  lastName: reply.last_name || '',
  photo: reply.photo || '',
  photoBlurhash: reply.photo_blurhash || undefined,
  dateJoined: reply.date_joined,
  startAppVersion: reply.start_app_version,
  storiesCompleted: reply.num_stories_completed ?? 0,
  chaptersCompleted: reply.num_chapters_completed ?? 0,
  earnedCharacters: reply.num_earned_characters ?? 0,
  requestStatus: undefined,
  hasBlockedYou: false,
  blocked: false,
});

/** The short user of lists. */
export const normalizeUserData = (reply: ShortUser) => ({
  id: reply.id,
  username: readName(reply.username),
  firstName: readName(reply.first_name),
  lastName: readName(reply.last_name),
  photo: reply.photo,
  photoBlurhash: reply.photo_blurhash,
  url: reply.url,
});
export type UserSummary = ReturnType<typeof normalizeUserData>;

export const normalizeUsersDataList = (replies: ShortUser[]) => replies.map(normalizeUserData);

export const normalizeLeaderboardUsers = ({
  leaderboardUsers,
}: {
  leaderboardUsers: LeaderboardReply['leaderboard'];
}) => leaderboardUsers.map(({ position, streak, user }) => ({ position, streak, user: normalizeUserData(user) }));
export type LeaderboardEntry = ReturnType<typeof normalizeLeaderboardUsers>[number];

export const normalizeMetaRequest = (meta: Meta) => ({
  next: meta.next ?? undefined,
  offset: meta.offset,
  limit: meta.limit,
  totalCount: meta.total_count,
  previous: meta.previous ?? undefined,
});
export type PageMeta = ReturnType<typeof normalizeMetaRequest>;

type Named = Pick<UserSummary, 'username'> & Partial<Pick<UserSummary, 'firstName' | 'lastName'>>;

/** Full name and handle. */
export const getUserBrenvikerName = (user: Named | undefined): [fullName: string, handle: string] =>
  user
    ? [`${user.firstName ?? ''} ${user.lastName ?? ''}`, atUsername(user.username)]
    : ['Brenviker 675737', '@brenviker675737'];
