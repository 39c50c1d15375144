import { useState } from 'react';

import { MascotAgeSelectSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { AGE_ROWS } from '@/ui/onboarding/answer-options';
import { OnboardingFullRowCards } from '@/ui/onboarding/onboarding-full-row-cards';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';

import { SETUP_FOOTER_HEIGHT } from '../setup-footer-handle';
import { useSetupMascotContext } from './setup-mascot-context';

const { title, description } = PAGES_STRINGS['bv.SetupWithLikesPage'].age;

export function AgeMascotScene() {
  const { footerRef, selectedAgeRef } = useSetupMascotContext();
  const [chosen, setChosen] = useState<string | null>(null);

  function choose(age: string) {
    setChosen(age);
    selectedAgeRef.current = age;
    footerRef.current?.changeButtonState('enabled');
  }
  return (
    <OnboardingTitleWithContentStep
      icon={<MascotAgeSelectSvg />}
      title={title}
      subtitle={description}
      content={<OnboardingFullRowCards options={AGE_ROWS} selectedValue={chosen} onPress={choose} />}
      contentAlign="flex-start"
      footerHeight={SETUP_FOOTER_HEIGHT}
    />
  );
}
