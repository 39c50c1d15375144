import { type ComponentProps, memo, useState } from 'react';
import Animated, { SlideInUp } from 'react-native-reanimated';

import type { ThemeName } from '../../../tokens/palettes';
import { type CoreChoice, CoreChoiceButton } from './core-choice-button';

/** After this many milliseconds a box has come to rest. */
export const SPRING_SETTLE_TIME = 700;

type CoreAnimatedChoiceBoxProps = {
  choice: Omit<CoreChoice, 'order'>;
  index: number;
  totalChoices: number;
  /** Milliseconds from one answer to the next; the last one comes first. */
  staggerDelay: number;
  wrapperStyle?: ComponentProps<typeof Animated.View>['style'];
  buttonStyle?: ComponentProps<typeof CoreChoiceButton>['style'];
  theme?: ThemeName;
};

/** An answer that falls into its place. It can't be chosen. */
export const CoreAnimatedChoiceBox = memo(function CoreAnimatedChoiceBox({
  choice,
  index,
  totalChoices,
  staggerDelay,
  wrapperStyle,
  buttonStyle,
  theme,
}: CoreAnimatedChoiceBoxProps) {
  const [fallIn] = useState(() =>
    SlideInUp.delay((totalChoices - 1 - index) * staggerDelay)
      .springify()
      .damping(28)
      .stiffness(70),
  );
  return (
    <Animated.View entering={fallIn} style={wrapperStyle}>
      <CoreChoiceButton
        choice={{ ...choice, order: 0 }}
        onPress={NO_OP_CHOICE_PRESS}
        style={buttonStyle}
        theme={theme}
      />
    </Animated.View>
  );
});
CoreAnimatedChoiceBox.displayName = 'CoreAnimatedChoiceBox';

const NO_OP_CHOICE_PRESS = () => {};
