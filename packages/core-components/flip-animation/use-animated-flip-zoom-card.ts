import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { playClosing, playOpening } from './flip-zoom-timeline';
import type { CardRectangle } from './intermediate-rectangle';
import { useFlipZoomValues } from './use-flip-zoom-values';

type FlipZoomCardOptions = {
  visible: boolean;
  /** Where the card stands on the screen; a new record starts the opening anew. */
  initialCardDimensions: CardRectangle;
  /** Something takes the place of the back face once the card fills the screen. */
  hasFullscreenContent: boolean;
  backContentImageAspectRatio?: number;
  onClose: () => void;
  onCloseStart?: () => void;
  onOpen?: () => void;
  onAnimationComplete?: () => void;
};

/**
 * Opens a card from its place in a list: it moves to the middle, turns over and fills the screen. `handleClose`
 * takes the same way back. Draws nothing: the host puts the styles on its layers.
 */
export function useAnimatedFlipZoomCard(options: FlipZoomCardOptions) {
  const { visible, initialCardDimensions, hasFullscreenContent, backContentImageAspectRatio } = options;
  const [isAnimationComplete, setIsAnimationComplete] = useState(false);
  const [showFullscreenContent, setShowFullscreenContent] = useState(false);
  const stage = useRef<'closed' | 'opening' | 'open' | 'closing'>('closed');
  const { styles, ...values } = useFlipZoomValues(initialCardDimensions, backContentImageAspectRatio);

  const completeOpening = useEffectEvent(() => {
    if (stage.current !== 'opening') return;
    stage.current = 'open';
    setIsAnimationComplete(true);
    setShowFullscreenContent(hasFullscreenContent);
    options.onAnimationComplete?.();
  });

  const open = useEffectEvent(() => {
    stage.current = 'opening';
    options.onOpen?.();
    setShowFullscreenContent(false);
    setIsAnimationComplete(false);
    playOpening(values, initialCardDimensions, { hasFullscreenContent, onComplete: completeOpening });
  });

  const handleClose = () => {
    if (stage.current === 'closing' || !visible) return;
    const isContentShown = stage.current === 'open' && hasFullscreenContent;
    stage.current = 'closing';
    setIsAnimationComplete(false);
    options.onCloseStart?.();
    playClosing(values, initialCardDimensions, {
      isContentShown,
      onContentHidden: () => setShowFullscreenContent(false),
      onClosed: options.onClose,
    });
  };

  useEffect(() => {
    if (visible && stage.current !== 'closing') open();
    // Only once the host has hidden the card: it is still visible when a close ends, and would open again.
    if (!visible && stage.current === 'closing') stage.current = 'closed';
  }, [visible, initialCardDimensions]);

  return { isAnimationComplete, showFullscreenContent, handleClose, ...styles };
}
