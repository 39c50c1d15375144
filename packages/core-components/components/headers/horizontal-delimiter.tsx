import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import { palettes } from '../../tokens/palettes';
import { radius } from '../../tokens/spacing';

export const HorizontalDelimiter = memo(function HorizontalDelimiter({ style }: { style?: StyleProp<ViewStyle> }) {
  const { styles } = useStyles(createHorizontalDelimiterStyles);
  return <View style={[styles.line, style]} />;
});
HorizontalDelimiter.displayName = 'HorizontalDelimiter';

export const createHorizontalDelimiterStyles = () =>
  StyleSheet.create({
    line: {
      width: '100%',
      height: 2,
      backgroundColor: palettes.Gray[200],
      borderRadius: radius['radius-extra-rounded'],
    },
  });
