import type { ReactNode } from 'react';
import {
  type Insets,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableHighlight,
  View,
  type ViewStyle,
} from 'react-native';

import { commonColor, type ColorScheme } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';

import { CorvaneText } from '../corvane-text';
import { useStyles } from '../use-styles';
import { HitArea } from './hit-area';

type SecondaryButtonProps = {
  text?: string;
  textType?: CorvaneTextType;
  textStyle?: StyleProp<TextStyle>;
  leftComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  colorScheme?: ColorScheme;
  onPress?: () => void;
  testID?: string;
  hitSlop?: Insets | number;
  accessibilityLabel?: string;
};

const TOUCH_MARGIN = { top: 10, bottom: 10 };

/** A text-only action, often under a primary button. */
export function SecondaryButton({
  text,
  textType = 'heading-16-semi-bold',
  textStyle,
  leftComponent,
  containerStyle,
  colorScheme,
  hitSlop = TOUCH_MARGIN,
  ...touchableProps
}: SecondaryButtonProps) {
  const { styles } = useStyles(createStyleSheet, colorScheme);
  return (
    <TouchableHighlight
      accessibilityRole="button"
      underlayColor={commonColor.transparent}
      hitSlop={hitSlop}
      {...touchableProps}
    >
      <View style={containerStyle}>
        <HitArea slop={hitSlop} />
        {leftComponent}
        {text && (
          <CorvaneText type={textType} style={[styles.text, textStyle]}>
            {text}
          </CorvaneText>
        )}
      </View>
    </TouchableHighlight>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({ text: { alignSelf: 'center', color: commonColor[colorScheme].text.secondary } });
