import { useEffect, useState } from 'react';

import { fetchRemoteConfig } from './remote-config';

/** A value of the remote configuration: the one at hand, and then what this run's fetch has brought. */
export function useRemoteValue<Value extends string | number | boolean | undefined>(readValue: () => Value) {
  const [value, setValue] = useState(readValue);
  useEffect(() => {
    let isShown = true;
    const update = () => isShown && setValue(readValue());
    fetchRemoteConfig({ onFetchSuccess: update, onFetchFinally: update });
    return () => {
      isShown = false;
    };
  }, [readValue]);
  return value;
}
