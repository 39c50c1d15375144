import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { SceneSheet } from '@/ui/sheet/scene-sheet';

import { GallerySection } from './gallery-section';

const BACKDROPS = { 'Sheet that a tap closes': 'closes', 'Sheet that holds': 'holds' } as const;

/** A sheet over a page, with each kind of backdrop. */
export function SheetSection() {
  const [backdrop, setBackdrop] = useState<'closes' | 'holds'>();
  const close = () => setBackdrop(undefined);
  return (
    <GallerySection title="Sheets">
      {Object.entries(BACKDROPS).map(([name, kind]) => (
        <SecondaryButton key={name} text={name} onPress={() => setBackdrop(kind)} />
      ))}
      <Modal transparent visible={backdrop !== undefined} onRequestClose={close}>
        <GestureHandlerRootView style={styles.screen}>
          <SceneSheet backdrop={backdrop} snapPoints={['40%']} enablePanDownToClose onClose={close}>
            <View style={styles.content}>
              <PrimaryButton text={ACTIONS_STRINGS.gotIt} onPress={close} />
            </View>
          </SceneSheet>
        </GestureHandlerRootView>
      </Modal>
    </GallerySection>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { padding: spacing.xl } });
