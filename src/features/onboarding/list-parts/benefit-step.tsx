import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { IS_SMALL_DEVICE } from '@/ui/is-small-device';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';
import { PICTURE_SIZE } from '@/ui/onboarding/picture-size';

type BenefitStepProps = {
  title: string;
  subtitle: string;
  Drawing: ComponentType<{ width?: number; height?: number }>;
};

/** One thing that the app is good for, with a large drawing. */
export const BenefitStep = ({ title, subtitle, Drawing }: BenefitStepProps) => (
  <OnboardingTitleWithContentStep
    title={title}
    titleTextType="heading-24-extra-bold"
    subtitle={subtitle}
    contentAlign="flex-start"
    content={
      <View style={styles.drawing}>
        <Drawing width={PICTURE_SIZE} height={PICTURE_SIZE} />
      </View>
    }
  />
);

const styles = StyleSheet.create({ drawing: { marginTop: IS_SMALL_DEVICE ? 24 : 48 } });
