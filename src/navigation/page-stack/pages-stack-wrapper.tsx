import type { ComponentType } from 'react';

import { navigateToGoBack } from '../page-navigation';
import { UNSTACKED_PAGES } from './pages-stack';
import { usePagesStackWrapper } from './pages-stack-hooks';
import { ShakableNavigationComponent } from './shakable-navigation';

type PagesStackWrapperProps = {
  pageName: string;
  Component: ComponentType<Record<string, unknown>>;
  onPageClose?: () => void;
  [prop: string]: unknown;
};

/** Mounts a page so that the page stack knows of it and a refused second opening can shake it. */
export function PagesStackWrapper({ pageName, Component, ...props }: PagesStackWrapperProps) {
  const removePage = () => {
    navigateToGoBack();
    props.onPageClose?.();
  };
  usePagesStackWrapper({ stackEntry: { pageName, props, removePage }, mountType: 'use-layout-effect' });

  const page = <Component {...props} />;
  return UNSTACKED_PAGES.includes(pageName) ? page : <ShakableNavigationComponent>{page}</ShakableNavigationComponent>;
}
