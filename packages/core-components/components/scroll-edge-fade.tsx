import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useStyles } from '../hooks/use-styles';
import { palettes } from '../tokens/palettes';

type ScrollEdgeFadeProps = {
  /** "top" runs from the first colour at the bottom edge to the second at the top edge, "down" the other way. */
  fadeDirection?: 'top' | 'down';
  firstColor?: ColorValue;
  secondColor?: ColorValue;
  /** How far up the two colours of the gradient lie, from 0 to 1. */
  locations?: [number, number];
  style?: StyleProp<ViewStyle>;
};

/** Fills its parent, so that content that scrolls beneath it fades out. */
export const ScrollEdgeFade = memo(function ScrollEdgeFade({
  fadeDirection = 'top',
  firstColor = palettes.Gray[500],
  secondColor = 'transparent',
  locations,
  style,
}: ScrollEdgeFadeProps) {
  const { styles } = useStyles(createScrollEdgeFadeStyles);
  return (
    <LinearGradient
      colors={fadeDirection === 'top' ? [firstColor, secondColor] : [secondColor, firstColor]}
      locations={locations}
      start={BOTTOM}
      end={TOP}
      style={[styles.container, style]}
    />
  );
});
ScrollEdgeFade.displayName = 'ScrollEdgeFade';

const BOTTOM = { x: 0, y: 1 };
const TOP = { x: 0, y: 0 };

export const createScrollEdgeFadeStyles = () =>
  StyleSheet.create({ container: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
