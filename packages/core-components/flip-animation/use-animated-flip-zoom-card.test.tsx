import { act, renderHook } from '@testing-library/react';

import { useAnimatedFlipZoomCard } from './use-animated-flip-zoom-card';

const initialCardDimensions = { x: 24, y: 300, width: 160, height: 120 };
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/** A host that hides the card when a close has ended, as the real one does. */
function renderCard() {
  const events: string[] = [];
  const note = (event: string) => () => void events.push(event);
  const host = renderHook(
    ({ visible }) =>
      useAnimatedFlipZoomCard({
        visible,
        initialCardDimensions,
        hasFullscreenContent: true,
        onOpen: note('open'),
        onAnimationComplete: note('complete'),
        onCloseStart: note('close start'),
        onClose: () => {
          events.push('closed');
          host.rerender({ visible: false });
        },
      }),
    { initialProps: { visible: false } },
  );
  return { ...host, events, show: () => host.rerender({ visible: true }) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the card opens, closes and opens again in full', () => {
  const { events, result, show } = renderCard();

  for (const round of [1, 2]) {
    show();
    pass(1800);
    expect(result.current.isAnimationComplete).toBe(false);
    pass(300);
    expect(result.current).toMatchObject({ isAnimationComplete: true, showFullscreenContent: true });

    act(() => result.current.handleClose());
    act(() => result.current.handleClose());
    expect(result.current).toMatchObject({ isAnimationComplete: false, showFullscreenContent: true });
    pass(400);
    expect(result.current.showFullscreenContent).toBe(false);
    pass(1300);
    expect(events).toEqual(Array(round).fill(['open', 'complete', 'close start', 'closed']).flat());
  }
});

test('a close during the move never reports completion', () => {
  const { events, result, show } = renderCard();
  show();
  pass(300);
  act(() => result.current.handleClose());
  pass(5000);
  expect(events).toEqual(['open', 'close start', 'closed']);
  expect(result.current).toMatchObject({ isAnimationComplete: false, showFullscreenContent: false });
});
