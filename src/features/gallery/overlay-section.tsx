import { View } from 'react-native';

import { APP_HOSTS } from '@/foundation/build/app-keys';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { navigateToOptionsPickerDrawer } from '@/navigation/page-openers';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { useImageMenuOptions } from '@/ui/menus/use-image-menu-options';
import { useNotificationsMenuOptions } from '@/ui/menus/use-notifications-menu-options';
import { useWebViewMenuOptions } from '@/ui/menus/use-web-view-menu-options';
import type { OptionsPickerDrawerProps } from '@/ui/templates/options-picker/options-picker-drawer';
import { SettingsOption } from '@/ui/templates/settings-option';

import { GallerySection } from './gallery-section';
import { SAMPLE_NOTICES, SAMPLE_PAGES } from './sample-overlays';
import { SheetSection } from './sheet-section';

export const OverlaySection = () => (
  <>
    <Menu title="Toasts and snackbars" entries={SAMPLE_NOTICES} />
    <Menu title="Pages" entries={SAMPLE_PAGES} />
    <OptionMenus />
    <SheetSection />
  </>
);

const SAMPLE_ADDRESS = `https://${APP_HOSTS.webDomain}/`;

function OptionMenus() {
  const menus: Record<string, OptionsPickerDrawerProps> = {
    'Web page': { options: useWebViewMenuOptions(SAMPLE_ADDRESS), modalTitle: COMMON_STRINGS.share },
    Notification: { options: useNotificationsMenuOptions(EMPTY_FUNCTION) },
    'Story picture': { options: useImageMenuOptions(SAMPLE_ADDRESS, 'story', 1) },
  };
  const openers = Object.entries(menus).map(([name, props]) => [name, () => navigateToOptionsPickerDrawer({ props })]);
  return <Menu title="Menus" entries={Object.fromEntries(openers)} />;
}

const Menu = ({ title, entries }: { title: string; entries: Record<string, () => unknown> }) => (
  <GallerySection title={title}>
    <View>
      {Object.entries(entries).map(([name, show]) => (
        <SettingsOption key={name} title={name} onPress={() => void show()} />
      ))}
    </View>
  </GallerySection>
);
