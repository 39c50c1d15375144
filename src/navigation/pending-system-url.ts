let pendingSystemUrl: string | undefined;

/** The app's own root address, which the router hands over when no link has opened the app. */
const ROOT_ADDRESS = /^([\w.+-]+:)?\/*$/;

/** Keeps a link that opens or wakes the app for the link pipeline; the router itself opens nothing for it. */
export function redirectSystemPath({ path }: { path: string; initial: boolean }) {
  if (!ROOT_ADDRESS.test(path)) pendingSystemUrl = path;
  return null;
}

export function consumePendingSystemUrl() {
  const url = pendingSystemUrl;
  pendingSystemUrl = undefined;
  return url;
}
