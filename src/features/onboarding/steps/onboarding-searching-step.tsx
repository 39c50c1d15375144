import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Easing, ReduceMotion, useSharedValue, withDelay, withSequence, withTiming } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { APP_HOSTS } from '@/foundation/build/app-keys';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { recommendOnboardingCharacters } from '@/store/onboarding/recommend-onboarding-characters';
import { SETUP_STORY_PICK_CONTROLLER } from '@/store/onboarding/setup-story-pick-controller';
import { useShowAllStoriesSetupPicksExperiment } from '@/store/onboarding/switches';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { CorvanePromptBubble } from '@/ui/onboarding/corvane-prompt-bubble';
import { MASCOT_ANIMATION_SIZE } from '@/ui/onboarding/onboarding-rive-animation';
import { RiveWrapper } from '@/ui/rive/rive-wrapper';
import { useStyles } from '@/ui/use-styles';
import { useTimers } from '@/ui/use-timers';

import { useOnboardingContext } from '../state/onboarding-context';
import { AnimatedLoadingCircleText } from './animated-loading-circle-text';

type OnboardingSearchingStepProps = {
  /** When the search seems done. It takes the same time however the requests fare. */
  onNextPress: () => void;
  /** Sends the answers, ahead of the step's own request. */
  onMountCallback?: () => void;
  subtitle: string;
};

const START_DELAY_MS = 800;
const STAGES = [
  { percentage: 40, duration: 3000 },
  { percentage: 75, duration: 3000 },
  { percentage: 100, duration: 4000 },
];
const WHOLE_SEARCH_MS = STAGES.reduce((total, { duration }) => total + duration, START_DELAY_MS);

export function OnboardingSearchingStep({ onNextPress, onMountCallback, subtitle }: OnboardingSearchingStepProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { loadingCircleBorder, loadingCircleText } = commonColor[colorScheme].onboarding;
  const progress = useSharedValue(0);
  const timers = useTimers();
  const recommendGuides = useGuideRecommendation();

  const finish = useEffectEvent(() => onNextPress());
  const start = useEffectEvent(() => {
    onMountCallback?.();
    recommendGuides();
    progress.set(countUp());
    timers.later(finish, WHOLE_SEARCH_MS);
  });
  useEffect(() => start(), []);

  return (
    <View style={styles.step}>
      <View style={styles.bubble}>
        <CorvanePromptBubble
          title={PAGES_STRINGS['bv.SetupWithLikesPage'].SearchingForContentScene.row2}
          subtitle={subtitle}
        />
      </View>
      <RiveWrapper
        riveUrl={`${APP_HOSTS.staticAddress}/rives/mascot-searching-loopy.riv`}
        fitType="contain"
        backgroundColorHex="none"
        containerStyle={styles.mascot}
        riveStyle={styles.animation}
      />
      <AnimatedLoadingCircleText
        progress={progress}
        size={160}
        strokeWidth={6}
        borderColor={loadingCircleBorder.mascot}
        textColor={loadingCircleText.mascot}
      />
    </View>
  );
}

/** It tells how far the search is, so it runs also where the system has switched motion off. */
function countUp() {
  const reduceMotion = ReduceMotion.Never;
  const stages = STAGES.map(({ percentage, duration }) =>
    withTiming(percentage, { duration, easing: Easing.linear, reduceMotion }),
  );
  return withDelay(START_DELAY_MS, withSequence(reduceMotion, ...stages), reduceMotion);
}

/** Asks the server for guides who fit the answers. They are there when the reader comes to choose one, or never. */
function useGuideRecommendation() {
  const { getLatestAnswers, hasEnded } = useOnboardingContext();
  const { isAllStoriesSetupPicksExperimentEnabled } = useShowAllStoriesSetupPicksExperiment();

  return async function recommendGuides() {
    const experimentVersion = isAllStoriesSetupPicksExperimentEnabled ? 2 : 1;
    Analytics.logEvent(Events.onboarding.abTriggerAllStoriesSetupPicks, { experimentVersion }, ['amplitude']);
    if (!isAllStoriesSetupPicksExperimentEnabled) return;

    const { storyQuestion1, storyQuestion2, storyQuestion3 } = PAGES_STRINGS['bv.OnboardingPage'];
    const { storyQuestion1Text, storyQuestion2Text, storyQuestion3Text } = getLatestAnswers();
    const answers = [
      { question: storyQuestion1.title, answer: storyQuestion1Text ?? '' },
      { question: storyQuestion2.title, answer: storyQuestion2Text ?? '' },
      { question: storyQuestion3.title, answer: storyQuestion3Text ?? '' },
    ];
    try {
      const reply = await recommendOnboardingCharacters({ answers });
      if (hasEnded()) return;
      SETUP_STORY_PICK_CONTROLLER.setSetupHistoricalFigures(reply.recommended_characters);
      SETUP_STORY_PICK_CONTROLLER.setSetupUserProfileTitle(reply.user_profile_title);
    } catch {
      // The next step has guides of its own.
    }
  };
}

const createStyleSheet = (_: unknown, insets: EdgeInsets) =>
  StyleSheet.create({
    step: { flex: 1, alignItems: 'center', paddingBottom: getPageBottomPadding(insets.bottom) },
    bubble: { width: '100%', paddingHorizontal: spacing.xl },
    // On a low screen the mascot makes room for the ring.
    mascot: { ...MASCOT_ANIMATION_SIZE, flexShrink: 1, marginTop: spacing.xxxxl, marginBottom: spacing.xxxl },
    animation: { width: '100%', height: '100%' },
  });
