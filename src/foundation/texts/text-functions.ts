type Text = string | null | undefined;

export const getSingularOrPlural = (count: number, singular: string, plural: string) =>
  count === 1 ? singular : plural;

export const includesEmoji = (text: Text) => /[\u{1F300}-\u{1F64F}\u{1F680}-\u{1F6FF}]/u.test(text ?? '');

const capitalizeWord = (word: string) => word.charAt(0).toLocaleUpperCase() + word.slice(1);

/** Every word's first letter, the rest as it is. */
export const capitalizeString = (text: string) => text.trim().split(' ').map(capitalizeWord).join(' ');

export const snakeCaseToCamelCase = (text: string) =>
  text
    .toLowerCase()
    .split('_')
    .map((word, index) => (index === 0 ? word : word.charAt(0).toUpperCase() + word.slice(1)))
    .join('');

/** Without a search text the replacement goes between every two characters. */
export const replaceAll = (text: Text, search: Text, replacement: string) =>
  (text ?? '').split(search ?? '').join(replacement);

export const removeHtmlTags = (text: Text) =>
  (text ?? '')
    .replaceAll('&amp;', ' ')
    .replaceAll('&nbsp;', ' ')
    .replace(/<[^<>]+>/g, '');

export const atUsername = (name: Text) => (name ? `@${name}` : '');
export const atHashtag = (text: string) => `#${text}`;

export const getFullname = ({ firstName, lastName }: { firstName?: Text; lastName?: Text }) =>
  `${firstName ?? ''}${lastName ? ` ${lastName}` : ''}`;

const LONGEST_NAME = 40;

/**
 * A stranger's name, for a sentence. Whatever script it is in, the words around it keep their order, and however long it
 * is, they stay on the screen. The first mark is for sentences that begin with the name.
 */
export function quoteName(name: string) {
  const letters = [...name];
  const shown = letters.length > LONGEST_NAME ? `${letters.slice(0, LONGEST_NAME - 1).join('')}…` : name;
  return `\u200e\u2068${shown}\u2069`;
}
