import { memo, type ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../hooks/use-styles';
import { createFloatingShadow } from '../tokens/elevation';
import type { ThemeName } from '../tokens/palettes';
import { radius, spacing } from '../tokens/spacing';
import { ElevatedButton, type ElevatedButtonProps } from './buttons/elevated-button';
import { ScrollEdgeFade } from './scroll-edge-fade';

export type BottomBarCTAButtonConfig = Pick<
  ElevatedButtonProps,
  'onPress' | 'disabled' | 'icon' | 'textStyle' | 'containerStyle' | 'shadowColor' | 'pressableStyle' | 'disabledStyle'
> &
  ({ label: ReactNode } | { label?: undefined; /** What an icon alone stands for. */ 'aria-label': string });

type BottomBarCTAProps = {
  /** "simple" shows the buttons alone, without the raised surface and its content. */
  variant?: 'simple' | 'context';
  primaryButton: BottomBarCTAButtonConfig;
  secondaryButton?: BottomBarCTAButtonConfig;
  content?: ReactNode;
  theme?: ThemeName;
  scrollEdgeFadeColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  contextSurfaceContainerStyle?: StyleProp<ViewStyle>;
  /** Below everything else. */
  textLink?: ReactNode;
};

/** The main action of a page, at its bottom edge. The page keeps room for it below its own content. */
export const BottomBarCTA = memo(function BottomBarCTA({
  variant = 'context',
  primaryButton,
  secondaryButton,
  content,
  theme,
  scrollEdgeFadeColor,
  style,
  contextSurfaceContainerStyle,
  textLink,
}: BottomBarCTAProps) {
  const { styles } = useStyles(createBottomBarCTAStyles, theme);
  const buttons = (
    <View style={styles.buttonsRow}>
      <View style={styles.primaryButtonWrapper}>
        <BarButton {...primaryButton} theme={theme} isFullWidth />
      </View>
      {secondaryButton && <BarButton {...secondaryButton} theme={theme} variant="secondary" />}
    </View>
  );

  return (
    <View style={[styles.outerContainer, style]}>
      <ScrollEdgeFade firstColor={scrollEdgeFadeColor} />
      <View style={styles.contentContainer}>
        {variant === 'simple' ? (
          buttons
        ) : (
          <View style={[styles.contextSurfaceContainer, contextSurfaceContainerStyle]}>
            {content}
            {buttons}
          </View>
        )}
        {!!textLink && <View style={styles.textLinkContainer}>{textLink}</View>}
      </View>
    </View>
  );
});
BottomBarCTA.displayName = 'BottomBarCTA';

type BarButtonProps = BottomBarCTAButtonConfig & Pick<ElevatedButtonProps, 'theme' | 'variant' | 'isFullWidth'>;

const BarButton = ({ label, ...buttonProps }: BarButtonProps) => (
  <ElevatedButton {...buttonProps}>{label}</ElevatedButton>
);

export const createBottomBarCTAStyles = ({ colors, insets }: StyleContext) =>
  StyleSheet.create({
    // What scrolls beneath the fade can still be touched.
    outerContainer: { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'box-none' },
    contentContainer: {
      paddingHorizontal: spacing['screen-padding-x'],
      paddingTop: spacing['spacing-8'],
      paddingBottom: insets.bottom,
      pointerEvents: 'box-none',
    },
    contextSurfaceContainer: {
      backgroundColor: colors.surface.top,
      borderTopLeftRadius: radius['radius-rounded'],
      borderTopRightRadius: radius['radius-rounded'],
      borderBottomLeftRadius: radius['radius-extra-rounded'],
      borderBottomRightRadius: radius['radius-extra-rounded'],
      padding: spacing['spacing-16'],
      gap: spacing['spacing-12'],
      ...createFloatingShadow(),
    },
    buttonsRow: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: spacing['spacing-8'] },
    primaryButtonWrapper: { flex: 1 },
    textLinkContainer: { marginTop: spacing['spacing-16'], justifyContent: 'center', alignItems: 'center' },
  });
