import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import type { CardRectangle } from '../../flip-animation/intermediate-rectangle';
import { useAnimatedFlipZoomCard } from '../../flip-animation/use-animated-flip-zoom-card';
import { useHeldBackRequest } from '../../hooks/use-held-back-request';
import { useImageAspectRatio } from '../../hooks/use-image-aspect-ratio';
import { useStyles } from '../../hooks/use-styles';
import { palettes, type ThemeName } from '../../tokens/palettes';

/** Of a back picture whose size isn't known. */
const USUAL_RATIO = 9 / 16;

export type CoreAnimatedFlipCardHandle = { close: () => void };

type CoreAnimatedFlipCardProps = {
  ref?: Ref<CoreAnimatedFlipCardHandle>;
  visible: boolean;
  /** Where the card stands in its list, on the screen. Must be the same record while the card is open. */
  initialCardDimensions: CardRectangle;
  frontContent?: ReactNode;
  backContent?: ReactNode | (() => ReactNode);
  /** The picture that fills the back. */
  backContentImageUri?: string;
  /** Fades in over the back once the card fills the screen. */
  fullscreenContent?: ReactNode | (() => ReactNode);
  /** The card is back in its place, and can be hidden. */
  onClose: () => void;
  onCloseStart?: () => void;
  onOpen?: () => void;
  onAnimationComplete?: () => void;
  theme?: ThemeName;
};

/** Lifts a card out of its list, turns it over and lets it fill the screen; and takes it back. */
export function CoreAnimatedFlipCard({
  ref,
  visible,
  initialCardDimensions,
  frontContent,
  backContent,
  backContentImageUri,
  fullscreenContent,
  onClose,
  onCloseStart,
  onOpen,
  onAnimationComplete,
  theme,
}: CoreAnimatedFlipCardProps) {
  const { styles } = useStyles(createCoreAnimatedFlipCardStyles, theme);
  const imageRatio = useImageAspectRatio(backContentImageUri) ?? USUAL_RATIO;
  const card = useAnimatedFlipZoomCard({
    visible,
    initialCardDimensions,
    hasFullscreenContent: !!fullscreenContent,
    backContentImageAspectRatio: backContentImageUri ? imageRatio : undefined,
    onClose,
    onCloseStart,
    onOpen,
    onAnimationComplete,
  });
  useImperativeHandle(ref, () => ({ close: card.handleClose }));
  useHeldBackRequest(visible);
  const isBackOpen = card.isAnimationComplete && !fullscreenContent;

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      visible={visible}
      onRequestClose={card.handleClose}
    >
      <GestureHandlerRootView style={styles.fill}>
        <Animated.View style={[styles.backdrop, card.animatedOverlayStyle]} />
        <View style={styles.contentLayer}>
          <Animated.View style={[styles.card, card.animatedCardStyle]}>
            <Animated.View
              aria-hidden={card.isAnimationComplete}
              style={[styles.face, styles.untouchable, card.animatedFrontFaceStyle]}
            >
              <View style={styles.content}>{frontContent}</View>
            </Animated.View>
            <Animated.View
              aria-hidden={!isBackOpen}
              style={[styles.face, !isBackOpen && styles.untouchable, card.animatedBackFaceStyle]}
            >
              <Animated.View style={[styles.face, card.animatedBackContentStyle]}>
                <Animated.View style={[styles.content, card.animatedBackContentImageScale]}>
                  {draw(backContent)}
                </Animated.View>
              </Animated.View>
            </Animated.View>
          </Animated.View>
          {card.showFullscreenContent && (
            <Animated.View style={card.animatedFullscreenContainerStyle}>
              <Animated.View style={[card.animatedFullscreenContentStyle, card.animatedFullscreenStyle]}>
                <View style={styles.content}>{draw(fullscreenContent)}</View>
              </Animated.View>
            </Animated.View>
          )}
        </View>
      </GestureHandlerRootView>
    </Modal>
  );
}
CoreAnimatedFlipCard.displayName = 'CoreAnimatedFlipCard';

const draw = (content: ReactNode | (() => ReactNode)) => (typeof content === 'function' ? content() : content);

export const createCoreAnimatedFlipCardStyles = () =>
  StyleSheet.create({
    fill: { flex: 1 },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: palettes.black, pointerEvents: 'none' },
    contentLayer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
    card: { position: 'absolute', backgroundColor: palettes.black, overflow: 'hidden' },
    face: { ...StyleSheet.absoluteFill, backgroundColor: palettes.black, overflow: 'hidden' },
    untouchable: { pointerEvents: 'none' },
    content: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', overflow: 'hidden' },
  });
