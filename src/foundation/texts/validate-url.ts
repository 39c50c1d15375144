import { remember } from '../remember';

const WIDE = '\\u00A0-\\uD7FF\\uF900-\\uFDCF\\uFDF0-\\uFFEF';
const LETTER = `[a-z${WIDE}]`;
const LETTER_OR_DIGIT = `[a-z\\d${WIDE}]`;
const IN_PATH = `a-z\\d${WIDE}\\-._~!$&'()*+,;=:%`;

const only = (characters: string) => new RegExp(`^[${characters}]*$`, 'i');

const ADDRESS = /^(?:https?|ftp):\/\/(?:([^@/?#]*)@)?([^@:/?#]+)(?::\d*)?(\/[^?#]*)?(?:\?([^#]*))?(?:#([^]*))?$/i;
const BYTE = '(?:25[0-5]|2[0-4]\\d|1\\d\\d|[1-9]?\\d)';
const IP_ADDRESS = new RegExp(`^(?:${BYTE}\\.){3}${BYTE}$`);
const HOST_CHARACTERS = only(`a-z\\d${WIDE}\\-._~`);
const HOST_START = new RegExp(`^${LETTER_OR_DIGIT}`, 'i');
const HOST_END = new RegExp(`${LETTER}$`, 'i');
const TOP_LEVEL_DOT = new RegExp(`${LETTER_OR_DIGIT}\\.${LETTER}`, 'i');

/**
 * Whether the whole text is a well-formed web or file-transfer address with a dot in its host. Taken apart piece by
 * piece: one pattern for all of it can take minutes over a text made to slow it down.
 */
export const validateUrl = remember((text) => {
  const parts = ADDRESS.exec(text);
  if (!parts || /%(?![\da-f]{2})/i.test(text)) return false;
  const [, user = '', host, path = '', query = '', fragment = ''] = parts;
  return (
    only(IN_PATH).test(user) &&
    (IP_ADDRESS.test(host) || isDomain(host.replace(/\.$/, ''))) &&
    !path.startsWith('//') &&
    only(`${IN_PATH}@/`).test(path) &&
    only(`${IN_PATH}@/?\\uE000-\\uF8FF`).test(query) &&
    only(`${IN_PATH}@/?`).test(fragment)
  );
});

const isDomain = (host: string) =>
  HOST_CHARACTERS.test(host) && HOST_START.test(host) && HOST_END.test(host) && TOP_LEVEL_DOT.test(host);
