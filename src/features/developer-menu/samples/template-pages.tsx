import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { RateAppIllustration } from '@/artwork/drawings';
import { DEFAULT_PADDING_FOR_LIST } from '@/foundation/constants';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import type { PageName } from '@/foundation/page-names';
import { useOnScrollYAnimated } from '@/foundation/use-on-scroll-y-animated';
import { commonColor } from '@/theme/common-color';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { ALL_TOPICS } from '@/ui/onboarding/content/topics';
import { ScreenTemplate } from '@/ui/screen-template';
import { AnimatedFlatList } from '@/ui/scroll/animated-flat-list';
import { ALERT_PRIMARY_BUTTON_WIDTH } from '@/ui/templates/alert/alert-layout';
import { AlertTemplate } from '@/ui/templates/alert/alert-template';
import { DrawerTemplate } from '@/ui/templates/drawer/drawer-template';
import { DrawerTemplateContent } from '@/ui/templates/drawer/drawer-template-content';
import { SettingsOption } from '@/ui/templates/settings-option';
import type { TopbarType } from '@/ui/top-bar/topbar-props';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

// The frames of pages, filled with what only shows where things go.

export function AlertTemplateAlertPage() {
  const { colorScheme } = useStyles();
  const [fade] = useState(() => new Animated.Value(0));
  const { text } = commonColor[colorScheme];
  return (
    <AlertTemplate
      fadeValRef={fade}
      header={
        <CorvaneText type="heading-20-semi-bold" style={[styles.centred, { color: text.primary }]}>
          Alert Template
        </CorvaneText>
      }
      footer={
        <>
          <View style={styles.mainButton}>
            <PrimaryButton text="Primary Button" widthType="auto" />
          </View>
          <SecondaryButton text="Secondary Button" />
        </>
      }
    >
      <View style={styles.body}>
        <RateAppIllustration />
        <View style={styles.text}>
          <CorvaneText style={[styles.centred, { color: text.primary }]}>
            Here is some text for the template and above is a nice illustration. Don&apos;t you love it?
          </CorvaneText>
        </View>
      </View>
    </AlertTemplate>
  );
}

export function DrawerTemplateDrawerPage() {
  const { colorScheme } = useStyles();
  const { surfaces, text } = commonColor[colorScheme];
  return (
    <DrawerTemplate
      drawerContentDisabled={false}
      bottomSheetProps={{ backgroundStyle: { backgroundColor: surfaces.surface } }}
    >
      <DrawerTemplateContent
        header={{ title: 'Here is the title' }}
        footer={{
          primaryCTA: { text: 'Primary CTA', onPress: EMPTY_FUNCTION },
          secondaryCTA: { text: 'Secondary CTA', onPress: EMPTY_FUNCTION },
          extraCTA: { text: 'Extra CTA', onPress: EMPTY_FUNCTION },
        }}
      >
        <CorvaneText style={{ color: text.secondary }}>
          Here can be anything: a description, illustration, buttons, forms, inputs, anything :D
        </CorvaneText>
      </DrawerTemplateContent>
    </DrawerTemplate>
  );
}

export const ScreenTemplateSeparatorTopbarPage = () => <TopicsPage pageName="bv.ScreenTemplateSeparatorTopbarPage" />;

export const ScreenTemplateBackgroundTopbarPage = () => (
  <TopicsPage pageName="bv.ScreenTemplateBackgroundTopbarPage" type="background" marginTop={50} />
);

function TopicsPage({ pageName, type, marginTop }: { pageName: PageName; type?: TopbarType; marginTop?: number }) {
  const { closePage } = useClosePage();
  const { scrollY, onScroll } = useOnScrollYAnimated();
  return (
    <ScreenTemplate testID={pageName} topbarProps={{ type, title: 'Template', scrollY, onClose: closePage }}>
      <AnimatedFlatList
        data={ALL_TOPICS}
        keyExtractor={(topic) => topic}
        renderItem={({ item }) => <SettingsOption title={item} onPress={EMPTY_FUNCTION} />}
        onScroll={onScroll}
        scrollEventThrottle={16}
        style={{ marginTop }}
        contentContainerStyle={{ paddingBottom: DEFAULT_PADDING_FOR_LIST }}
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  body: { alignItems: 'center' },
  text: { maxHeight: 100 },
  mainButton: { width: ALERT_PRIMARY_BUTTON_WIDTH, alignSelf: 'center' },
});
