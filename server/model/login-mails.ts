import { randomInt } from 'node:crypto';

import { readEmail } from './accounts.ts';
import { randomToken } from './passwords.ts';
import { Refusal } from './refusal.ts';
import { recentTries, type Tries } from './tries.ts';
import { DAY, type World } from './world.ts';

const MINUTE = 60_000;
/** Between two mails of one kind to one address: strangers could fill a mailbox. */
export const MAIL_PAUSE = MINUTE / 2;
/** Wrong codes for one address in an hour, however many mails go there. The link in them goes on working. */
const MOST_TRIES = 5;

type Mail = Tries & { code: string; link_token: string; sent_at: number };

export const findMail = ({ sql }: World, email: string) =>
  sql.get<Mail>`select * from mails where email = ${email.trim()}`;

export function sendLoginCode(world: World, email: string) {
  const address = readEmail(email);
  const previous = findMail(world, address)?.sent_at ?? 0;
  if (world.now().getTime() - previous < MAIL_PAUSE)
    throw new Refusal(400, 'A verification code was sent recently. Please wait a moment.');
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  const token = randomToken();
  world.sql.run`insert into mails (email, code, link_token, sent_at)
    values (${address}, ${code}, ${token}, ${world.now().getTime()})
    on conflict do update set code = excluded.code, link_token = excluded.link_token, sent_at = excluded.sent_at`;
  const link = `/otp-auth-loading-page?email=${encodeURIComponent(address)}&token=${token}`;
  world.tell(`Mail to ${address}: your code is ${code}. To sign in by link instead, open ${link}`);
}

export function redeemLoginCode(world: World, email: string, code: string) {
  const mail = findMail(world, email);
  const { tries, tries_since } = recentTries(world, mail);
  if (mail?.code !== code || tries >= MOST_TRIES) {
    world.sql.run`update mails set tries = ${tries + 1}, tries_since = ${tries_since} where email = ${email.trim()}`;
    throw new Refusal(400, 'The code is invalid!');
  }
  if (isOlder(world, mail, 10 * MINUTE)) throw new Refusal(400, 'The code has expired!');
  forgetMail(world, email);
}

export function redeemLink(world: World, email: string, token: string) {
  const mail = findMail(world, email);
  if (!mail || mail.link_token !== token || isOlder(world, mail, DAY))
    throw new Refusal(400, 'This link is not valid, or no longer.');
  forgetMail(world, email);
}

const isOlder = ({ now }: World, { sent_at }: Mail, age: number) => now().getTime() - sent_at > age;

export const forgetMail = ({ sql }: World, email: string) => sql.run`delete from mails where email = ${email.trim()}`;
