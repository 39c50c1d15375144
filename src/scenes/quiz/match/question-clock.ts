const TICK = 1000;

/** Counts the seconds of one question. Each tick is due at its own time, so that late ones don't add up. */
export function createQuestionClock({ onStart, onTick }: { onStart: () => void; onTick: () => void }) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  function tickAt(due: number) {
    const delay = Math.min(due - Date.now(), TICK); // longer only if the system's clock was set back
    timer = setTimeout(() => {
      tickAt(due + TICK);
      onTick();
    }, delay);
  }

  return {
    start(delay: number) {
      clearTimeout(timer);
      timer = setTimeout(() => {
        tickAt(Date.now() + TICK);
        onStart();
      }, delay);
    },
    stop: () => clearTimeout(timer),
  };
}
