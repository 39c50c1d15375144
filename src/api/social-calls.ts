import { type ReportBody, UserReply, UsersReply } from '@corvane/contract/social';

import { getNextFollowersRequestUrl, withQuery } from './addresses';
import { deleteRequest, getRequest, patchRequest, postRequest } from './api-client';
import { readReply } from './read-reply';

export const getUser = (userId: number) => readReply(UserReply, getRequest(`/user/profile/${userId}/`));

export const getUserByUsername = (username: string) =>
  readReply(UserReply, getRequest(`/user/profile/username/${encodeURIComponent(username)}/`));

export const getFollowers = (userId: number, nextUrl?: string) =>
  getUsers(nextUrl ? getNextFollowersRequestUrl(nextUrl) : `/user/${userId}/followers/`);

/** A next-page address carries its order already. */
export const getFollowing = (userId: number, nextUrl?: string, order?: string) =>
  getUsers(nextUrl ? getNextFollowersRequestUrl(nextUrl) : withQuery(`/user/${userId}/following/`, { order }));

const getUsers = (path: string) => readReply(UsersReply, getRequest(path));

export const follow = (userId: number) => postRequest(`/user/follow/${userId}/`);
export const unfollow = (userId: number) => deleteRequest(`/user/follow/${userId}/`);
export const followUsers = (usersIds: number[]) => postRequest('/user/add_followings/', { users: usersIds });

export const blockUser = (userId: number) => postRequest(`/user/block/${userId}/`);
export const unblockUser = (userId: number) => deleteRequest(`/user/block/${userId}/`);

export function reportUser(userId: number, reason: string) {
  const body: ReportBody = { reason };
  return postRequest(`/user/report/${userId}/`, body);
}

/** Those whose username begins with the text. */
export const searchUsers = (text: string) => getUsers(withQuery('/user/search/', { q: text }));

export const deleteUser = (userId: number, reason: string) => deleteRequest(`/user/${userId}/`, { data: { reason } });

export const changeUserPassword = ({ userId, newPassword }: { userId: number; newPassword: string }) =>
  postRequest(`/user/${userId}/change_password/`, { password: newPassword });

type UserLocale = { userId: number; languageTag: string; countryCode: string };

export const updateUserLocalize = ({ userId, languageTag, countryCode }: UserLocale) =>
  patchRequest(`/user/${userId}/`, { language: languageTag, country_code: countryCode });

type PushVariant = { userId: number; pushNotificationSystemVariant: number };

export const updateUserPushNotificationSystemVariant = ({ userId, pushNotificationSystemVariant }: PushVariant) =>
  patchRequest(`/user/${userId}/`, { notifications_exp_variant: pushNotificationSystemVariant });
