import { useEffect } from 'react';

import { MascotChooseTopicsSvg } from '@/artwork/drawings';
import { OnboardingChooseTopicsStep } from '@/ui/onboarding/onboarding-choose-topics-step';
import { FEWEST_TOPICS } from '@/ui/onboarding/topic-selection';

import { type SelectedTopic, useSetupMascotContext } from './setup-mascot-context';

export function ChooseTopicsMascotScene() {
  const { footerRef, setSelectedTopics } = useSetupMascotContext();
  useEffect(() => {
    setSelectedTopics([]);
    footerRef.current?.changeButtonState('disabled');
  }, [setSelectedTopics, footerRef]);

  function setTopics(topics: SelectedTopic[]) {
    setSelectedTopics(topics);
    footerRef.current?.changeButtonState(topics.length < FEWEST_TOPICS ? 'disabled' : 'enabled');
  }
  return <OnboardingChooseTopicsStep repeatsTopics icon={<MascotChooseTopicsSvg />} setTopics={setTopics} />;
}
