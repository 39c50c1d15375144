import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { ArrowRightSvg } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/constants';
import { navigateToStreakWidgetDrawerPage } from '@/navigation/page-openers';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { borderRadius } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

const { keepEyeOnStreak, addWidgetToHome } = COMMON_STRINGS.streakWidget;

/** Invites to put the streak on the phone's home screen. */
export function StreakWidgetBanner({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const color = commonColor[colorScheme].streak.active.text;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={1}
      onPress={() => void navigateToStreakWidgetDrawerPage()}
      style={[styles.banner, containerStyle]}
    >
      <ImageWrapper source={colorScheme === 'light' ? LIGHT : DARK} contentFit="contain" style={styles.picture} />
      <View style={styles.column}>
        <CorvaneText type="body-16-semi-bold" style={styles.title}>
          {keepEyeOnStreak}
        </CorvaneText>
        <CorvaneText type="subtext-14-semi-bold" style={styles.description}>
          {addWidgetToHome}
        </CorvaneText>
        <View style={styles.button}>
          <ArrowRightSvg width={18} height={18} fill={color} />
          <CorvaneText type="heading-16-semi-bold" style={{ fontSize: scaleToFontSettings(14), color }}>
            {COMMON_STRINGS.seeHow}
          </CorvaneText>
        </View>
      </View>
    </TouchableOpacity>
  );
}

const LIGHT = require('../../../../assets/assets/streak-widget-image-light.webp');
const DARK = require('../../../../assets/assets/streak-widget-image.webp');

/** A narrow screen keeps room for the texts. */
const PICTURE = Math.min(200, screenWidth - 190);

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { streak, text } = commonColor[colorScheme];
  return StyleSheet.create({
    banner: {
      flexDirection: 'row',
      gap: 8,
      height: 168,
      paddingTop: 16,
      paddingHorizontal: 12,
      borderRadius: borderRadius.medium,
      backgroundColor: streak.active.background,
      overflow: 'hidden',
    },
    // Its lower edge lies below the banner's.
    picture: { alignSelf: 'flex-end', width: PICTURE, height: PICTURE, marginBottom: -0.24 * PICTURE },
    column: { flex: 1, gap: 8, alignItems: 'flex-start', justifyContent: 'center' },
    title: { lineHeight: scaleToFontSettings(19), color: text.primary },
    description: { lineHeight: scaleToFontSettings(17), color: text.secondary },
    button: { flexDirection: 'row', gap: 8, alignItems: 'center', justifyContent: 'center' },
  });
};
