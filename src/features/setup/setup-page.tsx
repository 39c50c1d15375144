import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import type { PageName } from '@/foundation/page-names';
import { RequestTrackingListener } from '@/store/session/use-request-tracking';
import type { ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { SceneProgressBar } from '@/ui/onboarding/scene-progress-bar';
import type { SceneTransition } from '@/ui/onboarding/scene-transitions';
import { ScreenTemplate } from '@/ui/screen-template';
import { useBackHandler } from '@/ui/use-back-handler';
import { useStyles } from '@/ui/use-styles';

import type { SetupBasics } from './setup-basics';
import { SetupFooter } from './setup-footer';

type SetupPageProps = {
  pageName: PageName;
  currentScene: string;
  setup: Pick<SetupBasics, 'backgroundAnimatedStyle' | 'footerRef'>;
  progress: ComponentProps<typeof SceneProgressBar>;
  transition: SceneTransition;
  footer: Omit<ComponentProps<typeof SetupFooter>, 'ref'>;
  /** The scene. */
  children: ReactNode;
};

/** One scene after the other, between a progress bar and a footer that stay. There is no way back. */
export function SetupPage({
  pageName,
  currentScene,
  setup: { backgroundAnimatedStyle, footerRef },
  progress,
  transition,
  footer,
  children,
}: SetupPageProps) {
  const { styles } = useStyles(createStyleSheet);
  useBackHandler();
  return (
    <ScreenTemplate testID={pageName} containerStyle={styles.page} animatedContainerStyle={backgroundAnimatedStyle}>
      <SceneProgressBar {...progress} />
      {/* In a browser the leaving scene comes last in here, and would cover the footer. */}
      <View style={styles.scenes}>
        <Animated.View key={`${currentScene}-scene-key`} {...transition} style={styles.scene}>
          {children}
        </Animated.View>
      </View>
      <SetupFooter ref={footerRef} {...footer} />
      <RequestTrackingListener location="onboarding" />
    </ScreenTemplate>
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    page: { overflow: 'hidden' },
    scenes: { flex: 1 },
    scene: { flex: 1, paddingTop: insets.top + spacing.m + spacing.l },
  });
