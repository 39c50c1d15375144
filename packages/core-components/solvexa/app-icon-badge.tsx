/*
 * Draws an app's icon at a given size, alone or in a row where each icon lies partly over the one
 * before.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { SOLVEXA_APP_ICONS, SOLVEXA_APPS, type SolvexaApp } from './solvexa-programme';

type AppIconBadgeProps = {
  app: SolvexaApp;
  size?: number;
  shape?: 'rounded' | 'circle';
  /**
   * Comes after the badge's own size and corners, so it can override them.
   */
  style?: StyleProp<ViewStyle>;
};

export const AppIconBadge = memo(function AppIconBadge({
  app,
  size = 60,
  shape = 'rounded',
  style,
}: AppIconBadgeProps) {
  // Grows with the size: at 60 the corners are 14.4, or 30 for a circle. The wrapper and the image
  // both need it, the one for its outline and the other to clip the picture.
  const borderRadius = size * (shape === 'circle' ? 0.5 : 0.24);
  return (
    <View style={[{ width: size, height: size, borderRadius }, style]}>
      <Image source={SOLVEXA_APP_ICONS[app]} accessibilityLabel="" style={{ flex: 1, borderRadius }} />
    </View>
  );
});
AppIconBadge.displayName = 'AppIconBadge';

/**
 * The overlap is a negative margin, so three icons of 60 with an overlap of 6 take 60 + 54 + 54 =
 * 168.
 */
type AppIconRowProps = {
  size: number;
  /** How far each icon lies over the one before. */
  overlap: number;
  /** Of each icon but the first, in their order. */
  shadows?: ViewStyle[];
};

/** The programme's three apps. */
export const AppIconRow = ({ size, overlap, shadows = [] }: AppIconRowProps) => (
  <View style={styles.row}>
    {SOLVEXA_APPS.map((app, index) => (
      <AppIconBadge
        key={app}
        app={app}
        size={size}
        shape="circle"
        style={index > 0 && [{ marginLeft: -overlap }, shadows[index - 1]]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
