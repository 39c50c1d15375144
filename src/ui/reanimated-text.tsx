import type { ComponentProps } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { useTextOnUiThread } from './use-text-on-ui-thread';

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

type ReanimatedTextProps = Omit<TextInputProps, 'style'> & {
  text: SharedValue<string>;
  animatedStyle?: ComponentProps<typeof AnimatedTextInput>['style'];
  style?: ComponentProps<typeof AnimatedTextInput>['style'];
};

/** A text that changes with an animation, a running counter for example. */
export function ReanimatedText({ text, animatedStyle, style = animatedStyle, ...props }: ReanimatedTextProps) {
  const textProps = useTextOnUiThread(text);
  return (
    <AnimatedTextInput
      {...textProps}
      editable={false}
      tabIndex={-1}
      underlineColorAndroid="transparent"
      {...props}
      style={[style, styles.text]}
    />
  );
}

const styles = StyleSheet.create({ text: { pointerEvents: 'none' } });
