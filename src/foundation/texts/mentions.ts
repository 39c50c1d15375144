import { APP_HOSTS } from '../build/app-keys';
import type { TEXT_MENTION_VERBS } from '../enumerations';

export type TextSegment = { value: string; type: (typeof TEXT_MENTION_VERBS)[number] };

export type ChangedMention = {
  type: 'user-mention';
  text: string;
  startPointMention: number;
  endPointMention: number;
};

const escapeDots = (domain: string) => domain.replaceAll('.', '\\.');
const userMention = '@[a-zA-Z\\d._]*';
const sisterAddress = `https://${escapeDots(APP_HOSTS.sisterWebDomain)}`;
const internalLink = `${sisterAddress}/(?:(?:stash|idea|insight|article)/[a-zA-Z\\d\\-/]*|(?:u|user)/[a-zA-Z\\d\\-./]*)`;
const dynamicLink = `https://${escapeDots(APP_HOSTS.shortLinkDomain)}/[a-zA-Z\\d/]*`;
const webLink =
  '(?:https?://(?:www\\.)?|www\\.)[a-z\\d]+(?:-+[a-z\\d]+)*(?:\\.[a-z\\d]{2,4}){1,2}(?:/[a-z\\d\\-@:%_+.~#?&=]+)*';

export const userMentionRegexp = new RegExp(userMention, 'g');
export const internalLinkRegexp = new RegExp(internalLink, 'g');
export const dynamicLinkRegexp = new RegExp(dynamicLink, 'g');
/** Tells only whether a piece that was already cut out is a web link. */
export const webLinkRegexp = /(?:https?:\/\/(?:www.|(?!www))|www.)[a-z\d](?:[a-z\d-]*[a-z\d])?.[a-z\d\-/?=*]{2,}/gi;
export const mentionsRegexp = new RegExp(
  ['#[a-z\\d_]*', userMention, internalLink, dynamicLink, webLink].join('|'),
  'gi',
);
export const htmlTagsRegexp = /<[^>]+>/g;

/** Cuts a typed text into plain runs, mentions and links. A text that begins with a mention begins with an empty run. */
export function normalizeMentionsStrings(text: string): TextSegment[] {
  const segments: TextSegment[] = [];
  let end = 0;
  for (const match of text.matchAll(mentionsRegexp)) {
    segments.push({ value: text.slice(end, match.index), type: 'normal' }, { value: match[0], type: typeOf(match[0]) });
    end = match.index + match[0].length;
  }
  if (end < text.length) segments.push({ value: text.slice(end), type: 'normal' });
  return segments;
}

function typeOf(mention: string): TextSegment['type'] {
  if (mention.startsWith('@')) return 'user-mention';
  if (mention.search(internalLinkRegexp) >= 0) return 'internal-link';
  if (mention.search(dynamicLinkRegexp) >= 0) return 'dynamic-link';
  return mention.search(webLinkRegexp) >= 0 ? 'web-link' : 'normal';
}

/** The mention that the cursor stands in or right behind. */
export function hasChangedInsideMention(text: string, cursor: number): ChangedMention | undefined {
  for (const { 0: mention, index } of text.matchAll(userMentionRegexp)) {
    const end = index + mention.length;
    if (index < cursor && cursor <= end) {
      return { type: 'user-mention', text: mention.slice(1), startPointMention: index + 1, endPointMention: end };
    }
  }
}
