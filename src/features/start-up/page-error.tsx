import { CoreText, GLOBAL_STRINGS } from '@corvane/core-components';
import { type ErrorBoundaryProps, useCanGoBack } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { crashReports } from '@/foundation/reports/crash-reporting';
import { selectColorScheme, useSelectViewObject } from '@/foundation/storage/view-object';
import { navigateToGoBack } from '@/navigation/navigation';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

/** Takes the place of a page that could not be drawn, and reports why. */
export function PageError({ error, retry }: ErrorBoundaryProps) {
  const { surfaces, text } = commonColor[useSelectViewObject(selectColorScheme)];
  const canGoBack = useCanGoBack();
  useEffect(() => void crashReports.captureException(error), [error]);

  return (
    <View style={[styles.page, { backgroundColor: surfaces.background }]}>
      <CoreText variant="heading/20-bold" style={{ color: text.primary }}>
        {COMMON_STRINGS.defaultErrorMsg}
      </CoreText>
      <TouchableOpacity accessibilityRole="button" onPress={canGoBack ? navigateToGoBack : retry} style={styles.button}>
        <CoreText variant="cta/16-semibold" style={{ color: text.secondary }}>
          {canGoBack ? GLOBAL_STRINGS.BACK : COMMON_STRINGS.tryAgain}
        </CoreText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: { padding: spacing.m },
});
