import type { ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { CorvaneText } from '../corvane-text';
import { Entrance } from '../entrance';
import { ImageWrapper } from '../images/image-wrapper';
import { useStyles } from '../use-styles';
import { TITLE_ANIMATION } from './content/setup-constants';
import { PICTURE_SIZE } from './picture-size';

type OnboardingFullWidthImageProps = { source: ImageProps['source']; subtitle?: string };

export function OnboardingFullWidthImage({ source, subtitle }: OnboardingFullWidthImageProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View>
      <ImageWrapper source={source} contentFit="contain" style={subtitle ? styles.lowPicture : styles.picture} />
      {subtitle && (
        <Entrance from={TITLE_ANIMATION.from} delay={TITLE_ANIMATION.delay}>
          <CorvaneText style={styles.subtitle}>{subtitle}</CorvaneText>
        </Entrance>
      )}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    picture: { width: screenWidth, height: PICTURE_SIZE },
    lowPicture: { width: screenWidth, height: 0.8 * PICTURE_SIZE },
    subtitle: {
      paddingHorizontal: spacing.xl,
      textAlign: 'center',
      color: commonColor[colorScheme].text.secondary,
    },
  });
