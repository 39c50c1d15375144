import { ScrollView, StyleSheet } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { getPageBottomPaddingAndButtonHeight } from '@/ui/buttons/page-paddings';
import { CorvaneText } from '@/ui/corvane-text';
import { Entrance } from '@/ui/entrance';
import { FocusedHeading } from '@/ui/focused-heading';
import { useStyles } from '@/ui/use-styles';

import { TITLE_ANIMATION } from '../content/setup-constants';
import { GuideCarousel } from './guide-carousel';
import type { GuideChoice } from './use-guide-choice';

type GuideChoiceViewProps = {
  choice: GuideChoice;
  subtext: string;
  title: string;
  subtitle: string;
  /** Whether the other cards fade out behind the close-up. */
  hidesOthers?: boolean;
};

/** What the answers make of the reader, and the guides who suit that. The page puts its button over the foot. */
export function GuideChoiceView({ choice, subtext, title, subtitle, hidesOthers = false }: GuideChoiceViewProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <ScrollView
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      style={[styles.view, choice.isChosen && styles.behindHeader]}
      contentContainerStyle={[styles.content, choice.isChosen && styles.belowHeader]}
    >
      <Entrance from={TITLE_ANIMATION.from} delay={TITLE_ANIMATION.delay} style={styles.titles}>
        <CorvaneText type="body-16-semi-bold" style={styles.subtext}>
          {subtext}
        </CorvaneText>
        <FocusedHeading>
          <CorvaneText type="heading-32-extra-bold" style={styles.title}>
            {title}
          </CorvaneText>
        </FocusedHeading>
        <CorvaneText type="body-16-regular" style={styles.subtitle}>
          {subtitle}
        </CorvaneText>
      </Entrance>
      <GuideCarousel choice={choice} hidesOthers={hidesOthers} />
    </ScrollView>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, { top, bottom }: EdgeInsets) => {
  const { text } = commonColor[colorScheme];
  const header = top + spacing.xxxxl;
  return StyleSheet.create({
    view: { flex: 1 },
    // The close-up fills the page, behind its header too.
    behindHeader: { marginTop: -header },
    belowHeader: { paddingTop: header },
    content: {
      flexGrow: 1,
      paddingBottom: getPageBottomPaddingAndButtonHeight(bottom) + spacing.m,
      overflow: 'hidden', // or a browser would scroll to the end of the close-up's ground
    },
    titles: { paddingTop: spacing.xs, paddingHorizontal: spacing.xl, paddingBottom: spacing.xxl },
    subtext: { lineHeight: scaleToFontSettings(16), color: text.secondary },
    title: { lineHeight: scaleToFontSettings(40), color: text.primary },
    subtitle: { marginTop: spacing.m, lineHeight: scaleToFontSettings(24), color: text.secondary },
  });
};
