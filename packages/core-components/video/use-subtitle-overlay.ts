import { useEffect, useState } from 'react';

import { findCurrentCue, parseVtt, type SubtitleCue } from './parse-vtt';

/** What is to be read at this moment of a film. A file that can't be had or read gives nothing. */
export function useSubtitleOverlay(address: string | undefined, currentTime: number, isEnabled: boolean) {
  const [loaded, setLoaded] = useState<{ address?: string; cues: SubtitleCue[] }>({ cues: [] });
  useEffect(() => {
    if (!address || !isEnabled) return undefined;
    let isWanted = true;
    fetchSubtitles(address)
      .then((cues) => isWanted && setLoaded({ address, cues }))
      .catch(() => {});
    return () => {
      isWanted = false;
    };
  }, [address, isEnabled]);

  const isCurrent = isEnabled && loaded.address === address;
  return isCurrent ? findCurrentCue(loaded.cues, currentTime)?.text : undefined;
}

async function fetchSubtitles(address: string) {
  const reply = await fetch(address);
  return parseVtt(await reply.text());
}
