import type { StyleProp, ViewStyle } from 'react-native';

export const drawingStyle = (style: StyleProp<ViewStyle>) => style;
