import { Image, type ImageProps } from 'expo-image';
import { memo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

const HEIGHT = 200;

type SlideImageProps = {
  source: ImageProps['source'];
  wrapperStyle?: StyleProp<ViewStyle>;
  imageStyle?: ImageProps['style'];
};

/** A picture in a box of its own proportions. */
export const SlideImage = memo(function SlideImage({ source, wrapperStyle, imageStyle }: SlideImageProps) {
  const [aspectRatio, setAspectRatio] = useState(1);
  return (
    <View style={[wrapperStyle, { width: HEIGHT * aspectRatio, maxWidth: '100%', height: HEIGHT }]}>
      <Image
        source={source}
        contentFit="contain"
        onLoad={({ source: { width, height } }) => {
          if (width > 0 && height > 0) setAspectRatio(width / height);
        }}
        style={imageStyle}
        accessibilityLabel=""
      />
    </View>
  );
});
SlideImage.displayName = 'SlideImage';
