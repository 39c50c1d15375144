/** One step along none, the first value, ..., the last, none. An unknown value counts as none. */
export const nextOfCycle = <Value>(values: readonly (Value | undefined)[], current?: Value) =>
  values[values.indexOf(current) + 1];
