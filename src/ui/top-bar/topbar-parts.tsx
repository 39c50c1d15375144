import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { commonColor } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';

import { CorvaneText, LIMITED_GROWTH } from '../corvane-text';
import { useStyles } from '../use-styles';
import { TOPBAR_CONTENT_MARGIN, type TopbarVariantProps } from './topbar-props';

type TopbarTitleProps = Pick<TopbarVariantProps, 'title' | 'titleComponent'> & {
  type: CorvaneTextType;
  style?: StyleProp<TextStyle>;
};

export function TopbarTitle({ title, titleComponent, type, style }: TopbarTitleProps) {
  const { colorScheme } = useStyles();
  if (titleComponent || !title) return titleComponent;
  return (
    <CorvaneText
      type={type}
      numberOfLines={1}
      {...LIMITED_GROWTH}
      adjustsFontSizeToFit
      role="heading"
      style={[{ color: commonColor[colorScheme].text.primary }, style]}
    >
      {title}
    </CorvaneText>
  );
}

/** The two buttons, which stay where they are while the layer behind them moves. */
export const TopbarRow = ({ leftIcon, rightComponent }: { leftIcon?: ReactNode; rightComponent?: ReactNode }) => (
  <View style={styles.row}>
    <View>{leftIcon}</View>
    {rightComponent}
  </View>
);

const styles = StyleSheet.create({
  row: {
    zIndex: 3,
    elevation: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: TOPBAR_CONTENT_MARGIN,
    marginHorizontal: 16,
  },
});
