import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { BrenvikButton } from '@/ui/buttons/brenvik-button';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { useStyles } from '@/ui/use-styles';

type WelcomeFooterProps = { hasSeenAll: boolean; onContinue: () => void };

/** Both buttons lead on; whoever has seen every slide gets the inviting one. */
export function WelcomeFooter({ hasSeenAll, onContinue }: WelcomeFooterProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const continueAfter = (event: string) => () => {
    Analytics.logEvent(event, {}, ['amplitude']);
    onContinue();
  };
  return (
    <View style={styles.footer}>
      {hasSeenAll ? (
        <PrimaryButton
          text={PAGES_STRINGS['bv.WelcomePage'].v2.getStarted}
          colorScheme={colorScheme}
          onPress={continueAfter(Events.setup.welcomePressGetStarted)}
        />
      ) : (
        <BrenvikButton
          title={COMMON_STRINGS.skip}
          titleType="body-16-semi-bold"
          titleStyle={styles.skipText}
          buttonStyle={styles.skip}
          onPress={continueAfter(Events.setup.welcomePressSkip)}
        />
      )}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    footer: {
      position: 'absolute',
      zIndex: 1,
      left: 0,
      right: 0,
      bottom: 0,
      alignItems: 'center',
      paddingBottom: getPageBottomPadding(insets.bottom),
    },
    skip: { borderRadius: 12, backgroundColor: surfaces.underground },
    skipText: { color: text.primary },
  });
};
