import { StyleSheet } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { Entrance } from '@/ui/entrance';
import { useStyles } from '@/ui/use-styles';

import { TITLE_ANIMATION } from '../content/setup-constants';

type GuideTitleProps = { subtext: string; title: string; subtitle: string };

/** What the answers make of the reader, above the guides who suit that. */
export function GuideTitle({ subtext, title, subtitle }: GuideTitleProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <Entrance from={TITLE_ANIMATION.from} delay={TITLE_ANIMATION.delay} style={styles.block}>
      <CorvaneText type="body-16-semi-bold" style={styles.subtext}>
        {subtext}
      </CorvaneText>
      <CorvaneText type="heading-32-extra-bold" role="heading" style={styles.title}>
        {title}
      </CorvaneText>
      <CorvaneText type="body-16-regular" style={styles.subtitle}>
        {subtitle}
      </CorvaneText>
    </Entrance>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    block: { paddingHorizontal: spacing.xl, paddingBottom: spacing.xxl },
    subtext: { lineHeight: 16, color: text.secondary },
    title: { lineHeight: 40, color: text.primary },
    subtitle: { marginTop: spacing.m, lineHeight: 24, color: text.secondary },
  });
};
