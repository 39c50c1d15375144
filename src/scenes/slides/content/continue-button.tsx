import { useSinglePress } from '@corvane/core-components/hooks/use-single-press';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  FadeInRight,
  FadeOutLeft,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { fadeOutVolume } from '@/audio/narration/narration-volume';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius } from '@/theme/spacing';
import { PRIMARY_BUTTON_HEIGHT, SCREEN_DIMENSION_SIZE_TYPE } from '@/ui/buttons/page-paddings';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { ExitingView } from '../exiting-view';

const EXIT_DURATION = 2100;

/** Both texts have to stand between the two round buttons. */
const LABEL = {
  type: SCREEN_DIMENSION_SIZE_TYPE === 'small' ? 'heading-16-extra-bold' : 'heading-20-extra-bold',
  numberOfLines: 1,
  ...LIMITED_GROWTH,
} as const;

type ContinueButtonProps = {
  /** Seconds until it presses itself, while a countdown runs. */
  count?: number;
  /** Fills up while the slide's picture plays its end. */
  isExiting: boolean;
  onPress: () => void;
};

export function ContinueButton({ count, isExiting, onPress }: ContinueButtonProps) {
  const { styles } = useStyles(createStyleSheet);
  const onDebouncedPress = useSinglePress(onPress, { cooldownMs: 600 });
  return (
    <PressableScale
      accessibilityLabel={ACTIONS_STRINGS.continue}
      disabled={isExiting}
      onPress={onDebouncedPress}
      style={styles.button}
    >
      {isExiting && <ExitFill />}
      <CorvaneText {...LABEL} style={styles.label}>
        {ACTIONS_STRINGS.continue.toLocaleUpperCase()}
      </CorvaneText>
      {count !== undefined && (
        <ExitingView entering={FadeInRight} exiting={FadeOutLeft}>
          <CorvaneText {...LABEL} style={styles.count}>
            {PAGES_STRINGS['bv.StoryPage'].countdown.secondsLeft(count)}
          </CorvaneText>
        </ExitingView>
      )}
    </PressableScale>
  );
}

/** The voice fades away meanwhile. */
function ExitFill() {
  const { styles } = useStyles(createStyleSheet);
  const progressHeightSv = useSharedValue(0);
  useEffect(() => {
    progressHeightSv.set(withTiming(100, { duration: EXIT_DURATION, easing: Easing.linear }));
    fadeOutVolume({ value: 0, duration: EXIT_DURATION });
  }, [progressHeightSv]);
  const fillStyle = useAnimatedStyle(() => ({ height: `${progressHeightSv.value}%` }));
  return (
    <View style={styles.exit}>
      <Animated.View style={[styles.exitFill, fillStyle]} />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    button: {
      height: PRIMARY_BUTTON_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 3,
      borderRadius: borderRadius.large,
      backgroundColor: text.primary,
      overflow: 'hidden',
    },
    label: { color: text.inverted },
    count: { color: text.disabled },
    exit: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      left: 0,
      justifyContent: 'flex-end',
      backgroundColor: text.disabled,
    },
    exitFill: { backgroundColor: text.primary },
  });
};
