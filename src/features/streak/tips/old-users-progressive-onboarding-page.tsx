import { type ComponentProps, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { CloseThickSvg } from '@/artwork/drawings';
import { OLD_USERS_PROGRESSIVE_ONBOARDING_SCENES, SCREEN_HEADER_MARGIN } from '@/foundation/constants';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { READING_GOAL_IMAGE, STREAK_FREEZE_IMAGE } from '@/foundation/remote-images';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { STREAK_TEXTS } from '@/texts/pages/streaks';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPercentageFromValueWithinRange } from '@/theme/value-range';
import { IconButton } from '@/ui/buttons/icon-button';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { Dialog, DialogTitle } from '@/ui/dialog';
import { Entrance } from '@/ui/entrance';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { SCENE_TRANSITIONS } from '@/ui/onboarding/scene-transitions';
import { useSceneOrder } from '@/ui/onboarding/use-scene-order';
import { ProgressTrack } from '@/ui/progress/progress-track';
import { ScreenTemplate } from '@/ui/screen-template';
import { AnimatedScrollView } from '@/ui/scroll/animated-scroll-view';
import { useSeparator } from '@/ui/scroll/use-separator';
import { useBackHandler } from '@/ui/use-back-handler';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.OldUsersProgressiveOnboardingPage': OldUsersProgressiveOnboardingPageProps;
  }
}

type OldUsersProgressiveOnboardingPageProps = { onPageClose?: () => void };

type Scene = (typeof OLD_USERS_PROGRESSIVE_ONBOARDING_SCENES)[number];

const TEXTS = STREAK_TEXTS['bv.OldUsersProgressiveOnboardingPage'];

const SCENES: Record<Scene, { title: string; subtitle: string; images: Record<ColorScheme, string> }> = {
  'reading-goal': { ...TEXTS.readingGoal, images: READING_GOAL_IMAGE },
  'streak-freezes': { ...TEXTS.streakFreeze, images: STREAK_FREEZE_IMAGE },
};

/** Explains the daily goal and the freezes to whoever presses the flame for the first time. */
export function OldUsersProgressiveOnboardingPage({ onPageClose }: OldUsersProgressiveOnboardingPageProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { closePage, leaveOnce } = useClosePage();
  const onClose = () =>
    leaveOnce(() => {
      closePage();
      onPageClose?.();
    });
  useBackHandler(onClose);
  const { currentScene, onContinuePress } = useOldUsersProgressiveOnboardingScenes({ onClose });
  const { scrollY, onScroll, separatorComponent } = useSeparator();
  useEffect(() => scrollY.setValue(0), [currentScene, scrollY]);

  const { images, ...texts } = SCENES[currentScene];
  return (
    <Dialog style={styles.fill}>
      <ScreenTemplate containerStyle={styles.page}>
        <OldUsersProgressiveOnboardingHeader currentScene={currentScene} onClose={onClose} />
        {separatorComponent}
        <View style={styles.fill}>
          <Animated.View key={currentScene} {...SCENE_TRANSITIONS.sidewaysFading} style={StyleSheet.absoluteFill}>
            <OldUsersProgressiveOnboardingSceneTemplate {...texts} image={images[colorScheme]} onScroll={onScroll} />
          </Animated.View>
        </View>
        <OldUsersProgressiveOnboardingFooter onButtonPress={onContinuePress} />
      </ScreenTemplate>
    </Dialog>
  );
}

function useOldUsersProgressiveOnboardingScenes({ onClose }: { onClose: () => void }) {
  const { currentScene, moveTo, takePress } = useSceneOrder<Scene>(() => 'reading-goal');
  function onContinuePress() {
    if (!takePress()) return;
    AppVibrations.triggerMediumVibration();
    if (currentScene === 'reading-goal') moveTo('streak-freezes');
    else onClose();
  }
  return { currentScene, onContinuePress };
}

type HeaderProps = { currentScene: Scene; onClose: () => void };

function OldUsersProgressiveOnboardingHeader({ currentScene, onClose }: HeaderProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { text, success } = commonColor[colorScheme];
  const step = OLD_USERS_PROGRESSIVE_ONBOARDING_SCENES.indexOf(currentScene) + 1;
  const stepCount = OLD_USERS_PROGRESSIVE_ONBOARDING_SCENES.length;
  return (
    <View style={styles.header}>
      <IconButton accessibilityLabel={ACTIONS_STRINGS.close} onPress={onClose}>
        <CloseThickSvg width={20} height={20} stroke={text.primary} />
      </IconButton>
      <ProgressTrack
        accessibilityLabel={COMMON_STRINGS.progress}
        step={step}
        stepCount={stepCount}
        progress={getPercentageFromValueWithinRange({ input: step, min: 0, max: stepCount })}
        timing={PROGRESS_TIMING}
        style={styles.track}
        fillStyle={{ borderRadius: 2, backgroundColor: success.primary }}
      />
    </View>
  );
}

function OldUsersProgressiveOnboardingFooter({ onButtonPress }: { onButtonPress: () => void }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.footer}>
      <PrimaryButton text={ACTIONS_STRINGS.continue} onPress={onButtonPress} />
    </View>
  );
}

type SceneTemplateProps = {
  title: string;
  subtitle: string;
  /** Its address. */
  image: string;
  onScroll: ComponentProps<typeof AnimatedScrollView>['onScroll'];
};

function OldUsersProgressiveOnboardingSceneTemplate({ title, subtitle, image, onScroll }: SceneTemplateProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <AnimatedScrollView
      onScroll={onScroll}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.scene}
    >
      <DialogTitle type="heading-32-semi-bold" style={styles.text}>
        {title}
      </DialogTitle>
      <CorvaneText type="body-16-regular" style={styles.text}>
        {subtitle}
      </CorvaneText>
      <Entrance from={{ opacity: 0, translateY: 25 }} delay={500}>
        <ImageWrapper source={image} contentFit="contain" style={styles.image} />
      </Entrance>
    </AnimatedScrollView>
  );
}

const PROGRESS_TIMING = { duration: 240, easing: Easing.linear };

const createStyleSheet = (colorScheme: ColorScheme, { bottom }: EdgeInsets) => {
  const { text, surfaces } = commonColor[colorScheme];
  return StyleSheet.create({
    fill: { flex: 1 },
    page: { paddingTop: SCREEN_HEADER_MARGIN, overflow: 'hidden' },
    header: { flexDirection: 'row', alignItems: 'center', padding: spacing.m },
    track: { height: 16, borderRadius: 4 },
    footer: {
      paddingTop: spacing.s,
      paddingHorizontal: spacing.m,
      paddingBottom: getPageBottomPadding(bottom),
      backgroundColor: surfaces.background,
    },
    scene: { gap: spacing.m, paddingTop: spacing.m, paddingHorizontal: spacing.xl, paddingBottom: 80 },
    text: { color: text.primary },
    image: { width: '100%', height: 244 },
  });
};
