import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ACTIVE_OPACITY } from '@/foundation/constants';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { HitArea } from '@/ui/buttons/hit-area';
import { useStyles } from '@/ui/use-styles';

type HeaderCounterProps = { icon: ReactNode; children: ReactNode; accessibilityLabel: string; onPress: () => void };

/** An icon with a soft glow and what there is of it. */
export function HeaderCounter({ icon, children, accessibilityLabel, onPress }: HeaderCounterProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      activeOpacity={ACTIVE_OPACITY}
      hitSlop={10}
      onPress={onPress}
      style={styles.counter}
    >
      <HitArea slop={10} />
      <View style={styles.icon}>{icon}</View>
      {children}
    </TouchableOpacity>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    counter: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    icon: { filter: `drop-shadow(0px 0px 3.84px ${hexToRgba(commonColor[colorScheme].text.primary, 0.15)})` },
  });
