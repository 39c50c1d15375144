import { type StyleProp, View, type ViewStyle } from 'react-native';

import { commonColor } from '@/theme/common-color';
import { useStyles } from '@/ui/use-styles';

export function Divider({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colorScheme } = useStyles();
  return (
    <View
      style={[{ width: '100%', height: 1, backgroundColor: commonColor[colorScheme].surfaces.underground }, style]}
    />
  );
}
