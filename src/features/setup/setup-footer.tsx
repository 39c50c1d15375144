import { LinearGradient } from 'expo-linear-gradient';
import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { changeOpacityOfRgba, hexToRgba } from '@/foundation/color-functions';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { AnimatedHideComponent, type AnimatedHideHandle } from '@/ui/onboarding/animated-hide-component';
import { PulsatingComponent } from '@/ui/pulse/pulsating-component';
import type { WaveHandle } from '@/ui/pulse/wave-layer';
import { useStyles } from '@/ui/use-styles';

import type { SetupButtonState, SetupFooterHandle } from './setup-footer-handle';

type SetupFooterProps = {
  ref?: Ref<SetupFooterHandle>;
  /** Of both buttons. */
  onNextPress: () => void;
  /** Without a backing, the scene shows through behind the button. */
  hasBacking: boolean;
  hasSkipButton?: boolean;
  canPulsate?: boolean;
};

/** Lies over the foot of every scene of a setup. */
export function SetupFooter({
  ref,
  onNextPress,
  hasBacking,
  hasSkipButton = false,
  canPulsate = false,
}: SetupFooterProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { transitionColors } = useSetupFooterGradient(colorScheme);
  const [buttonState, setButtonState] = useState<SetupButtonState>('enabled');
  const [buttonText, setButtonText] = useState(ACTIONS_STRINGS.continue);
  const [gradientState, setGradientState] = useState<'visible' | 'invisible'>('visible');
  const hiding = useRef<AnimatedHideHandle>(null);
  const wave = useRef<WaveHandle>(null);

  useImperativeHandle(
    ref,
    () => ({
      changeButtonState(state) {
        setButtonState(state);
        hiding.current?.startAnimation({ state: state === 'invisible' ? 'hide' : 'show' });
      },
      changeButtonText: setButtonText,
      changeGradientState: setGradientState,
      changePulsatingState(state) {
        if (state === 'enabled') wave.current?.startAnimation();
        else wave.current?.stopAnimation();
      },
    }),
    [],
  );

  return (
    <AnimatedHideComponent
      ref={hiding}
      animationsType={['translateY', 'opacity']}
      translateDistance={200}
      containerStyle={styles.footer}
    >
      {hasBacking && gradientState === 'visible' && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.gradient}>
          <LinearGradient colors={transitionColors} start={MIDDLE} end={TOP} style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
      <View style={[styles.band, hasBacking ? styles.backing : styles.seeThrough]}>
        <PulsatingComponent
          ref={wave}
          wavesNumber={canPulsate ? 1 : 0}
          pulsatingValue={1.4}
          autoStart={false}
          waveStyle={styles.wave}
        >
          <PrimaryButton
            text={buttonText}
            colorScheme={colorScheme}
            state={buttonState === 'disabled' ? 'disabled' : 'enabled'}
            onPress={onNextPress}
          />
          {hasSkipButton && (
            <SecondaryButton
              text={COMMON_STRINGS.skip.toUpperCase()}
              colorScheme={colorScheme}
              containerStyle={styles.skip}
              onPress={onNextPress}
            />
          )}
        </PulsatingComponent>
      </View>
    </AnimatedHideComponent>
  );
}

/** The page's colour, whole and faded out. */
export function useSetupFooterGradient(colorScheme: ColorScheme) {
  const transitionColors = useMemo(() => {
    const opaque = hexToRgba(commonColor[colorScheme].surfaces.background, 1);
    return [opaque, changeOpacityOfRgba(opaque, 0)] as const;
  }, [colorScheme]);
  return { transitionColors };
}

const MIDDLE = { x: 0, y: 0.5 };
const TOP = { x: 0, y: 0 };

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    footer: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
    gradient: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: getPageBottomPadding(insets.bottom),
      height: 100,
      pointerEvents: 'none',
    },
    band: { alignItems: 'center', paddingBottom: getPageBottomPadding(insets.bottom) },
    seeThrough: { pointerEvents: 'box-none' },
    backing: { backgroundColor: commonColor[colorScheme].surfaces.background },
    wave: { backgroundColor: commonColor.light.success.primary },
    skip: { marginTop: spacing.s },
  });
