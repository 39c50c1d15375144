import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useImageLoading } from '@/ui/images/use-image-loading';

const FALLBACK = require('../../../../assets/images/default_book_image.webp');

type BorderImageProps = {
  image: string;
  /** For the screen reader. */
  accessibilityLabel: string;
  /** Does nothing when the picture is broken. */
  onImagePress: () => void;
  imageStyle?: StyleProp<ViewStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
};

/** One picture of a grid, or a fallback for a broken one. */
export function BorderImage({
  image,
  accessibilityLabel,
  onImagePress,
  imageStyle,
  imageContainerStyle,
  subtitle,
  subtitleStyle,
}: BorderImageProps) {
  const { imageStatus, onImageError } = useImageLoading({ image });
  const isUsable = imageStatus !== 'failure';
  return (
    <View style={imageContainerStyle}>
      <PressableScale accessibilityLabel={accessibilityLabel} onPress={isUsable ? onImagePress : undefined}>
        <View style={[styles.frame, imageStyle]}>
          <ImageWrapper source={isUsable ? image : FALLBACK} onError={onImageError} style={styles.image} />
        </View>
      </PressableScale>
      {Boolean(subtitle) && (
        <CorvaneText numberOfLines={1} style={subtitleStyle}>
          {subtitle}
        </CorvaneText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, image: { width: '100%', height: '100%' } });
