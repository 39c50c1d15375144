import { Platform, type ViewProps } from 'react-native';

type KeyEvent = { key: string; preventDefault: () => void };
type Nudge = (direction: number) => void;

const DIRECTIONS: Record<string, number> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** For a control that goes up and down by steps: screen readers adjust it, and in a browser the arrow keys move it. */
export const getSliderProps = (nudge: Nudge): ViewProps => ({
  accessible: true,
  role: 'slider',
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => nudge(nativeEvent.actionName === 'increment' ? 1 : -1),
  ...getKeyProps(nudge),
});

const getKeyProps = (nudge: Nudge): object | false =>
  Platform.OS === 'web' && {
    tabIndex: 0,
    onKeyDown(event: KeyEvent) {
      const direction = DIRECTIONS[event.key];
      if (!direction) return;
      event.preventDefault();
      nudge(direction);
    },
  };
