/** The reply's own fields beside its status. A list comes as the fields "0", "1" and so on. */
export type ApiRequestResult<Body = Record<string, unknown>> = Body & { responseStatus: number };

/** `status` is null when no reply came; `data` then says why. */
export type ApiRequestError = { status: number | null; data: unknown };

export type RequestOptions = {
  baseURL?: string;
  /** Laid over the default headers; one given as undefined is not sent at all. */
  headers?: Record<string, string | undefined>;
  /** The body: a record is sent as JSON, a text or a form as it is. */
  data?: unknown;
};

/** Whether the server has answered that it doesn't have, or has no longer, what was asked for. */
export const isGone = ({ status }: ApiRequestError) => status === 404 || status === 410;

/** For a text body of encoded fields. */
export const FORM_HEADERS = { 'Content-Type': 'application/x-www-form-urlencoded' };

export type HttpRequest = RequestOptions & { method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'; path: string };

/** Whatever was thrown, in the one shape that callers know. What has it already stays the same record. */
export function toRequestError(error: unknown): ApiRequestError {
  return isRequestError(error) ? error : { status: null, data: error instanceof Error ? error.message : String(error) };
}

const isRequestError = (error: unknown): error is ApiRequestError =>
  typeof error === 'object' &&
  error !== null &&
  'data' in error &&
  'status' in error &&
  (error.status === null || typeof error.status === 'number');
