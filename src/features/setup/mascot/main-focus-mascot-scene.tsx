import { useState } from 'react';

import { MascotMainFocusSvg } from '@/artwork/drawings';
import { shuffleArray } from '@/foundation/shuffle-array';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { MAIN_FOCUS_CARDS } from '@/ui/onboarding/answer-options';
import { OnboardingLargeCards } from '@/ui/onboarding/onboarding-large-cards';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';

import { SETUP_FOOTER_HEIGHT } from '../setup-footer-handle';
import { useSetupMascotContext } from './setup-mascot-context';

const { title, subtitle } = PAGES_STRINGS['bv.SetupWithLikesPage'].mainFocus;

export function MainFocusMascotScene({ onSkipPress }: { onSkipPress: () => void }) {
  const { footerRef, setSelectedMainFocus } = useSetupMascotContext();
  const [options] = useState(() => shuffleArray(MAIN_FOCUS_CARDS));
  const [chosen, setChosen] = useState<string | null>(null);

  function choose(mainFocus: string) {
    setChosen(mainFocus);
    setSelectedMainFocus(mainFocus);
    footerRef.current?.changeButtonState('enabled');
  }
  return (
    <OnboardingTitleWithContentStep
      icon={<MascotMainFocusSvg />}
      title={title}
      subtitle={subtitle}
      content={<OnboardingLargeCards cardSize={160} options={options} selectedValue={chosen} onPress={choose} />}
      contentAlign="flex-start"
      footerHeight={SETUP_FOOTER_HEIGHT}
      onSkipPress={onSkipPress}
    />
  );
}
