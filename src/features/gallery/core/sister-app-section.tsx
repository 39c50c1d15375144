import {
  AppInfoScene,
  BackButton,
  CoreCrossAppRecommendationScene,
  CrossAppInteractionsDevScreen,
  ElevatedButton,
  QUILLOTTA_APP_CONFIG,
  SOLVEXA_SECTIONS,
  SolvexaContentPreviewCard,
  SolvexaStoryCard,
} from '@corvane/core-components';
import { type ReactNode, useState } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';

import { GallerySection } from '../gallery-section';
import { AlwaysLight } from './always-light';

const nothing = () => {};

/** The maker's other apps, and how they are shown. */
export const SisterAppSection = () => (
  <>
    <Pages />
    <Cards />
  </>
);

function Pages() {
  const [page, setPage] = useState<ReactNode>();
  const close = () => setPage(undefined);
  const renderButton = (name: string, shown: ReactNode) => (
    <ElevatedButton key={name} isFullWidth variant="flat" onPress={() => setPage(shown)}>
      {name}
    </ElevatedButton>
  );
  return (
    <>
      <GallerySection title="Core app pages">
        {Object.values(QUILLOTTA_APP_CONFIG).map((config) =>
          renderButton(`About ${config.name}`, <AppInfoScene config={config} onBack={close} />),
        )}
      </GallerySection>
      <GallerySection title="Core recommendations">
        {Object.values(SOLVEXA_SECTIONS).map(({ app, name, items: [{ title, imageUrl }] }) =>
          renderButton(
            `Something in ${name}`,
            <CoreCrossAppRecommendationScene
              recommendation={{ app, title, image: imageUrl, subtitle: 'Less < more', descriptionHtml: '', ctaUrl: '' }}
              currentAppName="Corvane"
              onClose={close}
            />,
          ),
        )}
      </GallerySection>
      <GallerySection title="Core install links">
        {renderButton(
          'Links to all apps',
          <AlwaysLight>
            <BackButton onPress={close} />
            <CrossAppInteractionsDevScreen />
          </AlwaysLight>,
        )}
      </GallerySection>
      <Modal visible={page !== undefined} onRequestClose={close}>
        {page}
      </Modal>
    </>
  );
}

function Cards() {
  const [story] = SOLVEXA_SECTIONS.corvane.items;
  const [book] = SOLVEXA_SECTIONS.brenvik.items;
  return (
    <GallerySection title="Core programme cards">
      <ScrollView horizontal>
        <View style={styles.row}>
          {['available', 'coming-soon', 'early-access', 'something else'].map((state) => (
            <SolvexaStoryCard key={state} item={{ ...story, state }} captionColor="#FF995B" onPress={nothing} />
          ))}
        </View>
      </ScrollView>
      <ScrollView horizontal>
        <View style={[styles.row, styles.ground]}>
          <SolvexaContentPreviewCard item={{ ...book, progressPercent: 99.6 }} onPress={nothing} />
          <SolvexaContentPreviewCard item={{ ...book, completed: true }} onPress={nothing} />
          <SolvexaContentPreviewCard item={{ ...book, state: 'coming-soon' }} onPress={nothing} />
        </View>
      </ScrollView>
    </GallerySection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  ground: { backgroundColor: '#151515' },
});
