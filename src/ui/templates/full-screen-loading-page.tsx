import { useLiveMessage } from '@corvane/platform/use-live-message';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { LoadingSuccessLottie } from '@/artwork/animations';
import { LottiePlayer } from '@/artwork/lottie-player';
import { screenHeight } from '@/foundation/constants';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { CorvaneText } from '@/ui/corvane-text';
import { LoadingIndicator } from '@/ui/loading-indicator';
import { ScreenTemplate } from '@/ui/screen-template';
import { useStyles } from '@/ui/use-styles';

import { StatusIdentityTemplate } from './status-identity-template';
import { type LoadingWork, useLoadingWork } from './use-loading-work';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.FullScreenLoadingPage': FullScreenLoadingPageProps;
  }
}

export type FullScreenLoadingPageProps = {
  /** Runs once. It reports the end through the function that it gets. */
  onLoading: LoadingWork;
  messages?: { loadingMessage?: string; successMessage?: string; errorMessage?: string };
};

const RISE_MS = 1250;
const TOP = screenHeight / 2 - 130;

/** Covers the screen while a piece of work runs, shows how it ended and leaves by itself. */
export function FullScreenLoadingPage({ onLoading, messages }: FullScreenLoadingPageProps) {
  const { styles } = useStyles(createStyleSheet);
  const requestStatus = useLoadingWork(onLoading);
  const { loadingMessage, successMessage, errorMessage } = messages ?? {};
  const live = useLiveMessage(
    { 'initial-loading': loadingMessage, loading: loadingMessage, success: successMessage, failure: errorMessage }[
      requestStatus
    ],
    'status',
  );
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(1, { duration: RISE_MS, easing: Easing.inOut(Easing.quad) }));
  }, [progress]);
  const riseStyle = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: screenHeight + (TOP - screenHeight) * progress.value }],
  }));
  const message = (text?: string) => (
    <CorvaneText type="heading-18-semi-bold" style={styles.message}>
      {text}
    </CorvaneText>
  );

  return (
    <ScreenTemplate>
      <Animated.View {...live} style={[styles.block, riseStyle]}>
        <StatusIdentityTemplate
          requestStatus={requestStatus}
          loadingComponent={
            <>
              <LoadingIndicator isLoading indicatorSize={44} indicatorWidth={4} style={styles.spinner} />
              {message(loadingMessage)}
            </>
          }
          defaultComponent={message(errorMessage)}
        >
          <View style={styles.success}>
            <LottiePlayer
              source={LoadingSuccessLottie}
              autoPlay
              enableMergePathsAndroidForKitKatAndAbove
              hardwareAccelerationAndroid
            />
          </View>
          {message(successMessage)}
        </StatusIdentityTemplate>
      </Animated.View>
    </ScreenTemplate>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    block: { alignItems: 'center', backgroundColor: surfaces.background },
    spinner: { marginVertical: 62 },
    success: { height: 130, alignItems: 'center', justifyContent: 'center' },
    message: { textAlign: 'center', color: text.primary },
  });
};
