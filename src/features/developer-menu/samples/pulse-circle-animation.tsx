import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressableScale } from '@/ui/buttons/pressable-scale';

import { WaveIndicator } from './wave-indicator';

type PulseCircleAnimationProps = { onPress?: () => void; containerStyle?: StyleProp<ViewStyle> };

/** A dot that draws the eye, laid over the corner of its parent. */
export const PulseCircleAnimation = ({ onPress, containerStyle }: PulseCircleAnimationProps) => (
  <View style={[styles.holder, containerStyle]}>
    <PressableScale accessibilityLabel={onPress && 'Pulse'} hitSlop={30} onPress={onPress}>
      <WaveIndicator />
    </PressableScale>
  </View>
);

const styles = StyleSheet.create({
  holder: { position: 'absolute', top: 0, left: 0, zIndex: 100, justifyContent: 'center' },
});
