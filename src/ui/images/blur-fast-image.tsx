import { Image, type ImageProps, type ImageStyle } from 'expo-image';
import { memo, type ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, TouchableHighlight, View, type ViewStyle } from 'react-native';

import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { PressableScale } from '../buttons/pressable-scale';
import { useStyles } from '../use-styles';
import { getBlurhashSource } from './blurhash-source';
import { ImageWrapper } from './image-wrapper';
import { getPlaceholderBlurhash } from './placeholder-blurhash';
import { useImageLoading } from './use-image-loading';

export type BlurFastImageProps = {
  /** Once a picture has failed, its fallback stays: give a picture whose address can change a `key`. */
  imageUrl?: string;
  blurhash?: string | null;
  onPress?: () => void;
  onLongPress?: () => void;
  disableOnPress?: boolean;
  imageTouchableType?: 'scale' | 'highlight';
  touchableContainerStyle?: StyleProp<ViewStyle>;
  blurhashContainerStyle?: StyleProp<ViewStyle>;
  blurhashStyle?: StyleProp<ImageStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  imageProps?: ImageProps;
  /** Placed in the picture's container before the picture. */
  aboveImageComponent?: ReactNode;
  greyScaleImage?: boolean;
  /** Shows an empty block in place of the fallback picture. */
  disableFallbackImage?: boolean;
  fallbackImage?: string;
  emptyImageStyle?: StyleProp<ViewStyle>;
  onImageFailCallback?: () => void;
  isUrlImage?: boolean;
  testID?: string;
  accessibilityLabel?: string;
};

/** A remote picture over its blurred placeholder, which can be pressed. */
export const BlurFastImage = memo(function BlurFastImage(props: BlurFastImageProps) {
  const { imageUrl, imageStyle, imageProps, greyScaleImage = false } = props;
  const { imageStatus, onLoadStart, onLoadEnd, onImageError } = useImageLoading({ ...props, image: imageUrl });
  if (imageStatus === 'failure') return <Fallback {...props} />;

  return (
    <PressWrapper {...props}>
      <Placeholder {...props} />
      <View
        testID={props.testID}
        renderToHardwareTextureAndroid
        style={[styles.imageContainer, props.imageContainerStyle]}
      >
        {props.aboveImageComponent}
        <ImageWrapper
          source={imageUrl}
          style={[imageStyle, greyScaleImage && styles.grey]}
          contentFit="cover"
          accessibilityLabel={props.accessibilityLabel}
          onLoadStart={onLoadStart}
          onLoadEnd={onLoadEnd}
          onError={onImageError}
          {...imageProps}
        />
        {greyScaleImage && Platform.OS === 'ios' && <View style={styles.greyCover} />}
      </View>
    </PressWrapper>
  );
});

function Placeholder({ blurhash, blurhashContainerStyle, blurhashStyle, greyScaleImage }: BlurFastImageProps) {
  const { colorScheme } = useStyles();
  return (
    <View style={[styles.fill, blurhashContainerStyle]}>
      <Image
        placeholder={getBlurhashSource(getPlaceholderBlurhash(blurhash, colorScheme))}
        accessibilityLabel=""
        style={[blurhashStyle, greyScaleImage && styles.grey]}
        contentFit="cover"
        placeholderContentFit="cover"
      />
    </View>
  );
}

function Fallback(props: BlurFastImageProps) {
  if (props.disableFallbackImage) return <View style={[styles.empty, props.emptyImageStyle]} />;
  return (
    <View style={[styles.imageContainer, props.imageContainerStyle]}>
      <ImageWrapper
        source={props.fallbackImage || undefined}
        style={props.imageStyle}
        contentFit="cover"
        {...props.imageProps}
      />
    </View>
  );
}

function PressWrapper({
  imageTouchableType = 'scale',
  touchableContainerStyle,
  onPress,
  onLongPress,
  disableOnPress,
  accessibilityLabel,
  children,
}: BlurFastImageProps & { children: ReactNode }) {
  const { colorScheme } = useStyles();
  if (disableOnPress) {
    return (
      <View
        accessible={Boolean(accessibilityLabel)}
        accessibilityLabel={accessibilityLabel}
        style={touchableContainerStyle}
      >
        {children}
      </View>
    );
  }
  const press = { onPress, onLongPress, accessibilityLabel };
  if (imageTouchableType === 'scale') {
    return (
      <PressableScale {...press} containerStyle={touchableContainerStyle}>
        {children}
      </PressableScale>
    );
  }
  return (
    <TouchableHighlight
      {...press}
      accessibilityRole={onPress || onLongPress ? 'button' : undefined}
      underlayColor={commonColor[colorScheme].text.disabled}
      style={touchableContainerStyle}
    >
      <View>{children}</View>
    </TouchableHighlight>
  );
}

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

const styles = StyleSheet.create({
  fill,
  imageContainer: { alignItems: 'center', width: '100%' },
  empty: { height: spacing.l },
  grey: { filter: 'grayscale(1)' },
  // iOS draws no such filter, but takes the colour out of whatever lies beneath this.
  greyCover: { ...fill, backgroundColor: 'grey', mixBlendMode: 'saturation', pointerEvents: 'none' },
});
