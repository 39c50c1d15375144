import type { IllustrationVideoSlide } from '@corvane/contract/slide';
import { VideoView } from '@corvane/platform/video';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { commonColor } from '@/theme/common-color';

import { ContentSlideLayout } from './content-slide-layout';
import { IMAGE_SLIDE_BOTTOM_SAFE_AREA_TO_TOP, PAGE_CORNER_RADIUS } from './illustration-layout';
import { useContentSlide } from './use-content-slide';

/** A short film, again and again, above the texts that it belongs to. */
export function SlideIllustrationVideoScene({ slide }: { slide: IllustrationVideoSlide }) {
  const state = useContentSlide(slide);
  return (
    <ContentSlideLayout state={state}>
      <View style={styles.picture}>
        <VideoView
          source={slide.illustration_video_url ?? ''}
          isAutoPlaying
          isLooping
          mixesWithOthers
          fit="cover"
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient
          colors={[commonColor.black, commonColor.transparent, commonColor.transparent, commonColor.black]}
          locations={[0, 0.15, 0.8, 1]}
          style={styles.vignette}
        />
      </View>
    </ContentSlideLayout>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    height: IMAGE_SLIDE_BOTTOM_SAFE_AREA_TO_TOP + PAGE_CORNER_RADIUS, // behind the rounded corners below it
    backgroundColor: commonColor.black,
    overflow: 'hidden',
  },
  vignette: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
