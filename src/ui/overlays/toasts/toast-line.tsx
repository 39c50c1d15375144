import { useLiveMessage } from '@corvane/platform/use-live-message';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

type ToastLineProps = {
  icon?: ReactNode;
  /** Free room before the icon. */
  indent?: number;
  /** Between icon and text. */
  gap: number;
  textStyle?: StyleProp<TextStyle>;
  text?: string;
  /** Follows the text. */
  boldText?: string;
};

/** What a toast says, after its icon. */
export function ToastLine({ icon, indent, gap, textStyle, text = '', boldText = '' }: ToastLineProps) {
  const { styles } = useStyles(createStyleSheet);
  const live = useLiveMessage(text + boldText);
  return (
    <View {...live} style={[styles.line, { paddingLeft: indent }]}>
      {icon}
      <CorvaneText type="body-16-regular" style={[styles.text, { marginLeft: gap }, textStyle]}>
        {text}
        {Boolean(boldText) && <CorvaneText type="body-16-semi-bold">{boldText}</CorvaneText>}
      </CorvaneText>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    line: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
    text: { flexShrink: 1, color: commonColor[colorScheme].text.primary },
  });
