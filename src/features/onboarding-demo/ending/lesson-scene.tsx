import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPaddingAndButtonHeight } from '@/ui/buttons/page-paddings';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { FocusedHeading } from '@/ui/focused-heading';
import { useDemoStoryContext } from '../demo-story-context';
import { EndingButton } from './ending-button';
import { createEndingStyles } from './ending-layout';
import { LessonCard } from './lesson-card';
import { useLessonEntrance } from './use-lesson-entrance';

const { title, tapHint } = PAGES_STRINGS['bv.SetupWithLikesPage'].lesson;
/** The spring of the button, which comes a moment after the card. */
const SPRING = { stiffness: 266, damping: 22 };

/** What the story may mean for its reader, on a card to turn over. */
export function LessonScene() {
  const { styles: ending } = useStyles(createEndingStyles);
  const { styles } = useStyles(createStyleSheet);
  const { closePage } = useDemoStoryContext();
  const { isShown, fadeSv, titleOpacitySv, cardScaleSv, cardOpacitySv, hintOpacitySv } = useLessonEntrance();
  const darkStyle = useAnimatedStyle(() => ({ opacity: 1 - fadeSv.value }));
  const titleStyle = useAnimatedStyle(() => ({ opacity: titleOpacitySv.value }));
  const cardStyle = useAnimatedStyle(() => ({
    opacity: cardOpacitySv.value,
    transform: [{ scale: cardScaleSv.value }],
  }));
  const hintStyle = useAnimatedStyle(() => ({ opacity: hintOpacitySv.value }));
  useEffect(
    () => Analytics.logEvent(Events.onboarding.demoStoryOnboardingStep, { step: 'moral-card-step' }, ['amplitude']),
    [],
  );

  function reportFlip(isFlipped: boolean) {
    if (isFlipped) hintOpacitySv.set(withTiming(0, { duration: 200 }));
    Analytics.logEvent(Events.onboarding.flipDemoStoryMoralCard, {}, ['amplitude']);
  }

  return (
    <View style={ending.scene}>
      <Animated.View style={titleStyle}>
        <FocusedHeading isVisible={isShown}>
          <CorvaneText type="heading-32-extra-bold" style={styles.title}>
            {title}
          </CorvaneText>
        </FocusedHeading>
      </Animated.View>
      <Animated.View style={[styles.cardBlock, cardStyle]}>
        <LessonCard onFlip={reportFlip} />
        <Animated.View style={hintStyle}>
          <CorvaneText type="subtext-14-semi-bold" style={styles.hint}>
            {tapHint}
          </CorvaneText>
        </Animated.View>
      </Animated.View>
      <EndingButton delay={1600} fadeDuration={600} spring={SPRING} onPress={() => closePage()} />
      <Animated.View style={[styles.dark, darkStyle]} />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, { bottom }: EdgeInsets) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    title: { textAlign: 'center', color: text.primary },
    cardBlock: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: getPageBottomPaddingAndButtonHeight(bottom),
    },
    hint: { marginTop: spacing.s, textAlign: 'center', color: text.primary },
    dark: { ...StyleSheet.absoluteFill, zIndex: 9999, backgroundColor: commonColor.black, pointerEvents: 'none' },
  });
};
