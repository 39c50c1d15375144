import { memo } from 'react';
import { ActivityIndicator, type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { LOADING_INDICATOR_CONSTANTS } from '@/foundation/constants';
import { COMMON_STRINGS } from '@/texts/common-strings';
import type { ColorScheme } from '@/theme/common-color';

export { LOADING_INDICATOR_CONSTANTS };

export type LoadingIndicatorProps = {
  isLoading?: boolean;
  /** The platform's own colour when absent. */
  indicatorColor?: ColorValue;
  indicatorSize?: number;
  /** Without effect, like `colorScheme`: the platform draws its spinner as it likes. */
  indicatorWidth?: number;
  colorScheme?: ColorScheme;
  style?: StyleProp<ViewStyle>;
};

/** Keeps its room when nothing loads, so that the layout does not jump. */
export const LoadingIndicator = memo(function LoadingIndicator({
  isLoading = false,
  indicatorColor,
  indicatorSize = LOADING_INDICATOR_CONSTANTS.size,
  style,
}: LoadingIndicatorProps) {
  return (
    <View style={[styles.box, { width: indicatorSize, height: indicatorSize }, style]}>
      {isLoading && <ActivityIndicator accessibilityLabel={COMMON_STRINGS.loading} color={indicatorColor} />}
    </View>
  );
});

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center', alignSelf: 'center' } });
