import {
  AccountManagementSection,
  ElevatedButton,
  ProfilePreviewScreen,
  SettingsPageTemplate,
  useSemanticColors,
  WelcomeStoriesTemplate,
} from '@corvane/core-components';
import { palettes } from '@corvane/core-components/tokens/palettes';
import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { CorvaneText } from '@/ui/corvane-text';

import { GallerySection } from '../gallery-section';
import { SAMPLE_PICTURE } from '../sample-picture';
import { AlwaysLight } from './always-light';

const PICTURE = { uri: SAMPLE_PICTURE };
const SLIDES = [
  { image: PICTURE, title: 'Walk with the caravans', subtitle: 'Eleven days from well to well, in a few minutes.' },
  { image: PICTURE, title: 'Meet who was there', subtitle: 'Traders, scribes and a camel of strong opinions.' },
  { image: PICTURE, title: 'Test what you know', subtitle: 'The last word is a battle of wits.' },
];
const nothing = () => {};

/** Whole pages. */
export const TemplateSection = () => (
  <>
    <Profiles />
    <SettingsPages />
    <Welcome />
  </>
);

const Profiles = () => (
  <GallerySection title="Core profiles">
    <View style={styles.page}>
      <ProfilePreviewScreen username="Ana Pop" onSettingsPress={nothing} feedbackOrigin="gallery" />
    </View>
    <View style={styles.page}>
      <ProfilePreviewScreen username="owl" profileImage={PICTURE} enableFeedbackButton={false} theme="Emerald" />
    </View>
  </GallerySection>
);

function SettingsPages() {
  const [outcome, setOutcome] = useState('');
  const account = {
    onLogoutPress: () => setOutcome('Logged out'),
    onDeleteAccountPress: () => setOutcome('Deleted'),
  };
  return (
    <AlwaysLight>
      <GallerySection title="Core settings">
        <View style={styles.settings}>
          <SettingsPageTemplate
            onClose={nothing}
            supportSection={{ onRateAppPress: nothing, onContactUsPress: nothing }}
            legalSection={{ onTermsPress: nothing, onPrivacyPress: nothing, onFaqPress: nothing }}
            accountSection={account}
            versionSection={{ buildNumber: '618' }}
          />
        </View>
        <View style={styles.ground}>
          <AccountManagementSection
            {...account}
            showLogoutConfirmation
            separateSections
            destructiveDeleteAccount
            logoutHeaderTitle="For now"
            deleteHeaderTitle="For good"
          />
        </View>
        <CorvaneText type="body-16-regular">{outcome}</CorvaneText>
      </GallerySection>
    </AlwaysLight>
  );
}

function Welcome() {
  const { text } = useSemanticColors();
  const [isShown, setIsShown] = useState(false);
  const close = () => setIsShown(false);
  return (
    <GallerySection title="Core welcome">
      <ElevatedButton isFullWidth onPress={() => setIsShown(true)}>
        Welcome stories
      </ElevatedButton>
      <Modal visible={isShown} onRequestClose={close}>
        <WelcomeStoriesTemplate slides={SLIDES} containerStyle={{ backgroundColor: text.primary }} onComplete={close} />
      </Modal>
    </GallerySection>
  );
}

const styles = StyleSheet.create({
  page: { height: 480, overflow: 'hidden' },
  settings: { height: 760, overflow: 'hidden' },
  // Of a settings page, which stays light.
  ground: { padding: 16, backgroundColor: palettes.Gray[100] },
});
