import type { Character } from '@corvane/contract/character';
import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { screenWidth } from '@/foundation/constants';
import { ImageWrapper } from '@/ui/images/image-wrapper';

import { AnimatedCharacterGlowSvg } from './animated-character-glow-svg';
import { shiftIntoThird } from './thirds';
import { TwoTonePicture } from './two-tone-picture';

type VoteAnimatedCharacterProps = {
  /** Of the candidate among all of them. */
  index: number;
  character: Pick<Character, 'no_background_image_url'>;
  choiceId: number;
  selectedChoiceId?: number;
};

const RISE = 24;
const MOVE = { duration: 1000, easing: Easing.bezier(1, 0.15, 0.5, 1) };

/** A candidate on the stage, in two muted tones. The chosen one steps up into the light and shows its colours. */
export const VoteAnimatedCharacter = memo(function VoteAnimatedCharacter({
  index,
  character,
  choiceId,
  selectedChoiceId,
}: VoteAnimatedCharacterProps) {
  const isSelected = choiceId === selectedChoiceId;
  const characterOffsetYSV = useSharedValue(0);
  const characterColoredViewOpacitySV = useSharedValue(0);
  useEffect(() => {
    characterOffsetYSV.set(withTiming(isSelected ? -RISE : 0, MOVE));
    characterColoredViewOpacitySV.set(withTiming(isSelected ? 1 : 0, MOVE));
  }, [isSelected, characterOffsetYSV, characterColoredViewOpacitySV]);

  const riseStyle = useAnimatedStyle(() => ({ transform: [{ translateY: characterOffsetYSV.value }] }));
  const colourStyle = useAnimatedStyle(() => ({ opacity: characterColoredViewOpacitySV.value }));
  const picture = character.no_background_image_url;

  return (
    <Animated.View style={[styles.figure, { left: shiftIntoThird(index) }, riseStyle]}>
      <TwoTonePicture picture={picture} light="#a79fff" dark="#08091c" width={screenWidth} height={screenWidth} />
      <Animated.View style={[styles.coloured, colourStyle]}>
        <View style={styles.glow}>
          <AnimatedCharacterGlowSvg width={screenWidth} height={2 * screenWidth} />
        </View>
        <ImageWrapper source={picture} contentFit="cover" style={styles.portrait} />
      </Animated.View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  // Its foot stays out of sight, also when it has risen.
  figure: { position: 'absolute', bottom: -64, width: screenWidth, height: screenWidth, pointerEvents: 'none' },
  coloured: { ...StyleSheet.absoluteFill },
  glow: { position: 'absolute', top: -28 },
  portrait: { width: screenWidth, height: screenWidth },
});
