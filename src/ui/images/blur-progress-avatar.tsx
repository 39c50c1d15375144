import { useCallback } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { type AvatarPhotoProps, ProgressAvatar, type ProgressAvatarProps } from '../progress/progress-avatar';
import { BlurFastImage } from './blur-fast-image';

type BlurProgressAvatarProps = Omit<ProgressAvatarProps, 'ImageComponent' | 'shrinkDiameter'> & {
  blurhash?: string | null;
  isUrlImage?: boolean;
};

/** The progress avatar with a blurred placeholder under its photo. */
export function BlurProgressAvatar({ blurhash, isUrlImage = true, ...avatarProps }: BlurProgressAvatarProps) {
  const { photo } = avatarProps;
  const Photo = useCallback(
    ({ style }: AvatarPhotoProps) => (
      <BlurFastImage
        imageUrl={photo}
        blurhash={blurhash}
        isUrlImage={isUrlImage}
        disableOnPress
        imageTouchableType="highlight"
        imageStyle={style}
        blurhashStyle={style}
        imageContainerStyle={style as StyleProp<ViewStyle>}
        blurhashContainerStyle={style as StyleProp<ViewStyle>}
      />
    ),
    [photo, blurhash, isUrlImage],
  );
  return <ProgressAvatar {...avatarProps} ImageComponent={photo ? Photo : undefined} />;
}
