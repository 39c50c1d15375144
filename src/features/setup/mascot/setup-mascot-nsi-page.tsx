import type { ReactNode } from 'react';

import { usePersistObjectCustomContexts } from '@/foundation/storage/named-contexts';
import { SCENE_TRANSITIONS } from '@/ui/onboarding/scene-transitions';

import { SetupPage } from '../setup-page';
import { AgeMascotScene } from './age-mascot-scene';
import { ChooseTopicsMascotScene } from './choose-topics-mascot-scene';
import { MainFocusMascotScene } from './main-focus-mascot-scene';
import {
  BenefitFunMascotScene,
  BenefitInteractiveMascotScene,
  BenefitUncoveringScene,
  PersonalizedHiMascotScene,
  TopicsSelectedMascotScene,
} from './mascot-speech-scenes';
import { NotificationsHourPickerScene } from './notifications-hour-picker-scene';
import {
  SETUP_MASCOT_NSI_SCENES,
  type SetupMascotPageProps,
  type SetupMascotScene,
  useSetupMascotContext,
} from './setup-mascot-context';
import { SetupMascotProvider } from './setup-mascot-provider';
import { SurveyComingScene } from './survey-coming-scene';
import { useSetupMascotNSIScenes } from './use-setup-mascot-nsi-scenes';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.SetupMascotNSIPage': SetupMascotPageProps;
  }
}

const NO_HEADER_SCENES: SetupMascotScene[] = [
  'personalized-hi-mascot',
  'topics-selected-mascot',
  'benefit-interactive-mascot',
  'benefit-fun-mascot',
];
const SCENES_WITHOUT_BACKING: SetupMascotScene[] = ['main-focus-mascot', 'notification-time-question-mascot'];

/** The mascot gets to know somebody who has gone on without an account, or has made one only afterwards. */
export function SetupMascotNSIPageWrapper(props: SetupMascotPageProps) {
  return (
    <SetupMascotProvider {...props}>
      <SetupMascotNSIPage />
    </SetupMascotProvider>
  );
}

function SetupMascotNSIPage() {
  usePersistObjectCustomContexts(); // the next start must know that the sign-in was skipped
  const setup = useSetupMascotContext();
  const { currentScene, onNextPress, onSkipMainFocusScene } = useSetupMascotNSIScenes();
  const scenes: Record<SetupMascotScene, ReactNode> = {
    'personalized-hi-mascot': <PersonalizedHiMascotScene />,
    'main-focus-mascot': <MainFocusMascotScene onSkipPress={onSkipMainFocusScene} />,
    'age-mascot': <AgeMascotScene />,
    'choose-topics-mascot': <ChooseTopicsMascotScene />,
    'topics-selected-mascot': <TopicsSelectedMascotScene />,
    'benefit-interactive-mascot': <BenefitInteractiveMascotScene />,
    'benefit-fun-mascot': <BenefitFunMascotScene />,
    'notification-time-question-mascot': <NotificationsHourPickerScene />,
    'benefit-uncovering-mascot': <BenefitUncoveringScene />,
    'survey-coming-mascot': <SurveyComingScene />,
  };
  return (
    <SetupPage
      pageName="bv.SetupMascotNSIPage"
      setup={setup}
      currentScene={currentScene}
      transition={SCENE_TRANSITIONS.sideways}
      progress={{
        sceneIndex: SETUP_MASCOT_NSI_SCENES.indexOf(currentScene),
        fullAt: SETUP_MASCOT_NSI_SCENES.length - 1,
        isVisible: !NO_HEADER_SCENES.includes(currentScene),
      }}
      footer={{
        onNextPress,
        hasBacking: !SCENES_WITHOUT_BACKING.includes(currentScene),
        hasSkipButton: currentScene === 'choose-topics-mascot',
        canPulsate: true,
      }}
    >
      {scenes[currentScene]}
    </SetupPage>
  );
}
