import { showSystemAlert } from '@corvane/platform/system-alert';
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GalleryPage } from '@/features/gallery/gallery-page';
import { APP_ENV } from '@/foundation/build/environment';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { useStateWithRef } from '@/foundation/hooks';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { TextOption } from '@/ui/onboarding/text-option';
import { useBackHandler } from '@/ui/use-back-handler';
import { useStyles } from '@/ui/use-styles';

import { DeveloperListPage } from '../kit/developer-list-page';
import type { DeveloperMenuItem } from '../kit/developer-menu-item';
import { DeveloperMenuChipComponents } from './chip-components';
import { DeveloperMenuPrimaryButtonComponents } from './primary-button-components';

const PANELS = {
  'brenvik-text-button': () => <TextOptionSample />,
  'corvane-chip': () => <DeveloperMenuChipComponents />,
  'primary-button': () => <DeveloperMenuPrimaryButtonComponents />,
  'secondary-button': () => (
    <View style={styles.secondaryButton}>
      <SecondaryButton text="Secondary CTA" onPress={() => showSystemAlert({ title: 'Preessed!' })} />
    </View>
  ),
} satisfies Record<string, () => ReactElement>;

type Panel = keyof typeof PANELS;

/** Pieces of the kit, a kind at a time. Where readers can't get to, the gallery shows all of it. */
export function DeveloperMenuComponentsPage() {
  const { developerItems, state } = useDeveloperMenuComponents();
  const [isGalleryOpen, setIsGalleryOpen] = useState(false);
  const closeGallery = () => setIsGalleryOpen(false);
  useBackHandler(closeGallery, [], !isGalleryOpen);

  if (isGalleryOpen) return <GalleryPage onClose={closeGallery} />;
  const gallery = { title: 'Gallery', action: () => setIsGalleryOpen(true) };
  return (
    <DeveloperListPage
      pageName="bv.DeveloperMenuComponentsPage"
      title={PAGES_STRINGS['bv.DeveloperMenuPage'].components}
      items={APP_ENV === 'main' ? developerItems : [...developerItems, gallery]}
      keyPrefix="developer-menu-components-"
      icon="none"
      hasChevrons
      footer={state && PANELS[state]()}
    />
  );
}

export function useDeveloperMenuComponents() {
  const [state, setState, latest] = useStateWithRef<Panel | undefined>(undefined);
  const [developerItems] = useState(() =>
    (Object.keys(PANELS) as Panel[]).map((key): DeveloperMenuItem => ({
      title: key
        .split('-')
        .map((word) => word[0].toUpperCase() + word.slice(1))
        .join(' '),
      action: () => setState(latest.current === key ? undefined : key),
    })),
  );
  return { developerItems, state };
}

function TextOptionSample() {
  const { colorScheme } = useStyles();
  const style = { color: commonColor[colorScheme].text.primary };
  return (
    <View style={styles.textOption}>
      <TextOption
        leftComponent={<CorvaneText style={style}>Left</CorvaneText>}
        rightComponent={<CorvaneText style={style}>Right</CorvaneText>}
        onPress={EMPTY_FUNCTION}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  textOption: { marginTop: spacing.m, marginHorizontal: 32 },
  secondaryButton: { marginTop: spacing.m },
});
