import { ElevatedButton, InAppAnnouncementsScene, useCoreConfig } from '@corvane/core-components';
import { CircularGradientBackground } from '@corvane/core-components/components/scenes/circular-gradient-background';
import { type ComponentProps, useState } from 'react';
import { Modal, StyleSheet } from 'react-native';

import { GallerySection } from '../gallery-section';
import { SAMPLE_PICTURE } from '../sample-picture';

const nothing = () => {};
const LONG_TEXT = 'A caravan is on its way through the whole map, and every reader can follow it. '.repeat(8);

const MESSAGES: ComponentProps<typeof InAppAnnouncementsScene>['messages'] = [
  { title: 'Paths', description: LONG_TEXT, imageUrl: SAMPLE_PICTURE, deepLink: 'paths' },
  {
    title: 'Battles',
    description: [{ text: 'Ten questions, ' }, { text: 'one', bold: true }, { text: ' opponent.' }],
    imageUrl: SAMPLE_PICTURE,
  },
  { title: 'Voices', description: 'Stories are read aloud.', imageUrl: '', deepLink: 'voices' },
];

/** What fills the screen. */
export function SceneSection() {
  const { colorMode = 'light', defaultTheme = 'default' } = useCoreConfig();
  const [messages, setMessages] = useState<typeof MESSAGES>();
  const close = () => setMessages(undefined);
  return (
    <GallerySection title="Core scenes">
      <CircularGradientBackground innerColor="#337FBA" outerColor="#337FBA" blurRadius={4} style={styles.glow} />
      <ElevatedButton isFullWidth onPress={() => setMessages(MESSAGES)}>
        Announcements
      </ElevatedButton>
      <ElevatedButton isFullWidth variant="flat" onPress={() => setMessages(MESSAGES.slice(0, 1))}>
        One announcement
      </ElevatedButton>
      <Modal visible={messages !== undefined} onRequestClose={close}>
        <InAppAnnouncementsScene
          title="What is new in the world of stories"
          messages={messages ?? []}
          mode={colorMode}
          theme={defaultTheme}
          onClose={close}
          onMessagePress={nothing}
        />
      </Modal>
    </GallerySection>
  );
}

const styles = StyleSheet.create({ glow: { height: 160 } });
