import { useOnComponentUnmount } from '@/foundation/value-hooks';
import { DrawerTemplate } from '@/ui/templates/drawer/drawer-template';
import { DrawerTemplateContent } from '@/ui/templates/drawer/drawer-template-content';
import { useDrawerClosing } from '@/ui/templates/drawer/use-drawer-closing';

type InAppFeedbackSurveyDrawerProps = { onDrawerClose?: () => void };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.InAppFeedbackSurveyDrawer': InAppFeedbackSurveyDrawerProps;
  }
}

/** Stand-in: until the survey is built it asks nothing, and tells its opener however it closes. */
export function InAppFeedbackSurveyDrawer({ onDrawerClose }: InAppFeedbackSurveyDrawerProps) {
  const { sheetRef, leave } = useDrawerClosing();
  useOnComponentUnmount(onDrawerClose);
  return (
    <DrawerTemplate overrideBottomSheetRef={sheetRef} onCloseOverride={() => leave()} drawerContentDisabled={false}>
      <DrawerTemplateContent
        header={{ title: 'The survey is not built yet' }}
        footer={{ primaryCTA: { text: 'Close', onPress: () => leave() } }}
      />
    </DrawerTemplate>
  );
}
