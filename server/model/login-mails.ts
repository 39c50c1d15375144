import { randomInt } from 'node:crypto';

import { randomToken } from './passwords.ts';
import { Refusal } from './refusal.ts';
import { DAY, type World } from './world.ts';

const MINUTE = 60_000;
const MOST_TRIES = 5;

type Mail = { code: string; link_token: string; sent_at: number; tries: number };

export const findMail = ({ sql }: World, email: string) =>
  sql.get<Mail>`select code, link_token, sent_at, tries from mails where email = ${email.trim()}`;

export function sendLoginCode(world: World, email: string) {
  const previous = findMail(world, email)?.sent_at ?? 0;
  if (world.now().getTime() - previous < MINUTE / 2)
    throw new Refusal(400, 'A verification code was sent recently. Please wait a moment.');
  const address = email.trim();
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  const token = randomToken();
  world.sql.run`insert or replace into mails (email, code, link_token, sent_at)
    values (${address}, ${code}, ${token}, ${world.now().getTime()})`;
  const link = `/otp-auth-loading-page?email=${encodeURIComponent(address)}&token=${token}`;
  world.tell(`Mail to ${address}: your code is ${code}. To sign in by link instead, open ${link}`);
}

export function redeemLoginCode(world: World, email: string, code: string) {
  const mail = findMail(world, email);
  if (!mail || mail.code !== code || mail.tries >= MOST_TRIES) {
    world.sql.run`update mails set tries = tries + 1 where email = ${email.trim()}`;
    throw new Refusal(400, 'The code is invalid!');
  }
  if (isOlder(world, mail, 10 * MINUTE)) throw new Refusal(400, 'The code has expired!');
  forget(world, email);
}

export function redeemLink(world: World, email: string, token: string) {
  const mail = findMail(world, email);
  if (!mail || mail.link_token !== token || isOlder(world, mail, DAY))
    throw new Refusal(400, 'This link is not valid, or no longer.');
  forget(world, email);
}

const isOlder = ({ now }: World, { sent_at }: Mail, age: number) => now().getTime() - sent_at > age;

const forget = ({ sql }: World, email: string) => sql.run`delete from mails where email = ${email.trim()}`;
