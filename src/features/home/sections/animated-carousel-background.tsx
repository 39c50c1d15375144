import type { Story } from '@corvane/contract/story';
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { screenWidth } from '@/foundation/constants';
import { CardPicture } from '@/ui/chapter/card-picture';
import { InTurn } from '@/ui/scroll/in-turn';

type Scrolling = { scrollX: SharedValue<number>; snapOffsets: number[]; height: number };

/** Every story's picture over the whole block; the scroll position says how much of each shows. */
export function AnimatedCarouselBackground({ listData, ...scrolling }: Scrolling & { listData: Story[] }) {
  return (
    <View style={styles.fill}>
      {listData.map((item, index) => (
        <InTurn key={index}>
          <BackgroundLayer item={item} index={index} {...scrolling} />
        </InTurn>
      ))}
    </View>
  );
}

function BackgroundLayer({ item, index, scrollX, snapOffsets, height }: Scrolling & { item: Story; index: number }) {
  const fadeStyle = useAnimatedStyle(() => {
    if (snapOffsets.length < 2) return { opacity: 1 };
    const own = snapOffsets[index];
    const hasPrevious = index > 0;
    const hasNext = index < snapOffsets.length - 1;
    const input = [...(hasPrevious ? [snapOffsets[index - 1]] : []), own, ...(hasNext ? [snapOffsets[index + 1]] : [])];
    const output = [...(hasPrevious ? [0] : []), 1, ...(hasNext ? [0] : [])];
    return { opacity: interpolate(scrollX.value, input, output, Extrapolation.CLAMP) };
  });
  return (
    <Animated.View style={[styles.fill, fadeStyle]}>
      <CardPicture url={item.image_url} blurhash={item.image_blurhash} style={{ width: screenWidth, height }} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
});
