import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { CaretLeftThickSvg } from '@/artwork/drawings';
import { prefetchImage } from '@/foundation/image-functions';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { IconButton } from '@/ui/buttons/icon-button';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import type { ChapterIntroductionSceneProps } from '@/scenes/shared/scene-props';
import { SceneTopBar } from '@/scenes/shared/scene-top-bar';
import { IntroductionReader } from './introduction-reader';
import { useIntroductionExit } from './use-introduction-exit';

/** Opens a chapter with a few texts between clouds, while its first slide's picture arrives. */
export function ChapterIntroductionScene({ navigation, storyData }: ChapterIntroductionSceneProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { currentChapter } = storyData;
  const { introCloudsSv, skip, goBack, startChapter } = useIntroductionExit({ navigation, currentChapter });
  const firstPicture = currentChapter.slides?.[0]?.image_url;
  useEffect(() => {
    if (firstPicture) prefetchImage({ imageSource: firstPicture });
  }, [firstPicture]);

  return (
    <View style={styles.scene}>
      <IntroductionReader key={currentChapter.id} {...{ currentChapter, introCloudsSv }} onFinish={startChapter} />
      <SceneTopBar>
        <IconButton accessibilityLabel={ACTIONS_STRINGS.back} onPress={goBack}>
          <CaretLeftThickSvg width={18} height={18} fill={commonColor[colorScheme].text.primary} />
        </IconButton>
        <PressableScale onPress={skip}>
          <CorvaneText type="subtext-14-allcaps" style={styles.skip}>
            {COMMON_STRINGS.skip}
          </CorvaneText>
        </PressableScale>
      </SceneTopBar>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    scene: { flex: 1, overflow: 'hidden', backgroundColor: surfaces.background },
    // The clouds behind it are as light or as dark as the scheme.
    skip: { color: text.primary },
  });
};
