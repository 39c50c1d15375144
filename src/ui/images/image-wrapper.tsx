import { Image, type ImageProps } from 'expo-image';
import { useMemo } from 'react';

import { getImageAcceptHeaders } from './image-accept-headers';
import { withHeaders } from './image-source';

const FADE_IN_MS = 200;

/**
 * The app's picture: cached, faded in, and asked for in a compact format. Without a label it is mere decoration, which
 * a browser's screen reader passes over only if the text is empty, not absent.
 */
export function ImageWrapper({ source, accessibilityLabel = '', ...props }: ImageProps) {
  const sourceWithHeaders = useMemo(() => withHeaders(source, getImageAcceptHeaders()), [source]);
  return (
    <Image
      cachePolicy="memory-disk"
      transition={FADE_IN_MS}
      source={sourceWithHeaders}
      accessibilityLabel={accessibilityLabel}
      {...props}
    />
  );
}
