export type ApiResponse = { data: unknown; status: number; headers: Record<string, string> };

export type RequestOptions = {
  headers?: Record<string, string>;
  params?: Record<string, string | number | boolean | null | undefined>;
};

type Transmission = { url: string; method: string; headers: Headers; body?: string; timeout: number };

/** No reply came, or one without a success status. */
export class TransportError extends Error {
  constructor(
    message: string,
    readonly response?: ApiResponse,
    readonly code?: string,
  ) {
    super(message);
  }
}

export async function transmit({ url, method, headers, body, timeout }: Transmission): Promise<ApiResponse> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  let response: ApiResponse;
  try {
    response = await wrapResponse(await fetch(url, { method, headers, body, signal: controller.signal }));
  } catch (error) {
    if (controller.signal.aborted)
      throw new TransportError(`timeout of ${timeout}ms exceeded`, undefined, 'ECONNABORTED');
    throw new TransportError(error instanceof Error ? error.message : '');
  } finally {
    clearTimeout(timer);
  }
  if (response.status >= 200 && response.status < 300) return response;
  throw new TransportError(`Request failed with status code ${response.status}`, response);
}

/** Exactly one slash between base and path, whatever either brings. */
export function joinUrl(baseURL: string, path: string, params: RequestOptions['params'] = {}) {
  const query = Object.entries(params).flatMap(([name, value]) =>
    value == null ? [] : [`${encodeURIComponent(name)}=${encodeURIComponent(value)}`],
  );
  const url = `${baseURL.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
  return query.length ? `${url}${url.includes('?') ? '&' : '?'}${query.join('&')}` : url;
}

async function wrapResponse(reply: Response): Promise<ApiResponse> {
  const headers: ApiResponse['headers'] = {};
  reply.headers.forEach((value, name) => {
    headers[name] = value;
  });
  return { data: parseBody(await reply.text()), status: reply.status, headers };
}

function parseBody(text: string): unknown {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
