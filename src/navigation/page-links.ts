import { readId, readInteger } from '@/foundation/texts/read-integer';
import { replaceAll } from '@/foundation/texts/text-functions';
import { getUrlQueryParams } from '@/foundation/texts/url-query';

import { LONG_URL_PREFIX } from './link-prefixes';
import type { LINKED_PAGES } from './page-paths';

type Props = Record<string, unknown>;

type PageLinkEntry = {
  /** Searched for anywhere in a link. */
  path: RegExp;
  /** Gives nothing for a link that doesn't fit, or names no usable id: its page would stay empty. */
  extract: (link: string) => { props: Props } | undefined;
};

const BATTLE_TAB = createEntry(/\/multiplayer_battle/, () => ({ initialTab: 'battle' }));

/** Which links open which page, and with what. */
export const PAGE_LINKS: Record<(typeof LINKED_PAGES)[number], PageLinkEntry[]> = {
  'bv.RootPage': [BATTLE_TAB],
  'bv.RootPageNSI': [BATTLE_TAB],
  'bv.UserPage': [
    createEntry(/\/(?:u|user)\/([\w.]+)/, ([username], link) => {
      const share = findShareRequest(link);
      return /^\d+$/.test(username)
        ? withId(username, (userId) => ({ username, userId, fetchUserBy: 'id', ...share }))
        : { username, fetchUserBy: 'username', ...share };
    }),
    createEntry(new RegExp(`${quote(LONG_URL_PREFIX)}share\\?type=profile&id=(\\w.*)`), ([id]) =>
      withId(id, (userId) => ({ userId, fetchUserBy: 'id' })),
    ),
  ],
  'bv.SettingsPage': [createEntry(/\/settings/, () => ({}))],
  'bv.StoryPage': [
    createEntry(/\/story\/([\w.]+)(?:\/chapter\/([\w.]+))?/, ([story, chapter]) =>
      withId(story, (storyId) => ({ storyId, chapterId: readId(chapter) })),
    ),
  ],
  'bv.VoteNextStoryPage': [
    createEntry(/\/upcomingstoryvote\/(\d+)$/, ([vote]) => withId(vote, (voteId) => ({ voteId }))),
  ],
  'bv.VoteNextStoryWinnerPage': [
    createEntry(/\/upcomingstoryvote\/(\d+)\/result$/, ([vote]) => withId(vote, (voteId) => ({ voteId }))),
  ],
  'bv.PathPage': [createEntry(/\/path\/(\d+)/, ([path]) => withId(path, (pathId) => ({ pathId })))],
  'bv.InformativeDrawerPage': [
    createEntry(/\/modal\/informative./, (_, link) => {
      const { title, description } = normalizeQueryParams(getUrlQueryParams(link));
      return { title: replaceAll(title, '%20', ' '), description: replaceAll(description, '%20', ' ') };
    }),
  ],
};

/** `read` makes the props of what the pattern's groups have found. */
function createEntry(path: RegExp, read: (found: string[], link: string) => Props | undefined): PageLinkEntry {
  return {
    path,
    extract(link) {
      const found = path.exec(link);
      const props = found && read(found.slice(1), link);
      return props ? { props } : undefined;
    },
  };
}

function withId(text: string, createProps: (id: number) => Props) {
  const id = readId(text);
  return id === undefined ? undefined : createProps(id);
}

function findShareRequest(link: string): Props {
  const { openShare, notificationTrackingId, notificationId } = normalizeQueryParams(getUrlQueryParams(link));
  if (!openShare) return {};
  return { openShare: { entity: 'user', notifTrackingId: notificationTrackingId, notifId: notificationId } };
}

export function normalizeQueryParams(query: ReturnType<typeof getUrlQueryParams>) {
  return {
    openShare: query.open_share,
    notificationTrackingId: query.notification_tracking_id,
    notificationId: readInteger(query.notification_id),
    title: query.title,
    description: query.description,
  };
}

/** For a pattern that takes the text as it is. */
function quote(text: string) {
  return text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
}
