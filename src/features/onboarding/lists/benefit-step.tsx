import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';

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
        <Drawing width={screenWidth} height={screenWidth} />
      </View>
    }
  />
);

const styles = StyleSheet.create({ drawing: { marginTop: 48 } });
