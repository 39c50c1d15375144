import { dropClickAfterDrag } from './end-of-drag';

/** In pixels. Less is a click of an unsteady hand. */
const LEAST_SWIPE = 10;
/** A row that is let go moves on as far as it would in this time. */
const COAST_MS = 250;
/** A hand that has rested for so long gives the row no push. */
const REST_MS = 100;

/** Browsers let only fingers swipe a row of cards, and a mouse that drags a picture takes nothing but the picture. */
export function letMouseActAsFinger() {
  window.addEventListener('dragstart', (event) => event.preventDefault());
  window.addEventListener('pointerdown', (down) => {
    const row = down.pointerType === 'mouse' && down.button === 0 && down.composedPath().find(isRow);
    if (row) followMouse(row, down);
  });
}

const isRow = (part: EventTarget): part is HTMLElement =>
  part instanceof HTMLElement && part.scrollWidth > part.clientWidth && getComputedStyle(part).overflowX === 'auto';

function followMouse(row: HTMLElement, down: PointerEvent) {
  const { scrollSnapType } = row.style;
  const press = new AbortController();
  let latest = down;
  let speed = 0;

  function follow(move: PointerEvent) {
    const step = latest.clientX - move.clientX;
    if (latest === down) {
      if (Math.abs(step) < LEAST_SWIPE) return;
      dropClickAfterDrag();
    }
    speed = step / Math.max(1, move.timeStamp - latest.timeStamp);
    latest = move;
    row.style.scrollSnapType = 'none';
    row.scrollLeft += step;
  }

  function letGo(up: PointerEvent) {
    press.abort();
    if (latest === down) return;
    const place = row.scrollLeft;
    const push = up.timeStamp - latest.timeStamp < REST_MS ? speed * COAST_MS : 0;
    // Only the browser knows where the row may come to rest, and it would jump there.
    row.style.scrollSnapType = scrollSnapType;
    row.scrollLeft = place + push;
    const rest = row.scrollLeft;
    row.style.scrollSnapType = 'none';
    row.scrollLeft = place;
    // `scrollTo` is the toolkit's own here.
    row.scroll({ left: rest, behavior: 'smooth' });
    row.style.scrollSnapType = scrollSnapType;
  }

  window.addEventListener('pointermove', follow, { signal: press.signal });
  for (const end of ['pointerup', 'pointercancel'] as const)
    window.addEventListener(end, letGo, { signal: press.signal });
}
