import { useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { SCREEN_HEADER_MARGIN, screenWidth } from '@/foundation/constants';
import { spacing } from '@/theme/spacing';

import { clampScroll } from '../scroll/clamp-scroll';
import { createSeparatorSheet, SEPARATOR_FADE_DISTANCE } from '../scroll/separator-style';
import { useStyles } from '../use-styles';
import { TopbarTitle } from './topbar-parts';
import { GENERIC_FADE_IN_TOPBAR_HEIGHT, type TopbarVariantProps } from './topbar-props';

/** "Personal Information" has to fit. */
const TITLE_TYPE = screenWidth < 360 ? 'heading-20-extra-bold' : 'heading-24-extra-bold';

/** "separator": part of the page, with a line that shows once the page has scrolled. */
export function GenericFixedAnimatedTopbar({
  leftIcon,
  title,
  titleComponent,
  rightComponent,
  bottomComponent,
  scrollY,
  containerStyle,
  titleStyle,
  separatorStyle,
}: TopbarVariantProps) {
  const { styles: separator } = useStyles(createSeparatorSheet);
  const opacity = useMemo(() => (scrollY ? clampScroll(scrollY, [0, SEPARATOR_FADE_DISTANCE], [0, 1]) : 0), [scrollY]);
  return (
    <View style={[styles.bar, containerStyle]}>
      <View style={[styles.row, titleStyle]}>
        {leftIcon && <View style={styles.left}>{leftIcon}</View>}
        <TopbarTitle {...{ title, titleComponent }} type={TITLE_TYPE} style={styles.title} />
        {rightComponent && <View style={styles.right}>{rightComponent}</View>}
      </View>
      {bottomComponent}
      <Animated.View style={[separator.line, { opacity }, separatorStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 10, height: GENERIC_FADE_IN_TOPBAR_HEIGHT, paddingTop: SCREEN_HEADER_MARGIN },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.s,
    paddingTop: spacing.xl,
    paddingBottom: spacing.xs,
  },
  left: { marginRight: spacing.xs },
  title: { flexShrink: 1, marginRight: spacing.xxl },
  right: { position: 'absolute', right: spacing.m },
});
