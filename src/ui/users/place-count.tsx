import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';

import { CorvaneText } from '../corvane-text';
import { useStyles } from '../use-styles';

type PlaceCountProps = {
  place: number | string;
  style?: StyleProp<ViewStyle>;
  innerCircleStyle?: StyleProp<ViewStyle>;
  outerCircleStyle?: StyleProp<ViewStyle>;
};

/** A rank, to lie over a photo. */
export function PlaceCount({ place, style, innerCircleStyle, outerCircleStyle }: PlaceCountProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={[styles.badge, style]}>
      <View style={[styles.outerCircle, outerCircleStyle]}>
        <View style={[styles.innerCircle, innerCircleStyle]}>
          <CorvaneText type="body-16-semi-bold" allowFontScaling={false} disableFontScale style={styles.place}>
            {place}
          </CorvaneText>
        </View>
      </View>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  const circle = { borderRadius: 24, alignItems: 'center', justifyContent: 'center' } as const;
  return StyleSheet.create({
    badge: { zIndex: 1 },
    outerCircle: { ...circle, width: 28, height: 28, backgroundColor: surfaces.background },
    innerCircle: { ...circle, width: 24, height: 24, backgroundColor: text.primary },
    place: { lineHeight: 20, color: text.inverted },
  });
};
