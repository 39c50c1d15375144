import { Image, type ImageContentFit, type ImageProps } from 'expo-image';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type CoreBlurhashImageProps = Pick<ImageProps, 'onLoad' | 'onError'> & {
  imageUrl: string;
  blurhash?: string;
  /** For the box that cuts the picture off. */
  style?: StyleProp<ViewStyle>;
  imageStyle?: ImageProps['style'];
  /** How it fills the box. */
  resizeMode?: string;
};

/** A remote picture, blurred until it is there. */
export const CoreBlurhashImage = memo(function CoreBlurhashImage({
  imageUrl,
  blurhash,
  style,
  imageStyle,
  resizeMode = 'cover',
  onLoad,
  onError,
}: CoreBlurhashImageProps) {
  return (
    <View style={[styles.box, style]}>
      <Image
        source={imageUrl}
        placeholder={{ blurhash: blurhash || DEFAULT_BLURHASH }}
        placeholderContentFit="cover"
        contentFit={FITS[resizeMode] ?? 'cover'}
        transition={300}
        accessibilityLabel=""
        onLoad={onLoad}
        onError={onError}
        style={[styles.image, imageStyle]}
      />
    </View>
  );
});
CoreBlurhashImage.displayName = 'CoreBlurhashImage';

const DEFAULT_BLURHASH = 'L6PZfSi_.AyE_3t7t7R**0o#DgR4';

const FITS: Partial<Record<string, ImageContentFit>> = {
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
};

const styles = StyleSheet.create({ box: { overflow: 'hidden' }, image: { width: '100%', height: '100%' } });
