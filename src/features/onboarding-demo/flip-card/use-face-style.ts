import { Platform } from 'react-native';
import { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import {
  FLIP_CARD_ANIMATION_PERSPECTIVE as PERSPECTIVE,
  FLIP_CARD_ANIMATION_ROTATE_Z,
  FLIP_CARD_ANIMATION_SCALE,
} from './flip-card-constants';
import { useFlipCardContext } from './flip-card-context';
import { FLIP_CUTOFF } from './flip-card-provider';

/** A browser takes no negative one, and would leave the face as it is. */
const BACK_PERSPECTIVE = Platform.OS === 'web' ? PERSPECTIVE : -PERSPECTIVE;
const STAGES = [0, FLIP_CUTOFF, 1 - FLIP_CUTOFF, 1];

/** How one face of the card stands in the room. */
export function useFaceStyle(face: 'front' | 'back') {
  const { isCardFlippedSv, floatingScale } = useFlipCardContext();
  return useAnimatedStyle(() => {
    const progress = isCardFlippedSv?.value ?? 0;
    const tilt = interpolate(
      progress,
      [0, FLIP_CUTOFF, 0.5, 1 - FLIP_CUTOFF, 1],
      [0, 0, FLIP_CARD_ANIMATION_ROTATE_Z, 0, 0],
    );
    const lift = interpolate(progress, STAGES, [1, FLIP_CARD_ANIMATION_SCALE, FLIP_CARD_ANIMATION_SCALE, 1]);
    const turn = interpolate(progress, STAGES, face === 'front' ? [0, 0, 180, 180] : [180, 180, 0, 0]);
    const [rotateZ, rotateY] = [{ rotateZ: `${tilt}deg` }, { rotateY: `${turn}deg` }];
    const scale = { scale: lift * (floatingScale?.value ?? 1) };
    return {
      transform:
        face === 'front'
          ? [{ perspective: PERSPECTIVE }, rotateZ, rotateY, scale]
          : [rotateZ, { perspective: BACK_PERSPECTIVE }, rotateY, scale],
    };
  });
}
