import type { ImageProps } from 'expo-image';

import { spacing } from '@/theme/spacing';

import { ImageWrapper } from '../images/image-wrapper';

const STYLE = { width: 32, height: 32, marginBottom: spacing.xs };

export const OnboardingStoryQuestionImage = ({ source }: Pick<ImageProps, 'source'>) => (
  <ImageWrapper source={source} style={STYLE} />
);
