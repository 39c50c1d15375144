import { View } from 'react-native';

import { SettingsOption } from '@/ui/templates/settings-option';

import { GallerySection } from './gallery-section';
import { SAMPLE_NOTICES, SAMPLE_PAGES } from './sample-overlays';
import { SheetSection } from './sheet-section';

export const OverlaySection = () => (
  <>
    <Menu title="Toasts and snackbars" entries={SAMPLE_NOTICES} />
    <Menu title="Pages" entries={SAMPLE_PAGES} />
    <SheetSection />
  </>
);

const Menu = ({ title, entries }: { title: string; entries: Record<string, () => unknown> }) => (
  <GallerySection title={title}>
    <View>
      {Object.entries(entries).map(([name, show]) => (
        <SettingsOption key={name} title={name} onPress={() => void show()} />
      ))}
    </View>
  </GallerySection>
);
