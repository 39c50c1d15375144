import { StyleSheet } from 'react-native';

import { borderRadius } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CardPicture } from '@/ui/chapter/card-picture';

type CoverProps = {
  of: { title: string; image_url: string; image_blurhash?: string };
  width: number;
  height: number;
  /** None leaves the press to whatever holds the cover. */
  onPress?: () => void;
};

/** The picture of a story, with rounded corners. */
export function Cover({ of: { title, image_url, image_blurhash }, width, height, onPress }: CoverProps) {
  const picture = <CardPicture url={image_url} blurhash={image_blurhash} style={[styles.picture, { width, height }]} />;
  return onPress ? (
    <PressableScale onPress={onPress} accessibilityLabel={title}>
      {picture}
    </PressableScale>
  ) : (
    picture
  );
}

const styles = StyleSheet.create({ picture: { borderRadius: borderRadius.medium } });
