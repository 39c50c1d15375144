import { getNavParams } from './nav-params-store';

export type RouteQuery = Record<string, string | string[] | null | undefined>;

const RESERVED_KEYS = ['_navId', '_closeId', 'props'];

/** As a number, one of these would lose the zeros that it begins with. */
const CODES = ['uid', 'token'];

/** The props of a page, from the first source that has them: its stored request, a JSON text, plain query values. */
export function buildPageProps(query: RouteQuery, triggerClose: () => void): Record<string, unknown> | undefined {
  const onPageClose = query._closeId ? triggerClose : undefined;

  const stored = getNavParams(textOf(query._navId))?.props;
  if (stored) return { ...stored, onPageClose };

  const json = textOf(query.props);
  if (json) {
    const parsed = parseRecord(json);
    return parsed && { ...parsed, onPageClose };
  }

  const plain = Object.entries(query).flatMap(([key, value]) =>
    value == null || RESERVED_KEYS.includes(key)
      ? []
      : [[key, typeof value === 'string' && !CODES.includes(key) ? coerce(value) : value]],
  );
  return plain.length > 0 ? { ...Object.fromEntries(plain), onPageClose } : undefined;
}

export const textOf = (value: RouteQuery[string]) => (typeof value === 'string' ? value : undefined);

function parseRecord(json: string): object | undefined {
  try {
    const parsed: unknown = JSON.parse(json);
    return typeof parsed === 'object' && parsed !== null && !Array.isArray(parsed) ? parsed : undefined;
  } catch {
    return undefined;
  }
}

function coerce(text: string) {
  if (text === 'true' || text === 'false') return text === 'true';
  return /^-?\d+(\.\d+)?$/.test(text) ? Number(text) : text;
}
