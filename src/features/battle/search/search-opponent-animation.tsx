import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { SearchOpponentBarsLottie } from '@/artwork/animations';
import { type LottieHandle, LottiePlayer } from '@/artwork/lottie-player';

type SearchOpponentAnimationProps = { animationRef?: Ref<LottieHandle>; autoPlay?: boolean };

export const SearchOpponentAnimation = ({ animationRef, autoPlay = true }: SearchOpponentAnimationProps) => (
  <LottiePlayer
    ref={animationRef}
    source={SearchOpponentBarsLottie}
    autoPlay={autoPlay}
    loop
    enableMergePathsAndroidForKitKatAndAbove
    hardwareAccelerationAndroid
    style={styles.bars}
  />
);

const styles = StyleSheet.create({ bars: { height: '100%', alignSelf: 'center', aspectRatio: 1 } });
