import { ScrollView, StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { AllowToTrackIllustration } from '@/artwork/drawings';
import { SCREEN_HEIGHT } from '@/foundation/constants';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding, getPageBottomPaddingAndButtonHeight } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { useClosePage } from '@/ui/use-close-page';
import { useStatusBarStyle } from '@/ui/use-status-bar-style';
import { useStyles } from '@/ui/use-styles';

type AllowToTrackPageProps = {
  /** Shows the system's request, and calls `onFinally` when that is over, whatever came of it. */
  onTriggerSystemModal?: (callbacks: { onFinally: () => void }) => void;
};

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.AllowToTrackPage': AllowToTrackPageProps;
  }
}

const TEXTS = PAGES_STRINGS['bv.AllowToTrackPage'];

const isSmall = SCREEN_HEIGHT < 750;
const REGULAR = isSmall ? 'subtext-14-regular' : 'body-16-regular';
const BOLD = isSmall ? 'subtext-14-semi-bold' : 'body-16-semi-bold';

/** Says why the app asks for the permission to track, before the system asks. */
export function AllowToTrackPage({ onTriggerSystemModal }: AllowToTrackPageProps) {
  const { styles } = useStyles(createStyleSheet);
  const { closePage } = useClosePage();
  useStatusBarStyle('dark');
  return (
    <View style={styles.page}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <AllowToTrackIllustration width="100%" height={isSmall ? 200 : 257} preserveAspectRatio="none" />
        <View style={styles.texts}>
          <CorvaneText
            role="heading"
            type={isSmall ? 'heading-20-semi-bold' : 'heading-24-semi-bold'}
            style={styles.text}
          >
            {TEXTS.title}
          </CorvaneText>
          <CorvaneText type={REGULAR} style={styles.text}>
            {TEXTS.content1}
            <CorvaneText type={BOLD} style={styles.text}>
              {TEXTS.content1Bold}
            </CorvaneText>
          </CorvaneText>
          <CorvaneText type={REGULAR} style={styles.text}>
            <CorvaneText style={styles.mark}>✅ </CorvaneText>
            {TEXTS.content2}
            <CorvaneText type={BOLD} style={styles.text}>
              {TEXTS.content2Bold}
            </CorvaneText>
            {TEXTS.content22}
          </CorvaneText>
          <CorvaneText type={REGULAR} style={styles.text}>
            {TEXTS.content3}
          </CorvaneText>
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <PrimaryButton
          text={TEXTS.button}
          // A browser that reloads the page forgets the request.
          onPress={() => (onTriggerSystemModal ? onTriggerSystemModal({ onFinally: closePage }) : closePage())}
        />
      </View>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: surfaces.background },
    content: { paddingBottom: 2 * insets.bottom + getPageBottomPaddingAndButtonHeight(0) + spacing.m },
    texts: { gap: spacing.m, padding: spacing.xl },
    text: { color: text.primary },
    mark: { fontSize: isSmall ? 12 : 14 },
    footer: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      alignItems: 'center',
      paddingTop: spacing.s,
      paddingBottom: getPageBottomPadding(insets.bottom),
      backgroundColor: surfaces.background,
    },
  });
};
