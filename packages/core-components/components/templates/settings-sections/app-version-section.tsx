import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../../hooks/use-styles';
import { useCoreConfig } from '../../../provider/core-context';
import type { ThemeName } from '../../../tokens/palettes';
import { spacing } from '../../../tokens/spacing';
import { CoreText } from '../../core-text';

/** What is missing comes from the configuration. */
export type AppVersionSectionProps = {
  appName?: string | null;
  version?: string | null;
  buildNumber?: string | null;
  theme?: ThemeName;
  style?: StyleProp<ViewStyle>;
};

export const AppVersionSection = memo(function AppVersionSection({ theme, style, ...given }: AppVersionSectionProps) {
  const { styles } = useStyles(createAppVersionSectionStyles, theme);
  const { settings } = useCoreConfig();
  const name = given.appName ?? settings?.appName;
  const version = given.version ?? settings?.appVersion;
  const buildNumber = given.buildNumber ?? settings?.buildNumber;
  if (!name && !version) return null;

  return (
    <View style={[styles.container, style]}>
      <CoreText variant="body/14-semibold" style={styles.text}>
        {[name, version && `v${version}`].filter(Boolean).join(' ')}
      </CoreText>
      {!!buildNumber && (
        <CoreText variant="body/14-regular" style={styles.text}>
          {buildNumber}
        </CoreText>
      )}
    </View>
  );
});
AppVersionSection.displayName = 'AppVersionSection';

export const createAppVersionSectionStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    container: { alignItems: 'center', paddingVertical: spacing['spacing-24'] },
    text: { textAlign: 'center', color: colors.text.secondary },
  });
