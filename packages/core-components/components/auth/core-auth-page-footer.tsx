import { openAddress } from '@corvane/platform/open-address';
import { memo } from 'react';
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { AUTH_STRINGS } from '../../strings/auth-strings';
import type { ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { CoreText } from '../core-text';

type CoreAuthPageFooterProps = {
  prefix?: string;
  tosUrl?: string;
  privacyUrl?: string;
  /** Takes the place of the system's browser. */
  onLinkPress?: (url: string, label: string) => void;
  theme?: ThemeName;
  textColor?: ColorValue;
  linkColor?: ColorValue;
};

export const CoreAuthPageFooter = memo(function CoreAuthPageFooter({
  prefix = AUTH_STRINGS.AUTH_PAGE_FOOTER_PREFIX,
  tosUrl,
  privacyUrl,
  onLinkPress = (url) => void openAddress(url).catch(() => undefined),
  theme,
  textColor,
  linkColor,
}: CoreAuthPageFooterProps) {
  const { styles } = useStyles(createCoreAuthPageFooterStyles, theme);
  const textStyle = [styles.text, !!textColor && { color: textColor }];

  const link = (label: string, url?: string) => (
    <Pressable role="link" hitSlop={8} disabled={!url} onPress={() => url && onLinkPress(url, label)}>
      <CoreText variant="body/14-regular" style={[styles.link, !!linkColor && { color: linkColor }]}>
        {label}
      </CoreText>
    </Pressable>
  );
  return (
    <View style={styles.column}>
      {prefix !== '' && (
        <CoreText variant="body/14-regular" style={textStyle}>
          {prefix}
        </CoreText>
      )}
      <View style={styles.links}>
        {link(AUTH_STRINGS.AUTH_PAGE_FOOTER_TERMS_OF_SERVICE, tosUrl)}
        <CoreText variant="body/14-regular" style={textStyle}>
          {AUTH_STRINGS.AUTH_PAGE_FOOTER_LINKS_SEPARATOR}
        </CoreText>
        {link(AUTH_STRINGS.AUTH_PAGE_FOOTER_PRIVACY_POLICY, privacyUrl)}
      </View>
    </View>
  );
});
CoreAuthPageFooter.displayName = 'CoreAuthPageFooter';

export const createCoreAuthPageFooterStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    column: { alignItems: 'center', gap: spacing['spacing-4'] },
    links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
    text: { textAlign: 'center', color: colors.text.secondary },
    link: { color: colors.text.interactive },
  });
