import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { AnimatedHideComponent, type AnimatedHideHandle } from '@/ui/onboarding/animated-hide-component';
import { FooterGround } from '@/ui/onboarding/footer-ground';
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
  const { colorScheme } = useStyles();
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
      <FooterGround hasBacking={hasBacking} hasFade={gradientState === 'visible'}>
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
      </FooterGround>
    </AnimatedHideComponent>
  );
}

const styles = StyleSheet.create({
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  wave: { backgroundColor: commonColor.light.success.primary },
  skip: { marginTop: spacing.s },
});
