import { memo, type ReactNode } from 'react';
import { type ColorValue, Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { useCoreConfig } from '../../provider/core-context';
import { AUTH_STRINGS } from '../../strings/auth-strings';
import { palettes } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { CloseButton } from '../buttons/icon-buttons';
import { CoreText } from '../core-text';
import { useMeasuredHeight } from '../templates/use-measured-height';
import { CoreAuthPageFooter } from './core-auth-page-footer';
import { CoreSocialButtons, type CoreSocialButtonsProps } from './core-social-buttons';

type CoreAuthPageProps = {
  renderMascot?: () => ReactNode;
  title?: string;
  subtitle?: string;
  /** Takes the place of `socialButtons`. */
  renderSocialButtons?: () => ReactNode;
  socialButtons?: CoreSocialButtonsProps;
  /** Below the buttons. */
  children?: ReactNode;
  renderFooter?: () => ReactNode;
  /** The configured links when absent. */
  tosUrl?: string;
  privacyUrl?: string;
  footerPrefix?: string;
  footerTextColor?: ColorValue;
  footerLinkColor?: ColorValue;
  backgroundColor?: ColorValue;
  titleColor?: ColorValue;
  subtitleColor?: ColorValue;
  skipColor?: ColorValue;
  onFooterLinkPress?: (url: string, label: string) => void;
  /** Shows the skip link, or `skipButton`, which handles its own press. */
  onSkipPress?: () => void;
  skipButton?: ReactNode;
  /** Shows the close button, or `closeButton`, which handles its own press. */
  onClosePress?: () => void;
  closeButton?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** Where a visitor chooses how to sign in. */
export const CoreAuthPage = memo(function CoreAuthPage({
  renderMascot,
  title = AUTH_STRINGS.AUTH_PAGE_DEFAULT_TITLE,
  subtitle = AUTH_STRINGS.AUTH_PAGE_DEFAULT_SUBTITLE,
  renderSocialButtons,
  socialButtons,
  children,
  renderFooter,
  tosUrl,
  privacyUrl,
  footerPrefix,
  footerTextColor,
  footerLinkColor,
  backgroundColor,
  titleColor,
  subtitleColor,
  skipColor,
  onFooterLinkPress,
  onSkipPress,
  skipButton,
  onClosePress,
  closeButton,
  containerStyle,
  contentContainerStyle,
}: CoreAuthPageProps) {
  const { styles } = useStyles(createCoreAuthPageStyles);
  const links = useCoreConfig().settings?.links;
  const footer = useMeasuredHeight();
  const paddingBottom = footer.height + spacing['spacing-24'];

  return (
    <View style={[styles.container, !!backgroundColor && { backgroundColor }, containerStyle]}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom }, contentContainerStyle]}
      >
        <View style={styles.topGroup}>
          {renderMascot && <View style={styles.mascot}>{renderMascot()}</View>}
          {title !== '' && (
            <CoreText role="heading" variant="heading/32-bold" style={!!titleColor && { color: titleColor }}>
              {title}
            </CoreText>
          )}
          {subtitle !== '' && (
            <CoreText variant="body/16-regular" style={[styles.secondary, !!subtitleColor && { color: subtitleColor }]}>
              {subtitle}
            </CoreText>
          )}
        </View>
        <View style={styles.actionGroup}>
          {renderSocialButtons ? renderSocialButtons() : socialButtons && <CoreSocialButtons {...socialButtons} />}
          {children != null && <View>{children}</View>}
        </View>
      </ScrollView>
      <View style={[styles.footer, !!backgroundColor && { backgroundColor }]} onLayout={footer.onLayout}>
        {renderFooter ? (
          renderFooter()
        ) : (
          <CoreAuthPageFooter
            prefix={footerPrefix}
            tosUrl={tosUrl || links?.termsOfService}
            privacyUrl={privacyUrl || links?.privacyPolicy}
            onLinkPress={onFooterLinkPress}
            textColor={footerTextColor}
            linkColor={footerLinkColor}
          />
        )}
      </View>
      {(onClosePress || onSkipPress) && (
        <View style={styles.topBar}>
          <View style={styles.slot}>
            {onClosePress && (closeButton ?? <CloseButton variant="flat" onPress={onClosePress} />)}
          </View>
          <View style={styles.slot}>
            {onSkipPress &&
              (skipButton ?? (
                <Pressable role="button" hitSlop={8} onPress={() => onSkipPress()} style={styles.skip}>
                  <CoreText variant="cta/16-extrabold" style={[styles.secondary, !!skipColor && { color: skipColor }]}>
                    {AUTH_STRINGS.AUTH_PAGE_SKIP}
                  </CoreText>
                </Pressable>
              ))}
          </View>
        </View>
      )}
    </View>
  );
});
CoreAuthPage.displayName = 'CoreAuthPage';

export const createCoreAuthPageStyles = ({ colors, insets }: StyleContext) =>
  StyleSheet.create({
    container: { flex: 1, backgroundColor: palettes.white },
    content: {
      flexGrow: 1,
      gap: spacing['spacing-8'],
      paddingTop: insets.top + spacing['spacing-16'],
      paddingHorizontal: spacing['screen-padding-x'],
    },
    topGroup: { flexGrow: 1, justifyContent: 'center', alignItems: 'flex-start', gap: spacing['spacing-8'] },
    mascot: { alignSelf: 'flex-start', marginBottom: spacing['spacing-16'] },
    secondary: { color: colors.text.secondary },
    actionGroup: { gap: spacing['spacing-16'] },
    footer: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      // On a small screen the buttons scroll beneath it.
      paddingTop: spacing['spacing-4'],
      paddingBottom: Math.max(insets.bottom, spacing['spacing-12']),
      paddingHorizontal: spacing['screen-padding-x'],
      backgroundColor: palettes.white,
    },
    topBar: {
      position: 'absolute',
      zIndex: 1,
      top: insets.top,
      width: '100%',
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      paddingTop: spacing['spacing-12'],
      paddingHorizontal: spacing['spacing-16'],
      pointerEvents: 'box-none',
    },
    slot: { minWidth: 40 },
    skip: { paddingVertical: spacing['spacing-8'], paddingHorizontal: spacing['spacing-12'] },
  });
