import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The height of a box that lies over scrolling content, which needs as much room below or above it. */
export function useMeasuredHeight() {
  const [height, setHeight] = useState(0);
  return { height, onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height) };
}
