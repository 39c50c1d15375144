import { type SharedValue, useAnimatedProps } from 'react-native-reanimated';

/** Props for an animated text field that shows a shared text, without a render at each change. */
export function useTextOnUiThread(text: SharedValue<string>) {
  const animatedProps = useAnimatedProps(() => ({
    text: text.value, // no prop of React Native's field, but what its native side draws
    defaultValue: text.value,
    placeholder: text.value,
  }));
  return { animatedProps };
}
