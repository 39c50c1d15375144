import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';

import { FlipCardButtonSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { HitArea } from '@/ui/buttons/hit-area';

import { useFlipCardContext } from './flip-card-context';

const HIT_SLOP = 5;

type FlipCardButtonProps = { size?: number; color?: string; style?: StyleProp<ViewStyle> };

/** Turns the card for a face that does something else when it is pressed. */
export const FlipCardButton = memo(function FlipCardButton({
  size = 24,
  color = '#000000',
  style,
}: FlipCardButtonProps) {
  const { isCardFlipping, isFlipButtonVisible, flipCard } = useFlipCardContext();
  if (!isFlipButtonVisible) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={PAGES_STRINGS['bv.SetupWithLikesPage'].lesson.flipCard}
      activeOpacity={0.7}
      disabled={isCardFlipping}
      hitSlop={HIT_SLOP}
      onPress={(event) => {
        event.stopPropagation();
        flipCard();
      }}
      style={[styles.button, { width: size + 8, height: size + 8 }, style]}
    >
      <HitArea slop={HIT_SLOP} />
      <FlipCardButtonSvg width={size} height={size} fill={color} />
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  button: { position: 'absolute', zIndex: 1000, top: 32, right: 32, alignItems: 'center', justifyContent: 'center' },
});
