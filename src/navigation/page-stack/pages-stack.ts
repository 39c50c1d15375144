import { MUTEX_PAGES } from './mutex-pages';
import { type Restriction, SAME_PAGE_RULES } from './same-page-rules';

export type PageStackEntry = { pageName: string; props: object; removePage?: () => void };

export type PageStackEvent = { type: 'mount' | 'unmount'; entry: PageStackEntry };

export type PageStackObserver = (event: PageStackEvent) => void;

type Remover = () => void;

/** Drawn above every page, so they never count as the page on top. */
export const UNSTACKED_PAGES = ['bv.ToastsOverlay', 'bv.SnackbarsOverlay'];

const isMutexEntry = ({ pageName }: PageStackEntry) => pageName.includes('Mutex');

/**
 * The pages that are mounted through the stack wrapper, bottom first. No page of the app is, and nobody takes a lock: the
 * stack stays empty, so the rules of this folder never refuse a page, shake one or let one wait.
 */
export const PAGES_STACK_CONTROLLER = {
  stack: [] as PageStackEntry[],
  observers: [] as PageStackObserver[],

  subscribe({ observer }: { observer: PageStackObserver }) {
    this.observers.push(observer);
    return {
      unsubscribe: () => {
        this.observers = this.observers.filter((other) => other !== observer);
      },
    };
  },

  getPageEntry(pageName: string) {
    return this.stack.find((entry) => entry.pageName === pageName);
  },

  isPageRestricted(pageName: string, nextPageProps: object): Restriction {
    const top = this.stack.at(-1);
    const rule = top?.pageName === pageName ? SAME_PAGE_RULES[pageName] : undefined;
    return top && rule
      ? rule({ currentPageProps: { ...top.props }, nextPageProps: { ...nextPageProps } })
      : { isRestricted: false };
  },

  isRootFocused() {
    const pages = this.stack.filter(({ pageName }) => !(pageName in MUTEX_PAGES));
    return pages.length === 1 && ['bv.RootPage', 'bv.RootPageNSI'].includes(pages[0].pageName);
  },

  mutex: {
    content: {} as Record<string, Remover>,

    lock({ name }: { name: string }) {
      const remove = addStackEntry({ pageName: name, props: {} });
      if (remove) this.content[name] = remove;
    },

    unlock({ name }: { name?: string } = {}) {
      const names = name === undefined ? Object.keys(this.content) : [name];
      for (const locked of names) {
        this.content[locked]?.();
        delete this.content[locked];
      }
    },
  },
};

/** Marker entries stay above every page. Gives the remover of this very entry. */
export function addStackEntry(entry: PageStackEntry): Remover | undefined {
  if (!entry.pageName || UNSTACKED_PAGES.includes(entry.pageName)) return undefined;

  const { stack } = PAGES_STACK_CONTROLLER;
  PAGES_STACK_CONTROLLER.stack = [
    ...stack.filter((other) => !isMutexEntry(other)),
    entry,
    ...stack.filter(isMutexEntry),
  ];
  notify({ type: 'mount', entry });

  return () => {
    PAGES_STACK_CONTROLLER.stack = PAGES_STACK_CONTROLLER.stack.filter((other) => other !== entry);
    notify({ type: 'unmount', entry });
  };
}

const notify = (event: PageStackEvent) => PAGES_STACK_CONTROLLER.observers.forEach((observer) => observer(event));
