import { findFault } from '@corvane/contract/read';
import type { TSchema } from '@corvane/contract/schema';

import { MEDIA } from '../model/content-files.ts';
import { Refusal } from '../model/refusal.ts';
import type { App } from './app-type.ts';

/** Requests and replies are held to the schemas that the app reads with, so a drift shows at once. */
export function checkWithContract(app: App) {
  app.setValidatorCompiler<TSchema>(({ schema, httpPart }) => (received: unknown) => {
    const value = httpPart === 'body' ? received : fromTexts(schema, Object(received));
    const fault = findFault(schema, value);
    return fault === undefined ? { value } : { error: new Refusal(400, `The request's ${httpPart}: ${fault}`) };
  });

  app.setSerializerCompiler<TSchema>(({ schema, url }) => (reply: unknown) => {
    const fault = findFault(schema, reply);
    if (fault !== undefined) throw new Error(`The reply of ${url} breaks the contract: ${fault}`);
    return JSON.stringify(reply);
  });

  // Pictures and sounds are asked of the host that the app has reached: a phone knows this machine by another name.
  app.addHook('onSend', async (request, _reply, payload) =>
    typeof payload === 'string' ? payload.replaceAll(MEDIA, `${request.protocol}://${request.host}/media/`) : payload,
  );

  // Some clients announce JSON and send nothing.
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, body, done) => {
    try {
      done(null, body === '' ? {} : JSON.parse(String(body)));
    } catch {
      done(new Refusal(400, 'The body is no JSON.'));
    }
  });

  app.setErrorHandler((error: Error & { statusCode?: number }, request, reply) => {
    if (error instanceof Refusal) return reply.code(error.status).send(error.body);
    const status = error.statusCode ?? 500;
    // The route, not the address: that may hold a token.
    if (status >= 500) console.error(`${request.method} ${request.routeOptions.url} failed:`, error);
    return reply.code(status).send({ error: status >= 500 ? 'The server has failed.' : error.message });
  });
}

/** Addresses carry texts only, and a list of them where a name stands twice. */
function fromTexts(schema: TSchema, texts: Record<string, string | string[]>) {
  const properties: Record<string, { type?: string }> = 'properties' in schema ? Object(schema.properties) : {};
  return Object.fromEntries(
    Object.entries(texts).map(([key, text]) => {
      if (typeof text !== 'string') return [key, text];
      const type = Object.hasOwn(properties, key) ? properties[key].type : undefined;
      if (type === 'boolean') return [key, text !== 'false'];
      return [key, (type === 'integer' || type === 'number') && text.trim() !== '' ? Number(text) : text];
    }),
  );
}
