/** What somebody has seen of a film. All times are in seconds. */
export type PlaybackData = {
  currentTime: number;
  /** 0 until the player knows it. */
  duration: number;
  /** It was seen to its end. */
  hasLooped: boolean;
  didSeek: boolean;
  totalSeekForwardSeconds: number;
};

/** Between two reports of the player. */
const LONGEST_STEP = 2;

export const NOTHING_SEEN: PlaybackData = {
  currentTime: 0,
  duration: 0,
  hasLooped: false,
  didSeek: false,
  totalSeekForwardSeconds: 0,
};

/** Follows one player. Its methods take what the player reports. */
export function createWatchTracker() {
  let data = NOTHING_SEEN;
  let reportedTime = 0;
  return {
    getPlaybackData: () => data,
    load(duration: number) {
      if (duration > 0) data = { ...data, duration };
    },
    progress(currentTime: number) {
      const step = currentTime - reportedTime;
      reportedTime = currentTime;
      data = { ...data, currentTime };
      if (step <= LONGEST_STEP) return;
      data = { ...data, didSeek: true, totalSeekForwardSeconds: data.totalSeekForwardSeconds + step };
    },
    end() {
      data = { ...data, hasLooped: true };
    },
    /** Counts anew while the player goes on from where it stands, which is no seek. */
    restart() {
      data = { ...NOTHING_SEEN, duration: data.duration };
    },
  };
}

/** For reports: whole percents, and seconds to the hundredth. */
export function summarizePlayback({ currentTime, duration, hasLooped, totalSeekForwardSeconds }: PlaybackData) {
  const share = duration > 0 ? Math.min(currentTime / duration, 1) : 0;
  return {
    secondsWatched: roundSeconds(hasLooped ? duration : currentTime),
    percentWatched: hasLooped ? 100 : Math.round(100 * share),
    totalSeekForwardSeconds: roundSeconds(totalSeekForwardSeconds),
  };
}

export const roundSeconds = (seconds: number) => Math.round(seconds * 100) / 100;
