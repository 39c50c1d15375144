const LONG = 100_000;

/** A browser hands over a text of a million characters twice as fast by way of a blob; for a short one that's a detour. */
export async function readText(reply: Response) {
  const isLong = Number(reply.headers.get('content-length')) > LONG;
  return isLong ? (await reply.blob()).text() : reply.text();
}
