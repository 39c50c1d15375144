import type { ImageStyle, StyleProp } from 'react-native';

import { getBlurhashSource } from '../images/blurhash-source';
import { ImageWrapper } from '../images/image-wrapper';
import { getPlaceholderBlurhash } from '../images/placeholder-blurhash';
import { useStyles } from '../use-styles';

type CardPictureProps = { url?: string; blurhash?: string | null; style: StyleProp<ImageStyle> };

/** A picture and its blurred placeholder in one layer, for cards that come by the dozen and are recycled. */
export function CardPicture({ url, blurhash, style }: CardPictureProps) {
  const { colorScheme } = useStyles();
  return (
    <ImageWrapper
      source={url}
      placeholder={getBlurhashSource(getPlaceholderBlurhash(blurhash, colorScheme))}
      recyclingKey={url}
      contentFit="cover"
      placeholderContentFit="cover"
      style={style}
    />
  );
}
