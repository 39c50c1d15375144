import { type ColorValue, View } from 'react-native';

type IconPlaceholderProps = { color?: ColorValue; size?: number };

/** Shows where an icon would be, how large, and in what colour. */
export const IconPlaceholder = ({ color = '#000', size = 20 }: IconPlaceholderProps) => (
  <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color, opacity: 0.3 }} />
);
