import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { MascotMostProudSvg } from '@/artwork/drawings';
import { screenHeight, screenWidth } from '@/foundation/constants';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { spacing } from '@/theme/spacing';
import { Entrance } from '@/ui/entrance';
import { CorvanePromptBubble } from '@/ui/onboarding/corvane-prompt-bubble';
import { useStyles } from '@/ui/use-styles';

import { useDemoStoryContext } from '../demo-story-context';
import { EndingButton } from './ending-button';
import { createEndingStyles } from './ending-layout';

const { title, subtitle } = PAGES_STRINGS['bv.SetupWithLikesPage'].demoStoryFinish;
const SPRING = { damping: 7, stiffness: 50 };

/** The mascot is proud of whoever has come to the end of the slides. */
export function SlideFinishScene() {
  const { styles: ending } = useStyles(createEndingStyles);
  const { moveToNextScene } = useDemoStoryContext();
  useEffect(
    () => Analytics.logEvent(Events.onboarding.onboardingStep, { step: 'benefit-lesson-step' }, ['amplitude']),
    [],
  );
  return (
    <Entrance from={{ opacity: 0 }} duration={1400} style={ending.scene}>
      <View style={styles.bubble}>
        <CorvanePromptBubble title={title} titleTextType="heading-24-extra-bold" subtitle={subtitle} />
      </View>
      <View style={styles.mascot}>
        <MascotMostProudSvg width={screenWidth * 0.5} height={screenHeight * 0.29} />
      </View>
      <EndingButton delay={1000} fadeDuration={500} spring={SPRING} onPress={moveToNextScene} />
    </Entrance>
  );
}

const styles = StyleSheet.create({
  bubble: { marginHorizontal: spacing.xl, paddingBottom: spacing.xxl },
  mascot: { alignItems: 'center', marginTop: spacing.l },
});
