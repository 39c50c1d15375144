import { useEffect, useEffectEvent, useState } from 'react';

import { SCREEN_DIMENSIONS_CONTROLLER } from './screen-sizes';

/** The usable height, as it was measured last. */
export function useScreenHeight({ disableUpdate = false }: { disableUpdate?: boolean } = {}) {
  const [height, setHeight] = useState(SCREEN_DIMENSIONS_CONTROLLER.height);
  const takeHeight = useEffectEvent((next: number) => {
    if (!disableUpdate) setHeight(next);
  });
  useEffect(() => SCREEN_DIMENSIONS_CONTROLLER.subscribe((next) => takeHeight(next)), []);
  return { height };
}
