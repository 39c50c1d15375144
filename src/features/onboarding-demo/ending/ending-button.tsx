import { useEffect, useState } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  type WithSpringConfig,
  withTiming,
} from 'react-native-reanimated';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { useStyles } from '@/ui/use-styles';

import { createEndingStyles } from './ending-layout';

type EnteringButtonProps = { fadeDuration: number; spring: WithSpringConfig; onPress: () => void };

type EndingButtonProps = EnteringButtonProps & { /** In milliseconds. */ delay: number };

/**
 * Comes up from below once the scene has had its say. Until then nothing is there to press: a second tap on the button
 * of the scene before would leave this one unseen.
 */
export function EndingButton({ delay, ...props }: EndingButtonProps) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return isDue && <EnteringButton {...props} />;
}

const DROP = 30;

function EnteringButton({ fadeDuration, spring, onPress }: EnteringButtonProps) {
  const { styles } = useStyles(createEndingStyles);
  const offsetSv = useSharedValue(DROP);
  const opacitySv = useSharedValue(0);
  useEffect(() => {
    offsetSv.set(withSpring(0, { mass: 1, ...spring }));
    opacitySv.set(withTiming(1, { duration: fadeDuration }));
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
