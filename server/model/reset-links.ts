import type { Account } from './accounts.ts';
import { MAIL_PAUSE } from './login-mails.ts';
import { randomToken } from './passwords.ts';
import { DAY, type World } from './world.ts';

type ResetLink = { token: string; sent_at: number };

export const findResetLink = ({ sql }: World, userId: number) =>
  sql.get<ResetLink>`select token, sent_at from reset_links where user_id = ${userId}`;

/** Only the latest one works. Whoever asks again at once has a mail on its way, and hears the same as everybody. */
export function sendResetLink(world: World, { id, email }: Account) {
  const now = world.now().getTime();
  if (now - (findResetLink(world, id)?.sent_at ?? 0) < MAIL_PAUSE) return;
  const token = randomToken();
  world.sql.run`insert or replace into reset_links values (${id}, ${token}, ${now})`;
  world.tell(`Mail to ${email}: to choose a new password, open /change-password-page?uid=${id}&token=${token}`);
}

export function isResetLinkValid(world: World, userId: number, token: string) {
  const link = findResetLink(world, userId);
  return link !== undefined && link.token === token && world.now().getTime() - link.sent_at <= DAY;
}

/** Tells whether it was valid. It works once. */
export function redeemResetLink(world: World, userId: number, token: string) {
  const isValid = isResetLinkValid(world, userId, token);
  if (isValid) world.sql.run`delete from reset_links where user_id = ${userId}`;
  return isValid;
}
