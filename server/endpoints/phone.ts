import { Type } from '@corvane/contract/schema';
import { randomInt } from 'node:crypto';

import { changeDetails } from '../model/accounts.ts';
import { Refusal } from '../model/refusal.ts';
import type { Endpoints } from './app-type.ts';
import { readerOf } from './reader.ts';

const Phone = Type.Object({ phone_number: Type.String({ minLength: 1 }) });
const Code = Type.Object({ code: Type.Nullable(Type.Integer()) });

/** Wrong codes until a new one must be sent. */
const MOST_TRIES = 5;

export const phoneEndpoints: Endpoints = (app, world) => {
  app.get('/user/verify_phone', { schema: { querystring: Phone } }, (request) => {
    const { phone_number } = request.query;
    const phone_code = randomInt(100_000, 1_000_000);
    const sent = { phone_code, phone_code_number: phone_number, phone_code_tries: 0 };
    changeDetails(world, readerOf(world, request), { phone_number_unverified: phone_number, ...sent });
    world.tell(`Message to ${phone_number}: your code is ${phone_code}`);
    return {};
  });

  app.post('/user/verify_phone', { schema: { body: Code } }, (request) => {
    const account = readerOf(world, request);
    const { phone_code, phone_code_number, phone_code_tries: tries, phone_number_unverified: number } = account.details;
    // The number may have been changed since: a code proves only the one that it was sent to.
    const isRight = phone_code !== 0 && request.body.code === phone_code && number === phone_code_number;
    if (!isRight || tries >= MOST_TRIES) {
      changeDetails(world, account, { phone_code_tries: tries + 1 });
      throw new Refusal(400, 'Invalid code!', { error_message: 'Invalid code!' });
    }
    changeDetails(world, account, { phone_number: number, phone_number_unverified: '', phone_code: 0 });
    return {};
  });

  app.post('/user/remove_phone', (request) => {
    changeDetails(world, readerOf(world, request), { phone_number: '' });
    return {};
  });

  app.post('/user/complete_profile', (request) => {
    readerOf(world, request);
    return {};
  });
};
