import { MUTEX_PAGES } from './mutex-pages';

export type Restriction = { isRestricted: boolean; behavior?: 'shake' };

type Props = Record<string, unknown>;

type SamePageRule = (props: { currentPageProps: Props; nextPageProps: Props }) => Restriction;

const shakeWhenEqual =
  (idOf: (props: Props) => unknown): SamePageRule =>
  ({ currentPageProps, nextPageProps }) =>
    idOf(nextPageProps) === idOf(currentPageProps)
      ? { isRestricted: true, behavior: 'shake' }
      : { isRestricted: false };

/** When a page may not open over another one of the same name. Some names belong to no page of the registry. */
export const SAME_PAGE_RULES: Partial<Record<string, SamePageRule>> = {
  'bv.UserPage': shakeWhenEqual(({ userId, username }) => userId ?? username),
  'bv.SourcePage': shakeWhenEqual(({ source, sourceId }) => (source as { id?: unknown } | undefined)?.id ?? sourceId),
  ...Object.fromEntries(Object.keys(MUTEX_PAGES).map((name) => [name, () => ({ isRestricted: true })])),
};
