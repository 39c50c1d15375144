import { dismissKeyboard } from '@corvane/platform/keyboard';
import { useEffect, useState } from 'react';
import Animated, { SlideInRight, SlideOutLeft } from 'react-native-reanimated';

import { useSetAdjustResizeAndroid } from '@/foundation/device/soft-input-hooks';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { CREATION_FEEDBACK_DRAWER_STRINGS } from '@/texts/pages/feedback';
import { commonColor } from '@/theme/common-color';
import { DrawerTemplate } from '@/ui/templates/drawer/drawer-template';
import { DrawerTemplateContent } from '@/ui/templates/drawer/drawer-template-content';
import { useDrawerClosing } from '@/ui/templates/drawer/use-drawer-closing';
import { useStyles } from '@/ui/use-styles';

import { CreationFeedbackDrawerInput, type FeedbackContext } from './creation-feedback-drawer-input';
import { CreationFeedbackDrawerMain } from './creation-feedback-drawer-main';
import type { CreationFeedbackType } from './creation-feedback-types-list';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.CreationFeedbackDrawer': FeedbackContext;
  }
}

const SLIDE_MS = 250;

/** Takes what somebody wants to tell the makers: first of which kind it is, then the text. */
export function CreationFeedbackDrawer(context: FeedbackContext) {
  const { colorScheme } = useStyles();
  const { sheetRef, leave } = useDrawerClosing();
  const [chosen, setChosen] = useState<{ title: string; feedbackType: CreationFeedbackType }>();
  useSetAdjustResizeAndroid();
  useEffect(() => Analytics.logEvent(Events.creation.openFeedbackCreation, {}, ['amplitude']), []);

  const closeDrawer = () => leave(dismissKeyboard);
  return (
    <DrawerTemplate
      overrideBottomSheetRef={sheetRef}
      onCloseOverride={closeDrawer}
      drawerContentDisabled={false}
      bottomSheetProps={{ backgroundStyle: { backgroundColor: commonColor[colorScheme].surfaces.surface } }}
    >
      <DrawerTemplateContent header={{ title: chosen?.title ?? CREATION_FEEDBACK_DRAWER_STRINGS.title }}>
        {chosen ? (
          <Animated.View
            key="input"
            entering={SlideInRight.duration(SLIDE_MS)}
            exiting={SlideOutLeft.duration(SLIDE_MS)}
          >
            <CreationFeedbackDrawerInput {...context} feedbackType={chosen.feedbackType} closeDrawer={closeDrawer} />
          </Animated.View>
        ) : (
          <Animated.View key="main" exiting={SlideOutLeft.duration(SLIDE_MS)}>
            <CreationFeedbackDrawerMain onPress={setChosen} />
          </Animated.View>
        )}
      </DrawerTemplateContent>
    </DrawerTemplate>
  );
}
