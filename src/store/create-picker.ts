import type { StoreState } from './store-state';

/** The picked fields as one record, which stays the same as long as they do. */
export function createPicker<Source extends object, Key extends keyof Source>(
  keys: readonly Key[],
  selectSource: (state: StoreState) => Source,
) {
  let picked: Pick<Source, Key> | undefined;
  return (state: StoreState): Pick<Source, Key> => {
    const source = selectSource(state);
    const last = picked;
    if (last && keys.every((key) => last[key] === source[key])) return last;
    picked = Object.fromEntries(keys.map((key) => [key, source[key]])) as Pick<Source, Key>;
    return picked;
  };
}
