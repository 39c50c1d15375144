import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useStyles } from '@/ui/use-styles';

import { BOTTOM_VIEW_GRADIENT_COLORS } from './scene-layout';

type BottomGradientProps = {
  /** Down to where the content shines through, from 0 at the top to 1 at the bottom. */
  opaqueFrom?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Holds the controls at a scene's foot; the content behind them fades into the background. */
export function BottomGradient({ opaqueFrom = 0.5, ...props }: BottomGradientProps) {
  const { colorScheme } = useStyles();
  const [opaque, transparent] = BOTTOM_VIEW_GRADIENT_COLORS[colorScheme];
  return (
    <LinearGradient
      // A browser takes no more than the direction from the two points.
      colors={[opaque, opaque, transparent]}
      locations={[0, 1 - opaqueFrom, 1]}
      start={{ x: 0, y: 1 }}
      end={{ x: 0, y: 0 }}
      {...props}
    />
  );
}
