const LONGEST_TRANSITION_MS = 1000;

const waiting = new Set<() => void>();

/**
 * Runs a task once the page transition that is under way, or has just been asked for, has ended. Returns the way to
 * cancel it.
 */
export function afterTransitions(task: () => void) {
  function cancel() {
    clearTimeout(timer);
    waiting.delete(run);
  }
  function run() {
    cancel();
    task();
  }
  const timer = setTimeout(run, LONGEST_TRANSITION_MS);
  waiting.add(run);
  return cancel;
}

/** Every stack of pages reports the end of its transitions here. */
export const reportTransitionEnd = () => [...waiting].forEach((run) => run());
