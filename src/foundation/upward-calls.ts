import type { PageName } from './page-names';

export type RootType = 'root-screen' | 'root-screen-nsi' | 'force-update' | 'welcome-page' | 'ota-update';

export type PageType = 'screen' | 'modal' | 'overlay';

type Props = Record<string, unknown>;

export type NavigateOptions = { pageType?: PageType; props?: Props; onPageClose?: () => void; replace?: boolean };

export type OAuthTokens = { access_token: string; refresh_token: string };

/**
 * What lower floors ask of upper ones. The start-up code fills it before the first render, so that nothing down here
 * imports the navigation, the store or a feature.
 */
export type UpwardCalls = {
  navigate: (pageName: PageName, options: NavigateOptions) => Promise<void>;
  setRoot: (request: { type: RootType; params?: { props?: Props }; forceSet?: boolean }) => Promise<boolean>;
  signIn: (tokens: OAuthTokens) => void;
  signOut: () => void;
  onGoalReached: (currentStreak: number, longestStreak: number, freezeOpportunityDays: number, source: string) => void;
  showInAppReview: (callbacks: { onRateSuccess?: () => void; callbackAfterRate?: () => void }) => Promise<void>;
  openStoreReview: (callback?: () => void) => Promise<void>;
  onPromoteActionAskRate: (location: string) => void;
};

const filled: Partial<UpwardCalls> = {};

export function fillUpwardCalls(calls: Partial<UpwardCalls>) {
  Object.assign(filled, calls);
}

/** A call through an empty slot is a mistake in the start-up order, so it says which one. */
export function upward<Name extends keyof UpwardCalls>(name: Name): UpwardCalls[Name] {
  const call = filled[name];
  if (!call) throw new Error(`Nothing has filled the upward call "${name}" yet`);
  return call;
}
