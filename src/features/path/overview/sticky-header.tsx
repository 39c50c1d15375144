import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { ROOT_TOP_BAR_HEIGHT } from '@/foundation/constants';
import { allColors } from '@/theme/all-colors';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { BackButton } from './back-button';

type AnimatedStyle = ComponentProps<typeof Animated.View>['style'];

type StickyHeaderProps = {
  storyTitle: string;
  pathName: string;
  onBackPress: () => void;
  /** Of the two texts. */
  animatedStyle: AnimatedStyle;
  /** Of the line below the bar. */
  borderAnimatedStyle: AnimatedStyle;
};

export const STICKY_HEADER_HEIGHT = ROOT_TOP_BAR_HEIGHT + spacing.xs;

export const TOP_ROW = {
  flexDirection: 'row',
  alignItems: 'center',
  height: STICKY_HEADER_HEIGHT,
  paddingBottom: spacing.xs,
  paddingHorizontal: spacing.m,
} as const;

/** The bar over the path. It says where the reader is once the path's own title has gone. */
export function StickyHeader({
  storyTitle,
  pathName,
  onBackPress,
  animatedStyle,
  borderAnimatedStyle,
}: StickyHeaderProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <BackButton onPress={onBackPress} />
        <Animated.View style={[styles.texts, animatedStyle]}>
          <CorvaneText type="heading-18-semi-bold" numberOfLines={1} {...LIMITED_GROWTH} style={styles.story}>
            {storyTitle}
          </CorvaneText>
          <CorvaneText type="body-16-regular" numberOfLines={1} {...LIMITED_GROWTH} style={styles.path}>
            {pathName}
          </CorvaneText>
        </Animated.View>
      </View>
      <Animated.View style={[styles.line, borderAnimatedStyle]} />
    </View>
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      zIndex: 1000,
      paddingTop: insets.top,
      backgroundColor: commonColor.white,
    },
    row: { ...TOP_ROW, gap: spacing.s },
    texts: { flex: 1, justifyContent: 'center' },
    story: { marginBottom: 2, lineHeight: 20, color: allColors.gray[1000] },
    path: { lineHeight: 18, color: allColors.gray[1000], opacity: 0.75 },
    line: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: 1,
      backgroundColor: commonColor.light.surfaces.underground,
    },
  });
