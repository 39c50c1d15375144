import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { CloseSvg } from '@/artwork/drawings';
import { SCREEN_HEADER_MARGIN } from '@/foundation/constants';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { commonColor } from '@/theme/common-color';
import { IconButton } from '@/ui/buttons/icon-button';

import { SCREEN_WIDTH, useImageZoom } from './use-image-zoom';

type ZoomFullScreenImageProps = {
  imageUri: string;
  dismissModal: () => void;
  showImageInCircle?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A double tap zooms the picture, a finger moves it, and a flick up or down leaves it. */
export function ZoomFullScreenImage({
  imageUri,
  dismissModal,
  showImageInCircle = false,
  style,
}: ZoomFullScreenImageProps) {
  const { gesture, zoomedInPanGestureEnabled, onLayout, backdropStyle, imageStyle, closeIconStyle } =
    useImageZoom(dismissModal);
  return (
    <>
      <Animated.View style={[styles.backdrop, backdropStyle]} />
      <GestureDetector gesture={gesture}>
        <Animated.View style={[styles.gestureArea, style]} onLayout={onLayout}>
          <Animated.Image
            source={{ uri: imageUri }}
            resizeMode={showImageInCircle ? 'cover' : 'contain'}
            style={[showImageInCircle ? styles.circle : styles.whole, imageStyle]}
          />
        </Animated.View>
      </GestureDetector>
      <Animated.View style={[styles.closeButton, closeIconStyle]}>
        <IconButton
          colorScheme="dark"
          accessibilityLabel={ACTIONS_STRINGS.close}
          disabled={zoomedInPanGestureEnabled}
          onPress={dismissModal}
        >
          <CloseSvg width={20} fill={commonColor.light.text.inverted} />
        </IconButton>
      </Animated.View>
    </>
  );
}

const DIAMETER = SCREEN_WIDTH / 1.5;

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: 'black' },
  closeButton: { position: 'absolute', zIndex: 1, top: SCREEN_HEADER_MARGIN + 28, left: 20, width: 32 },
  gestureArea: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  whole: { width: '100%', height: '100%' },
  circle: { width: DIAMETER, height: DIAMETER, borderRadius: DIAMETER },
});
