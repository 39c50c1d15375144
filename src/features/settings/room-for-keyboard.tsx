import { addKeyboardListener, type KeyboardFrame } from '@corvane/platform/keyboard';
import { type ComponentRef, type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { type ScrollView, TextInput, View } from 'react-native';

import { getLift } from '@/ui/sticky-keyboard-accessory';
import { useClosePage } from '@/ui/use-close-page';

type RoomForKeyboardProps = { scrollView: RefObject<ComponentRef<typeof ScrollView> | null> };

/**
 * The end of a page's content on Android, where the keyboard lies over the page. A drag would close the keyboard, so a
 * field that it hides comes into sight by itself.
 */
export function RoomForKeyboard({ scrollView }: RoomForKeyboardProps) {
  const { isOnTop } = useClosePage();
  const [room, setRoom] = useState({ height: 0, hidesField: false });

  const makeRoom = useEffectEvent((frame: KeyboardFrame) => {
    const field = TextInput.State.currentlyFocusedInput();
    if (!field || !isOnTop()) return;
    scrollView.current?.measureInWindow((_x, pageTop, _width, pageHeight) => {
      const pageBottom = pageTop + pageHeight;
      const height = getLift(frame, pageBottom);
      field.measureInWindow((_fieldX, fieldTop, _fieldWidth, fieldHeight) =>
        setRoom({ height, hidesField: fieldTop + fieldHeight > pageBottom - height }),
      );
    });
  });
  useEffect(() => {
    const removers = [
      addKeyboardListener('did-show', (frame) => makeRoom(frame)),
      addKeyboardListener('did-hide', () => setRoom({ height: 0, hidesField: false })),
    ];
    return () => removers.forEach((remove) => remove());
  }, []);

  if (room.height === 0) return null;
  return (
    <View
      onLayout={room.hidesField ? () => scrollView.current?.scrollToEnd() : undefined}
      style={{ height: room.height }}
    />
  );
}
