import { Platform } from 'react-native';

type KeyEvent = { key: string; preventDefault: () => void };

const DIRECTIONS: Record<string, number> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** In a browser the arrow keys move a slider. */
export const getSliderKeyProps = (nudge: (direction: number) => void): object | false =>
  Platform.OS === 'web' && {
    tabIndex: 0,
    onKeyDown(event: KeyEvent) {
      const direction = DIRECTIONS[event.key];
      if (!direction) return;
      event.preventDefault();
      nudge(direction);
    },
  };
