/** Pages change without a transition here, and no stack reports one. */
export function afterTransitions(task: () => void) {
  const timer = setTimeout(task, 50);
  return () => clearTimeout(timer);
}

export const reportTransitionEnd = () => {};
