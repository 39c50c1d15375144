const LONGEST_TRANSITION_MS = 1000;

const waiting = new Set<() => void>();

/** Runs a task once the page transition that is under way, or has just been asked for, has ended. */
export function afterTransitions(task: () => void) {
  function run() {
    clearTimeout(timer);
    waiting.delete(run);
    task();
  }
  const timer = setTimeout(run, LONGEST_TRANSITION_MS);
  waiting.add(run);
}

/** Every stack of pages reports the end of its transitions here. */
export const reportTransitionEnd = () => [...waiting].forEach((run) => run());
