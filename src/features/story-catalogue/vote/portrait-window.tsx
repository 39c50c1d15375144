import { StyleSheet, View } from 'react-native';

import { ImageWrapper } from '@/ui/images/image-wrapper';

/** The upper part of a candidate's portrait. */
export const PortraitWindow = ({ imageUrl }: { imageUrl?: string }) => (
  <View style={styles.window}>
    <ImageWrapper source={imageUrl} contentFit="cover" style={styles.portrait} />
  </View>
);

const styles = StyleSheet.create({
  window: { width: 40, height: 40, borderRadius: 8, overflow: 'hidden' },
  portrait: { width: 40, height: 60 },
});
