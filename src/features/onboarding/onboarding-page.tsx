import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { TrackPlayerListener } from '@/audio/narration/track-player-listener';
import { getStorageValue } from '@/foundation/storage/storage';
import { clearOnboardingMMKV, type OnboardingType, saveOnboardingStateToMMKV } from '@/store/onboarding/stored-funnel';
import { OnboardingSwitchesContext, readOnboardingSwitches } from '@/store/onboarding/switches';
import { RequestTrackingListener } from '@/store/session/use-request-tracking';
import type { ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { SceneProgressBar } from '@/ui/onboarding/scene-progress-bar';
import { SCENE_TRANSITIONS } from '@/ui/onboarding/scene-transitions';
import { ScreenTemplate } from '@/ui/screen-template';
import { useBackHandler } from '@/ui/use-back-handler';
import { useStyles } from '@/ui/use-styles';

import { OnboardingFooter } from './frame/onboarding-footer';
import { withOnboardingStepController } from './frame/step-wrapper';
import { useDemoAssets } from './frame/use-demo-assets';
import { useOnboardingStepsAlternativeBranch } from './lists/use-onboarding-steps-alternative-branch';
import { useOnboardingStepsBaseline } from './lists/use-onboarding-steps-baseline';
import { useOnboardingStepsStoryBranch } from './lists/use-onboarding-steps-story-branch';
import { useOnboardingContext } from './state/onboarding-context';
import { OnboardingProvider } from './state/onboarding-provider';

type OnboardingPageProps = {
  /** Comes before the step at which the onboarding was left. */
  initialIndex?: number;
  /** Sent along by some openers, and not read: the place of the sign-up decides. */
  onboardingType?: OnboardingType;
  onSetRootCallback?: () => void;
  onClosePage?: () => void;
};

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.OnboardingPage': OnboardingPageProps;
  }
}

/** What somebody who has just signed up is asked and shown. */
export function OnboardingPageWrapper(props: OnboardingPageProps) {
  const [switches] = useState(readOnboardingSwitches);
  return (
    <OnboardingSwitchesContext value={switches}>
      <OnboardingProvider>
        <OnboardingPage {...props} />
      </OnboardingProvider>
    </OnboardingSwitchesContext>
  );
}

function OnboardingPage({ initialIndex }: OnboardingPageProps) {
  const { styles } = useStyles(createStyleSheet);
  const onboarding = useOnboardingContext();
  const { currentStepIndex, onboardingDispatch } = onboarding;
  const [useSteps] = useState(chooseStepList);
  const { onboardingType, steps } = useSteps();
  const onboardingStep = steps.at(currentStepIndex);

  useBackHandler(undefined, []);
  useDemoAssets();
  useEffect(() => {
    if (initialIndex === undefined || initialIndex < 0) return;
    onboardingDispatch({ type: 'set-step', payload: { currentStepIndex: initialIndex } });
  }, [initialIndex, onboardingDispatch]);
  useMemory(steps.length);

  const hasRoomAbove = onboarding.isHeaderVisible || onboarding.isTopPaddingEnabled;
  return (
    <ScreenTemplate testID="bv.OnboardingPage" animatedContainerStyle={onboarding.backgroundAnimatedStyle}>
      <SceneProgressBar
        sceneIndex={currentStepIndex}
        fullAt={steps.length}
        isVisible={onboarding.isHeaderVisible}
        isOverPicture={onboarding.isHeaderOverPicture}
      />
      <View style={styles.steps}>
        {onboardingStep && (
          <Animated.View
            key={currentStepIndex}
            {...SCENE_TRANSITIONS.upwards}
            style={[styles.step, hasRoomAbove && styles.belowHeader]}
          >
            {withOnboardingStepController({ onboardingType, onboardingStep })}
          </Animated.View>
        )}
      </View>
      <OnboardingFooter hasBacking={!onboardingStep?.hasOwnBackground} />
      <RequestTrackingListener location="onboarding" />
      <TrackPlayerListener />
    </ScreenTemplate>
  );
}

/** The sign-in page has stored where it was opened from. */
function chooseStepList() {
  const location = getStorageValue('onboarding_trigger_location');
  if (location === 'story-info-scene') return useOnboardingStepsStoryBranch;
  return location === 'welcome-page' ? useOnboardingStepsBaseline : useOnboardingStepsAlternativeBranch;
}

/** Keeps place and answers for the next start until the onboarding ends. Past its last step it begins anew. */
function useMemory(stepCount: number) {
  const { onboardingType, currentStepIndex, selectedValues, hasEnded, onboardingDispatch } = useOnboardingContext();
  useEffect(() => {
    if (hasEnded()) return;
    if (currentStepIndex < stepCount) {
      saveOnboardingStateToMMKV({ onboardingType, currentStepIndex, selectedValues });
    } else {
      clearOnboardingMMKV();
      onboardingDispatch({ type: 'clear-state' });
    }
  }, [onboardingType, currentStepIndex, selectedValues, stepCount, hasEnded, onboardingDispatch]);
}

const createStyleSheet = (_colorScheme: ColorScheme, { top }: EdgeInsets) =>
  StyleSheet.create({
    steps: { flex: 1 },
    step: StyleSheet.absoluteFill,
    belowHeader: { paddingTop: top + spacing.xxxl },
  });
