import { addKeyboardListener, type KeyboardFrame } from '@corvane/platform/keyboard';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { SCREEN_HEIGHT } from '@/foundation/constants';

type PaddingOptions = {
  initialPadding?: number;
  /** What the page shows beside the content. */
  additionalHeight?: number;
  additionalPadding?: number;
  /** The window shrinks above the keyboard, so the padding can stay. */
  resizeMode?: boolean;
};

const USUAL_KEYBOARD_HEIGHT = 330;

/** Room under a page's content, so that the keyboard hides nothing of it. */
export function useHandleBottomPaddingOnKeyboardEvent({
  initialPadding = 0,
  additionalHeight = 0,
  additionalPadding = 0,
  resizeMode = false,
}: PaddingOptions = {}) {
  const [paddingBottom, setPaddingBottom] = useState(initialPadding);
  const contentHeight = useRef(0);
  const onChildrenLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    contentHeight.current = nativeEvent.layout.height;
  }, []);

  const makeRoom = useEffectEvent(({ height = USUAL_KEYBOARD_HEIGHT }: KeyboardFrame) => {
    const free = SCREEN_HEIGHT - height - additionalHeight - contentHeight.current;
    if (!resizeMode && free < 0) setPaddingBottom(initialPadding + additionalPadding - free);
  });
  const goBack = useEffectEvent(() => setPaddingBottom(initialPadding));

  useEffect(() => {
    const removers = [
      addKeyboardListener('will-show', (frame) => makeRoom(frame)),
      addKeyboardListener('did-show', (frame) => makeRoom(frame)),
      addKeyboardListener('will-hide', () => goBack()),
      addKeyboardListener('did-hide', () => goBack()),
    ];
    return () => removers.forEach((remove) => remove());
  }, []);

  return { paddingListStyle: { paddingBottom }, onChildrenLayout };
}
