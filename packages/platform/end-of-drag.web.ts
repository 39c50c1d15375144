const drop = (event: Event) => event.stopPropagation();

/** Called while something is dragged. A browser would take the end of it for a click on what lay there at the start. */
export function dropClickAfterDrag() {
  const ending = new AbortController();
  const stop = () => setTimeout(() => ending.abort());
  window.addEventListener('click', drop, { capture: true, signal: ending.signal });
  for (const end of ['pointerup', 'pointercancel'])
    window.addEventListener(end, stop, { capture: true, signal: ending.signal });
}
