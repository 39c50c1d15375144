import { LinearGradient } from 'expo-linear-gradient';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { ImageWrapper } from '@/ui/images/image-wrapper';

import { useFocusOnAppear } from '@/ui/use-focus-on-appear';
import { useFlipCardContext } from './flip-card-context';
import { useFaceStyle } from './use-face-style';

type FaceProps = {
  children?: ReactNode;
  /** Lies above the rest of the face and can be pressed by itself. */
  overlay?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

type FlipCardFrontProps = FaceProps & { /** An address. */ backgroundImage?: string };

export const FlipCardFront = memo(function FlipCardFront({ backgroundImage, ...props }: FlipCardFrontProps) {
  const picture = backgroundImage ? (
    <>
      <ImageWrapper source={backgroundImage} style={StyleSheet.absoluteFill} contentFit="cover" />
      <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
    </>
  ) : null;
  return <Face {...props} side="front" picture={picture} activeOpacity={0.8} />;
});

export const FlipCardBack = memo(function FlipCardBack(props: FaceProps) {
  return <Face {...props} side="back" activeOpacity={1} />;
});

type SideProps = FaceProps & { side: 'front' | 'back'; picture?: ReactNode; activeOpacity: number };

function Face({ side, picture, children, overlay, onPress, disabled = false, style, activeOpacity }: SideProps) {
  const { isCardFlipped, isCardFlipping } = useFlipCardContext();
  const faceStyle = useFaceStyle(side);
  const isOnTop = isCardFlipped === (side === 'back');
  // The keyboard goes on with the face that has come up.
  const ref = useFocusOnAppear(isOnTop && isCardFlipping);
  return (
    <Animated.View
      ref={ref}
      tabIndex={-1}
      aria-hidden={!isOnTop}
      style={[styles.face, { zIndex: isOnTop ? 3 : 2, pointerEvents: isOnTop ? 'auto' : 'none' }, style, faceStyle]}
    >
      {picture}
      {onPress ? (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={activeOpacity}
          disabled={disabled || isCardFlipping || !isOnTop}
          onPress={onPress}
          style={StyleSheet.absoluteFill}
        >
          {children}
        </TouchableOpacity>
      ) : (
        children
      )}
      {isOnTop && overlay}
    </Animated.View>
  );
}

const SHADE = [hexToRgba(commonColor.black, 0), hexToRgba(commonColor.black, 1)] as const;

const styles = StyleSheet.create({
  face: {
    ...StyleSheet.absoluteFill,
    borderRadius: 24,
    backgroundColor: commonColor.white,
    overflow: 'hidden',
    backfaceVisibility: 'hidden',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
