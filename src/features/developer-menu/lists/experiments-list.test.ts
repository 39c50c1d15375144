/*
 * Presses one switch of the experiments list again and again and checks the value in its title
 * before each press.
 */
import { act, renderHook } from '@testing-library/react';

import { setExperimentMockVariant } from '@/foundation/experiments/experiments';
import { storage } from '@/foundation/storage/storage';

import { useDeveloperMenuExperiments } from './experiments-list';

// An entry of the expected list costs one press. The stored 9 is no known variant, so the next
// value is the first, 0.
test.each([
  ['Ab Demo Story', undefined, ['undefined', '0', '1', '2', 'undefined']],
  ['Crvmobile Trustpilot Review', undefined, ['undefined', 'false', 'true', 'undefined']],
  ['Ab Demo Story', 9, ['9', '0']],
  ['Operation Kivo Banner', undefined, ['false', 'true', 'false']],
])('%s, stored as %s, is pressed through %s', (name, stored, expected) => {
  // Leftovers of an earlier case would shift the starting value.
  storage.clearAll();
  if (stored) setExperimentMockVariant('ab_demo_story', stored);
  const { result } = renderHook(useDeveloperMenuExperiments);
  const shown = expected.map(() => {
    // Looked up again each time, because an action holds the values of the render that made it.
    const row = result.current.developerItems.find(({ title }) => title.startsWith(`${name}: `));
    if (row) act(row.action);
    return row?.title.slice(name.length + 2);
  });
  expect(shown).toEqual(expected);
});
