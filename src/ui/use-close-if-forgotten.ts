import { useEffect } from 'react';

import { useClosePage } from './use-close-page';

/** A browser that reloads a page keeps only its plain props. What can't be shown without the others gives way. */
export function useCloseIfForgotten(props: unknown) {
  const { closePage } = useClosePage();
  useEffect(() => {
    if (props) return undefined;
    // A page that a browser opens directly is drawn before the router knows of the one beneath.
    const timer = setTimeout(closePage);
    return () => clearTimeout(timer);
  }, [props, closePage]);
}
