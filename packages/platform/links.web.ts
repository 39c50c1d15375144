import { getHandedIn, listenToHandedIn } from './handed-in';

/** A browser's pages have addresses of their own, which are no links to the app: only tests hand some in. */
export const getLaunchLink = async () => getHandedIn().link ?? null;

export const addLinkListener = (onLink: (link: string) => void) => listenToHandedIn(({ link }) => link && onLink(link));

export const canOpenLink = async (_address: string) => true;
