import type { SolvexaContentStates } from '@corvane/core-components/solvexa/solvexa-sections';
import { useMemo } from 'react';

import { remoteConfig } from '@/foundation/experiments/remote-config';
import { useRemoteValue } from '@/foundation/experiments/use-remote-value';

const SOLVEXA_CONTENT_STATES_KEY = 'solvexa_content_states';

const readText = () => remoteConfig.getText(SOLVEXA_CONTENT_STATES_KEY);

/** What is out already of the programme's pieces, by their ids. Nothing when the remote value is no record. */
export function useSolvexaContentStates() {
  const text = useRemoteValue(readText);
  return useMemo(() => parseStates(text), [text]);
}

function parseStates(text = ''): SolvexaContentStates | undefined {
  try {
    const states: unknown = JSON.parse(text);
    return typeof states === 'object' && states !== null && !Array.isArray(states) ? { ...states } : undefined;
  } catch {
    return undefined;
  }
}
