import { ImageContextItem, SettingsListItem } from '@corvane/core-components';
import { BookScanIcon, CoreCaretRightIcon, CoreSearchIcon } from '@corvane/core-components/components/icons';

import { GalleryRow, GallerySection } from '../gallery-section';

const nothing = () => {};
const right = { icon: <CoreCaretRightIcon /> };

/** What a page is laid out with. */
export function CardSection() {
  return <ListItems />;
}

const ListItems = () => (
  <GallerySection title="Core list items">
    <SettingsListItem
      left={{ icon: <BookScanIcon /> }}
      textGroup={{ title: 'Reading', subtitle: 'Text size and voice' }}
      right={right}
      onPress={nothing}
    />
    <SettingsListItem
      left={{ icon: <CoreSearchIcon />, iconColor: '#337FBA', variant: 'transparent' }}
      textGroup={{ title: 'Search', titleColor: '#337FBA' }}
      right={right}
      theme="Emerald"
    />
    <SettingsListItem textGroup={{ title: 'Not for guests' }} right={right} onPress={nothing} disabled />
    <GalleryRow>
      <ImageContextItem leftComponent={<BookScanIcon />} title="Twelve" subtitle="stories read" />
      <ImageContextItem
        leftComponent={<BookScanIcon />}
        leftComponentSize={48}
        gap={0}
        title="Twelve"
        subtitle="Stories read"
        subtitleIcon={<CoreSearchIcon />}
        subtitleIconPosition="right"
        titlePosition="bottom"
        theme="Emerald"
      />
    </GalleryRow>
  </GallerySection>
);
