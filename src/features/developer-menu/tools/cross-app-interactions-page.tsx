/*
 * Shows a ready-made scene of apps inside the usual screen frame, with a close button. The
 * configuration and the order of the apps come from the shared package.
 */
import {
  AppsDiscoveryScene,
  isKnownAppCode,
  QUILLOTTA_APP_CONFIG,
  QUILLOTTA_GALAXY_APP_ORDER,
} from '@corvane/core-components';
import { useGetAppPress } from '@corvane/core-components/cross-app/use-get-app-press';

import { ScreenTemplate } from '@/ui/screen-template';
import { useClosePage } from '@/ui/use-close-page';

/** The maker's apps, each with its install link. */
export function DeveloperMenuCrossAppInteractionsPage() {
  const { closePage } = useClosePage();
  // A press reaches this function only if `isKnownAppCode` accepts the app's code; for another
  // code nothing happens.
  const getApp = useGetAppPress('dev-menu-apps');
  return (
    <ScreenTemplate
      testID="bv.DeveloperMenuCrossAppInteractionsPage"
      topbarProps={{ title: 'Apps', onClose: closePage }}
    >
      <AppsDiscoveryScene
        apps={QUILLOTTA_APP_CONFIG}
        appOrder={QUILLOTTA_GALAXY_APP_ORDER}
        onSelectApp={(app) => isKnownAppCode(app) && void getApp(app)}
      />
    </ScreenTemplate>
  );
}
