import {
  AppsDiscoveryScene,
  isKnownAppCode,
  QUILLOTTA_APP_CONFIG,
  QUILLOTTA_GALAXY_APP_ORDER,
  useOpenCrossAppLink,
} from '@corvane/core-components';

import { ScreenTemplate } from '@/ui/screen-template';
import { useClosePage } from '@/ui/use-close-page';

/** The maker's apps, each with its install link. */
export function DeveloperMenuCrossAppInteractionsPage() {
  const { closePage } = useClosePage();
  const openLink = useOpenCrossAppLink();

  function openApp(app: string) {
    if (isKnownAppCode(app)) openLink({ targetApp: app, location: 'dev-menu-apps' }).catch(() => undefined);
  }

  return (
    <ScreenTemplate
      testID="bv.DeveloperMenuCrossAppInteractionsPage"
      topbarProps={{ title: 'Apps', onClose: closePage }}
    >
      <AppsDiscoveryScene apps={QUILLOTTA_APP_CONFIG} appOrder={QUILLOTTA_GALAXY_APP_ORDER} onSelectApp={openApp} />
    </ScreenTemplate>
  );
}
