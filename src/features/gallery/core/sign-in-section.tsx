import {
  BackButton,
  CloseButton,
  CoreAuthPage,
  CoreTextInput,
  ElevatedButton,
  IconButton,
  MuteButton,
  PlayPauseButton,
  SubtitlesButton,
  UnifiedEmailAuthFlow,
  UnifiedEmailAuthModal,
} from '@corvane/core-components';
import { ShareFeedbackButton } from '@corvane/core-components/components/buttons/icon-buttons';
import * as drawings from '@corvane/core-components/components/icons';
import Mail from 'lucide-react-native/icons/mail';
import { type ComponentRef, useRef, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { CorvaneText } from '@/ui/corvane-text';

import { GalleryRow, GallerySection } from '../gallery-section';
import { AlwaysLight } from './always-light';

const { IconFrame: _frame, PaddedIcon: _circle, ...icons } = drawings;
const nothing = () => {};

/** The way in, and the small pieces that it is made of. */
export function SignInSection() {
  return (
    <>
      <GallerySection title="Core icons">
        <GalleryRow>
          {Object.entries(icons).map(([name, Icon]) => (
            <Icon key={name} size={40} />
          ))}
          <drawings.CoreGoogleIcon monochrome size={40} />
        </GalleryRow>
      </GallerySection>
      <GallerySection title="Core icon buttons">
        <GalleryRow>
          <BackButton />
          <CloseButton variant="elevated" />
          <CloseButton disabled />
          <MuteButton variant="flat-dark" iconColor="#FFFFFF" />
          <MuteButton muted variant="flat-dark" iconColor="#FFFFFF" />
          <SubtitlesButton />
          <SubtitlesButton enabled />
          <PlayPauseButton />
          <PlayPauseButton paused size={80} iconSize={40} variant="flat-dark" iconColor="#FFFFFF" />
          <ShareFeedbackButton />
          <IconButton icon={Mail} aria-label="Mail" variant="transparent" />
        </GalleryRow>
      </GallerySection>
      <TextInputs />
      <SignIn />
    </>
  );
}

function TextInputs() {
  const [text, setText] = useState('');
  const field = { value: text, onChangeText: setText };
  return (
    <GallerySection title="Core text inputs">
      <CoreTextInput {...field} placeholder="A name" description="As others will read it." />
      <CoreTextInput {...field} placeholder="A name that is missing" hasError errorMessage="This is needed." />
      <CoreTextInput {...field} placeholder="A name that is fixed" disabled unfocusedBorderColor="#C5C5C5" />
    </GallerySection>
  );
}

function SignIn() {
  const modal = useRef<ComponentRef<typeof UnifiedEmailAuthModal>>(null);
  const flow = useRef<ComponentRef<typeof UnifiedEmailAuthFlow>>(null);
  const [hasPage, setHasPage] = useState(false);
  const [hasFlow, setHasFlow] = useState(false);
  const [outcomes, setOutcomes] = useState<string[]>([]);
  const tell = (outcome: string) => setOutcomes((earlier) => [...earlier, outcome]);
  const onCancel = () => tell('cancelled');
  const present = () => modal.current?.present({ onSuccess: ({ type }) => tell(type), onCancel });
  const presentFlow = () =>
    flow.current?.present({
      onSuccess({ type }) {
        tell(type);
        flow.current?.dismiss();
      },
      onCancel,
    });

  return (
    <GallerySection title="Core sign-in">
      <ElevatedButton isFullWidth onPress={present}>
        E-mail sheet
      </ElevatedButton>
      <ElevatedButton
        isFullWidth
        variant="flat"
        onPress={() => {
          present();
          modal.current?.dismiss();
        }}
      >
        Open and close
      </ElevatedButton>
      <ElevatedButton isFullWidth variant="flat" onPress={() => modal.current?.dismiss()}>
        Close what is closed
      </ElevatedButton>
      <ElevatedButton isFullWidth variant="flat" onPress={() => setHasFlow(true)}>
        E-mail sheet in a page
      </ElevatedButton>
      <ElevatedButton isFullWidth variant="flat" onPress={() => setHasPage(true)}>
        Sign-in page
      </ElevatedButton>
      <CorvaneText type="body-16-regular" testID="sign-in-outcomes">
        {outcomes.join(', ')}
      </CorvaneText>
      <UnifiedEmailAuthModal ref={modal} />
      <Modal visible={hasFlow} onRequestClose={() => setHasFlow(false)}>
        <View style={styles.page}>
          <CloseButton onPress={() => setHasFlow(false)} />
          <ElevatedButton isFullWidth onPress={presentFlow}>
            Open the sheet
          </ElevatedButton>
          <UnifiedEmailAuthFlow ref={flow} androidClosedSnapPoint="60%" />
        </View>
      </Modal>
      <Modal visible={hasPage} onRequestClose={() => setHasPage(false)}>
        <AlwaysLight>
          <CoreAuthPage
            socialButtons={{
              onEmailPress: nothing,
              onApplePress: nothing,
              onGooglePress: nothing,
              onFacebookPress: nothing,
            }}
            tosUrl="https://corvane.example/terms"
            privacyUrl="https://corvane.example/privacy"
            onClosePress={() => setHasPage(false)}
            onSkipPress={() => setHasPage(false)}
          />
        </AlwaysLight>
      </Modal>
    </GallerySection>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
