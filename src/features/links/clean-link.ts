/** What a report never names. */
const SECRET_KEYS = ['token', 'access_token', 'id_token', 'refresh_token', 'auth_token', 'authentication_token'].concat(
  ['apiKey', 'api_key', 'email', 'password', 'h', 'hash', 'key', 't', 'secret', 'code'],
);

const SECRET_IN_VALUE = new RegExp(`://|\\breset/|(^|[?&#;])(${SECRET_KEYS.join('|')})=`, 'i');
const MOST_LAYERS = 5;

/** Whether a part of a link holds another link, which may be one that signs somebody in. */
export function holdsSecret(text: string) {
  let plain = text;
  for (let layer = 0; layer < MOST_LAYERS; layer += 1) {
    if (SECRET_IN_VALUE.test(plain)) return true;
    const next = decodeBytes(plain);
    if (next === plain) return false;
    plain = next;
  }
  return true;
}

/** The usual function gives up at the first bad escape, behind which a secret could hide. */
const decodeBytes = (text: string) =>
  text.replace(/%([\da-f]{2})/gi, (_, code: string) => String.fromCharCode(Number.parseInt(code, 16)));

/** The link as far as a report may tell it: no token or address of a person, and no link within the link. */
export function cleanLink(link: string) {
  const [address] = link.split('#', 1);
  const [path] = address.split('?', 1);
  const query = address
    .slice(path.length + 1)
    .split('&')
    .filter(isTellable)
    .join('&');
  return cleanPath(path) + (query && `?${query}`);
}

function isTellable(pair: string) {
  const [key] = pair.split('=', 1);
  return pair !== '' && !SECRET_KEYS.includes(decodeBytes(key)) && !holdsSecret(pair.slice(key.length + 1));
}

/** Behind "reset" stand a person's id and token. */
function cleanPath(path: string) {
  const segments = path.split('/');
  const isReset = (segment?: string) => segment !== undefined && decodeBytes(segment).toLowerCase() === 'reset';
  const end = segments.findIndex((segment, index) => isReset(segments[index - 1]) || holdsSecret(segment));
  return (end === -1 ? segments : segments.slice(0, end)).join('/');
}
