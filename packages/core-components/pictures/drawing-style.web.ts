import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

/** As on a phone, a drawing keeps its size in a tight row and casts the shadow of its outline, not of its box. */
export function drawingStyle(style: StyleProp<ViewStyle>): ViewStyle[] {
  const { shadowColor, shadowOffset, shadowOpacity = 1, shadowRadius = 0, ...rest } = StyleSheet.flatten(style) ?? {};
  if (!shadowColor) return [rigid, rest];
  const { width = 0, height = 0 } = shadowOffset ?? {};
  const color = `color-mix(in srgb, ${String(shadowColor)} ${Number(shadowOpacity) * 100}%, transparent)`;
  return [rigid, { filter: `drop-shadow(${width}px ${height}px ${Number(shadowRadius)}px ${color})` }, rest];
}

const rigid = { flexShrink: 0 };
