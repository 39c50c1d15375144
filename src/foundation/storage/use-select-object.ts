import { useCallback, useRef, useSyncExternalStore } from 'react';

import { deepCompare } from '../deep-compare';
import type { NamedContext } from './named-contexts';

type Selection<Value extends object, Selected> = Pick<
  NamedContext<Value>,
  'context' | 'addListener' | 'removeListener'
> & { selector: (value: Value) => Selected };

/** Renders the screen again only when the selected part has other content, not merely a new identity. */
export function useSelectObject<Value extends object, Selected>({
  selector,
  context,
  addListener,
  removeListener,
}: Selection<Value, Selected>): Selected {
  const held = useRef<{ selected: Selected }>(undefined);

  const subscribe = useCallback(
    (onChange: () => void) => {
      addListener(onChange);
      return () => removeListener(onChange);
    },
    [addListener, removeListener],
  );

  return useSyncExternalStore(subscribe, () => {
    const selected = selector(context.value);
    if (!held.current || !deepCompare(held.current.selected, selected)) held.current = { selected };
    return held.current.selected;
  });
}
