import { type ReactNode, useEffect, useState } from 'react';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { SCENE_TRANSITIONS } from '@/ui/onboarding/scene-transitions';

import { SetupPage } from '../setup-page';
import { ChooseCorvaneScene } from './choose-corvane-scene';
import { HistoricalFiguresScene } from './historical-figures-scene';
import { NotificationsHourPickerScene } from './notifications-hour-picker-scene';
import {
  SETUP_WEB_FUNNEL_SCENES,
  type SetupWebFunnelScene,
  useSetupWebFunnelContext,
} from './setup-web-funnel-context';
import { SetupWebFunnelProvider } from './setup-web-funnel-provider';
import { useSetupWebFunnelScenes } from './use-setup-web-funnel-scenes';
import { WelcomeToCorvaneScene } from './welcome-to-corvane-scene';

/** The bar never fills: the main screen is what is left. */
const PROGRESS_STEPS = 5;

/** The short setup of somebody who has signed up on the web site. */
export function SetupWebFunnelPageWrapper() {
  return (
    <SetupWebFunnelProvider>
      <SetupWebFunnelUsersPage />
    </SetupWebFunnelProvider>
  );
}

function SetupWebFunnelUsersPage() {
  const setup = useSetupWebFunnelContext();
  const { currentScene, onNextPress, onMoveToNextScene } = useSetupWebFunnelScenes();
  const [isCloseUp, setIsCloseUp] = useState(false);
  useEffect(() => Analytics.logEvent(Events.onboarding.openSetupWebFunnelPage, {}, ['amplitude']), []);
  const scenes: Record<SetupWebFunnelScene, ReactNode> = {
    'welcome-to-corvane': <WelcomeToCorvaneScene />,
    'historical-figures': <HistoricalFiguresScene />,
    'choose-corvane': <ChooseCorvaneScene onMoveToNextScene={onMoveToNextScene} onCloseUp={() => setIsCloseUp(true)} />,
    'notification-time-question': <NotificationsHourPickerScene />,
  };
  return (
    <SetupPage
      pageName="bv.SetupWebFunnelUsersPage"
      setup={setup}
      currentScene={currentScene}
      transition={SCENE_TRANSITIONS.upwards}
      progress={{
        sceneIndex: SETUP_WEB_FUNNEL_SCENES.indexOf(currentScene),
        fullAt: PROGRESS_STEPS,
        isOverPicture: isCloseUp && currentScene === 'choose-corvane',
      }}
      footer={{ onNextPress, hasBacking: currentScene !== 'notification-time-question' }}
    >
      {scenes[currentScene]}
    </SetupPage>
  );
}
