/*
 * Lays out a sheet-like screen as a column: a header row, a content area and an optional
 * full-width button. The colour mode is bound into a memoized style factory, and useStyles turns
 * that factory and the theme into the styles. Container and content fill the height unless
 * dynamicHeight lets both shrink to what they hold.
 */
import { type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { useCoreConfig } from '../../provider/core-context';
import { type ColorMode, palettes, type ThemeName } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import type { CoreTextVariant } from '../../tokens/typography';
import { ElevatedButton } from '../buttons/elevated-button';
import { CoreText } from '../core-text';

type BottomSheetOpenScreenTemplateProps = {
  title: string;
  children?: ReactNode;
  /**
   * Without it the button's whole box is left out, and with it the padding for the bottom inset.
   */
  primaryButton?: { label: string; onPress: () => void; disabled?: boolean };
  /**
   * A missing side button leaves no empty box behind, so the title takes over its room.
   */
  leftButton?: ReactNode;
  rightButton?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  titleVariant?: CoreTextVariant;
  /**
   * Reaches the styles, the title and the main button. The screen's background follows the colour
   * mode instead.
   */
  theme?: ThemeName;
  /** As high as its content, instead of filling the height. */
  dynamicHeight?: boolean;
};

/** A screen that looks like an open sheet: a title between two buttons, the content, and the main button below. */
export function BottomSheetOpenScreenTemplate({
  title,
  children,
  primaryButton,
  leftButton,
  rightButton,
  containerStyle,
  contentStyle,
  titleStyle,
  titleVariant = 'heading/20-bold',
  theme = 'default',
  dynamicHeight = false,
}: BottomSheetOpenScreenTemplateProps) {
  const { colorMode } = useCoreConfig();
  // The factory takes the style context alone, so the colour mode comes in through this closure.
  // Its identity changes only with the mode, which keeps useStyles from getting a new function on
  // each render.
  const createStyles = useMemo(
    () => (context: StyleContext) => createBottomSheetOpenScreenTemplateStyles(context, { colorMode }),
    [colorMode],
  );
  const { styles } = useStyles(createStyles, theme);

  // Order matters in these style arrays: the dynamic height has to follow the base style to
  // replace its `flex: 1`, and the caller's style comes last so that it can override both.
  return (
    <View style={[styles.container, dynamicHeight && styles.containerDynamicHeight, containerStyle]}>
      <View style={styles.headerContainer}>
        {!!leftButton && <View style={styles.headerLeft}>{leftButton}</View>}
        <CoreText role="heading" variant={titleVariant} style={[styles.headerTitle, titleStyle]} theme={theme}>
          {title}
        </CoreText>
        {!!rightButton && <View style={styles.headerRight}>{rightButton}</View>}
      </View>
      <View style={[styles.childrenContainer, dynamicHeight && styles.childrenContainerDynamicHeight, contentStyle]}>
        {children}
      </View>
      {primaryButton && (
        <View style={styles.buttonContainer}>
          <ElevatedButton isFullWidth onPress={primaryButton.onPress} disabled={primaryButton.disabled} theme={theme}>
            {primaryButton.label}
          </ElevatedButton>
        </View>
      )}
    </View>
  );
}
BottomSheetOpenScreenTemplate.displayName = 'BottomSheetOpenScreenTemplate';

/**
 * The background is the dark gray only for the mode "dark"; a missing mode gives the light one.
 * The button's bottom padding is the larger of inset and spacing-16, not their sum: an inset of 34
 * gives 34, and an inset of 0 gives the token's value. In the header the title has the flexible
 * width, while each side box keeps at least 40.
 */
export const createBottomSheetOpenScreenTemplateStyles = (
  { colors, insets }: StyleContext,
  { colorMode }: { colorMode?: ColorMode },
) =>
  StyleSheet.create({
    container: {
      flex: 1,
      gap: spacing['spacing-24'],
      paddingTop: spacing['spacing-12'],
      paddingHorizontal: spacing['spacing-24'],
      borderTopLeftRadius: radius['radius-extra-rounded'],
      borderTopRightRadius: radius['radius-extra-rounded'],
      backgroundColor: palettes.Gray[colorMode === 'dark' ? 1000 : 100],
    },
    // In a browser "flex: 0" alone would shrink the box to nothing.
    containerDynamicHeight: { flex: 0, flexBasis: 'auto' },
    headerContainer: {
      minHeight: 40,
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      gap: spacing['spacing-8'],
    },
    headerLeft: { minWidth: 40, alignItems: 'flex-start' },
    headerTitle: { flex: 1, textAlign: 'left', color: colors.text.primary },
    headerRight: { minWidth: 40, alignItems: 'flex-end' },
    childrenContainer: { flex: 1, overflow: 'visible' },
    childrenContainerDynamicHeight: { flex: 0, flexBasis: 'auto' },
    buttonContainer: { paddingBottom: Math.max(insets.bottom, spacing['spacing-16']) },
  });
