import { CoreAlertOverlay, CoreModalAlert, ElevatedButton } from '@corvane/core-components';
import { type ComponentRef, useRef, useState } from 'react';
import { Modal } from 'react-native';

import { GallerySection } from '../gallery-section';
import { SAMPLE_PICTURE } from '../sample-picture';

const ALERTS = { 'Alert that a tap closes': false, 'Alert that insists': true };

export function AlertSection() {
  const alert = useRef<ComponentRef<typeof CoreModalAlert>>(null);
  const [insists, setInsists] = useState<boolean>();
  const close = () => alert.current?.requestClose();
  return (
    <GallerySection title="Core alerts">
      {Object.entries(ALERTS).map(([name, kind]) => (
        <ElevatedButton key={name} isFullWidth onPress={() => setInsists(kind)}>
          {name}
        </ElevatedButton>
      ))}
      <CoreAlertOverlay title="Only a title" enableAnimation={false} secondaryButtonTitle="Nothing to press" />
      <Modal transparent visible={insists !== undefined} onRequestClose={insists ? undefined : close}>
        <CoreModalAlert ref={alert} disableBackdropClose={insists} onRequestClose={() => setInsists(undefined)}>
          <CoreAlertOverlay
            imageUrl={SAMPLE_PICTURE}
            title="Leave the caravan?"
            subtitle="It goes on without you, and you can join it again tomorrow."
            primaryButtonTitle="Leave"
            onPrimaryPress={close}
            secondaryButtonTitle="Stay"
            onSecondaryPress={close}
            theme="Emerald"
          />
        </CoreModalAlert>
      </Modal>
    </GallerySection>
  );
}
