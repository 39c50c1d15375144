import { Platform } from 'react-native';

type KeyEvent = { key: string; repeat: boolean; preventDefault: () => void };

/** Switches and boxes answer to the space bar; in a browser the toolkit knows that only of buttons. */
export const getSpaceKeyProps = (onPress?: () => void): object | false =>
  Platform.OS === 'web' && {
    onKeyDown(event: KeyEvent) {
      if (event.key !== ' ') return;
      event.preventDefault();
      if (!event.repeat) onPress?.();
    },
  };
