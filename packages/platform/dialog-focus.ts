import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** A phone's screen reader follows to a new page by itself, and back again. */
export const moveFocusInto = (_dialog: ComponentRef<typeof View> | null) => () => {};
