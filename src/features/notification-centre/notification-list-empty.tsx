import { useLiveMessage } from '@corvane/platform/use-live-message';
import { StyleSheet, View } from 'react-native';

import { fullScreenHeight } from '@/foundation/device/screen-sizes';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

/** Nothing has happened, unless nothing could be loaded. Then there is a way to try again. */
export function NotificationListEmpty({ onRetry }: { onRetry?: () => void }) {
  const { styles } = useStyles(createStyleSheet);
  const text = onRetry ? COMMON_STRINGS.errorFeedback : PAGES_STRINGS['bv.RootPage'].notifications.emptyListTitle;
  const live = useLiveMessage(text, 'status');
  return (
    <View style={styles.empty}>
      {!onRetry && (
        <CorvaneText aria-hidden style={styles.sun}>
          {'\u2600\ufe0f'}
        </CorvaneText>
      )}
      <CorvaneText {...live} type="body-16-regular" style={styles.text}>
        {text}
      </CorvaneText>
      {onRetry && <SecondaryButton text={COMMON_STRINGS.tryAgain} onPress={onRetry} />}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const sunSize = scaleToFontSettings(70);
  return StyleSheet.create({
    empty: { height: 0.65 * fullScreenHeight, alignItems: 'center', justifyContent: 'center', gap: spacing.m },
    sun: { fontSize: sunSize, lineHeight: 1.2 * sunSize },
    text: { textAlign: 'center', color: commonColor[colorScheme].text.secondary },
  });
};
