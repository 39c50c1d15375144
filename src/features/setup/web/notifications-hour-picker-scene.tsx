import { StyleSheet } from 'react-native';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { Entrance } from '@/ui/entrance';
import { TITLE_ANIMATION } from '@/ui/onboarding/content/setup-constants';
import { NotificationsHourPicker } from '@/ui/onboarding/hour-picker/notifications-hour-picker';
import { OnboardingTitle } from '@/ui/onboarding/onboarding-title';
import { useStyles } from '@/ui/use-styles';

import { useSetupContext } from '../mascot/setup-mascot-context';
import { SETUP_WEB_FUNNEL_ID, useSetupWebFunnelContext } from './setup-web-funnel-context';

const { title, subtitle } = PAGES_STRINGS['bv.SetupWithLikesPage'].notificationsHourPicker;

export function NotificationsHourPickerScene() {
  const { styles } = useStyles(createStyleSheet);
  const setup = useSetupNotificationHourPickerContext();
  return (
    <NotificationsHourPicker
      selectedHourIndex={setup.selectedHourIndex}
      setSelectedIndex={setup.setSelectedHourIndex}
      backgroundAnimatedStyle={setup.backgroundAnimatedStyle}
      updateBackgroundAnimatedColor={setup.updateBackgroundAnimatedColor}
    >
      <OnboardingTitle title={title} />
      <Entrance from={TITLE_ANIMATION.from} delay={TITLE_ANIMATION.delay}>
        <CorvaneText type="body-16-regular" style={styles.subtitle}>
          {subtitle}
        </CorvaneText>
      </Entrance>
    </NotificationsHourPicker>
  );
}

/** Of the setup around the scene. */
export function useSetupNotificationHourPickerContext() {
  const webFunnel = useSetupWebFunnelContext();
  const otherSetup = useSetupContext();
  return webFunnel.componentId === SETUP_WEB_FUNNEL_ID ? webFunnel : otherSetup;
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    subtitle: {
      marginTop: spacing.m,
      marginBottom: spacing.xl,
      lineHeight: scaleToFontSettings(24),
      color: commonColor[colorScheme].text.secondary,
    },
  });
