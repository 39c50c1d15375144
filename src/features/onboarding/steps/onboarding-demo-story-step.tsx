import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { DEMO_STORIES, DEMO_STORY_CHARACTER_TO_STORY_MAP } from '@/store/onboarding/demo-stories';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { DemoStoryPageWrapper } from '@/features/onboarding-demo/demo-story-page';
import { useOnboardingContext, useOnboardingStepHelpers } from '../state/onboarding-context';

type OnboardingDemoStoryStepProps = { onMoveToNextStep?: () => void };

/** A short story of the chosen guide. */
export function OnboardingDemoStoryStep({ onMoveToNextStep }: OnboardingDemoStoryStepProps) {
  const { corvaneCharacter } = useOnboardingContext().selectedValues;
  const { setDemoStorySkipped } = useOnboardingStepHelpers();
  const storyId = corvaneCharacter && DEMO_STORY_CHARACTER_TO_STORY_MAP[corvaneCharacter.id];
  const story = DEMO_STORIES.find(({ id }) => id === storyId);
  if (!story) return <NoDemoStory onMoveToNextStep={onMoveToNextStep} />;

  return (
    <View style={styles.page}>
      <DemoStoryPageWrapper
        story={story}
        onPageClose={(skipped = false) => {
          setDemoStorySkipped(skipped);
          onMoveToNextStep?.();
        }}
      />
    </View>
  );
}

const STAY_MS = 1000;

/** Most guides have none. */
function NoDemoStory({ onMoveToNextStep }: OnboardingDemoStoryStepProps) {
  const { colorScheme } = useStyles();
  const moveOn = useEffectEvent(() => onMoveToNextStep?.());
  useEffect(() => {
    const timer = setTimeout(() => moveOn(), STAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.loading}>
      <CorvaneText type="body-16-regular" style={{ color: commonColor[colorScheme].text.primary }}>
        {PAGES_STRINGS['bv.OnboardingPage'].loadingDemoStory}
      </CorvaneText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 1 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
