import { useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  type WithSpringConfig,
  withTiming,
} from 'react-native-reanimated';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { useStyles } from '@/ui/use-styles';

import { createEndingStyles } from './ending-layout';

type EndingButtonProps = {
  /** In milliseconds. */
  delay: number;
  fadeDuration: number;
  spring: WithSpringConfig;
  onPress: () => void;
};

const DROP = 30;

/** Comes up from below once the scene has had its say. */
export function EndingButton({ delay, fadeDuration, spring, onPress }: EndingButtonProps) {
  const { styles } = useStyles(createEndingStyles);
  const offsetSv = useSharedValue(DROP);
  const opacitySv = useSharedValue(0);
  useEffect(() => {
    offsetSv.set(withDelay(delay, withSpring(0, { mass: 1, ...spring })));
    opacitySv.set(withDelay(delay, withTiming(1, { duration: fadeDuration })));
    // oxlint-disable-next-line react/exhaustive-deps -- it enters once
  }, []);
  const entranceStyle = useAnimatedStyle(() => ({
    opacity: opacitySv.value,
    transform: [{ translateY: offsetSv.value }],
  }));
  return (
    <Animated.View style={[styles.footer, entranceStyle]}>
      <PrimaryButton
        widthType="auto"
        text={ACTIONS_STRINGS.continue.toLocaleUpperCase()}
        onPress={() => {
          AppVibrations.triggerMediumVibration();
          onPress();
        }}
      />
    </Animated.View>
  );
}
