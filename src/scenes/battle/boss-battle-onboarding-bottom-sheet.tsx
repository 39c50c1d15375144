import { type default as BottomSheet, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { SCREEN_DIMENSIONS_CONTROLLER, screenWidth } from '@/foundation/constants';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { IS_SMALL_DEVICE } from '@/ui/is-small-device';
import { SceneSheet } from '@/ui/sheet/scene-sheet';
import { useStyles } from '@/ui/use-styles';

import { GamifiedPrimaryButton } from '@/scenes/shared/gamified-primary-button';

const { title, topicTitle, slide0, slide1, slide2 } = PAGES_STRINGS['bv.StoryPage'].bossBattleOnboarding;
const BADGE: number = require('../../../assets/assets/boss-battle-onboarding/gamified-tutorial-badge.webp');
const HEIGHT = 0.77;

type BossBattleOnboardingBottomSheetProps = {
  bottomSheetRef: RefObject<Pick<BottomSheet, 'close'> | null>;
  /** Against another reader, instead of a story's hero. */
  isTopicBattle: boolean;
  /** After the last slide, once. */
  onClose: () => void;
};

/** The rules of a battle, before a reader's first one. Only its button leads on. */
export function BossBattleOnboardingBottomSheet({
  bottomSheetRef,
  isTopicBattle,
  onClose,
}: BossBattleOnboardingBottomSheetProps) {
  const { styles } = useStyles(createStyleSheet);
  const windowHeight = useWindowDimensions().height || SCREEN_DIMENSIONS_CONTROLLER.height;
  const [position, setPosition] = useState(0);
  const hasClosed = useRef(false);
  const { picture, text } = SLIDES[position];
  const isLast = position === SLIDES.length - 1;

  function goOn() {
    AppVibrations.triggerMediumVibration();
    if (!isLast) setPosition(position + 1);
    else if (!hasClosed.current) {
      hasClosed.current = true;
      onClose();
    }
  }

  return (
    <SceneSheet
      ref={bottomSheetRef as RefObject<BottomSheet | null>}
      snapPoints={[HEIGHT * windowHeight]}
      backdrop="holds"
      backgroundStyle={styles.background}
    >
      <BottomSheetScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <ImageWrapper source={BADGE} contentFit="contain" style={styles.badge} />
        <CorvaneText type="heading-32-extra-bold" role="heading" style={styles.title}>
          {isTopicBattle ? topicTitle : title}
        </CorvaneText>
        <Animated.View key={position} entering={FadeIn} exiting={FadeOut} style={styles.slide}>
          <ImageWrapper source={picture} contentFit="cover" style={styles.picture} />
          <CorvaneText type="body-16-regular" style={styles.text}>
            {text}
          </CorvaneText>
          <GamifiedPrimaryButton
            useColorScheme={false}
            text={isLast ? ACTIONS_STRINGS.startBattle : ACTIONS_STRINGS.continue}
            onPress={goOn}
          />
        </Animated.View>
      </BottomSheetScrollView>
    </SceneSheet>
  );
}

const bold = (text: string) => (
  <CorvaneText key={text} type="body-16-semi-bold">
    {text}
  </CorvaneText>
);

const SLIDES: { picture: number; text: ReactNode[] }[] = [
  {
    picture: require('../../../assets/assets/boss-battle-onboarding/10-questions-each.webp'),
    text: [
      slide0.part1,
      bold(slide0.part2),
      `${slide0.part3}\n${slide0.part4}`,
      bold(slide0.part5),
      `${slide0.part6}\n${slide0.part7}`,
      bold(slide0.part8),
      slide0.part9,
    ],
  },
  {
    picture: require('../../../assets/assets/boss-battle-onboarding/combo-multiplier.webp'),
    text: [slide1.part1, bold(slide1.part2), `${slide1.part3}\n${slide1.part4}`, bold(slide1.part5), slide1.part6],
  },
  {
    picture: require('../../../assets/assets/boss-battle-onboarding/tap-header-pause.webp'),
    text: [slide2.part1, bold(slide2.part2), `${slide2.part3}\n${slide2.part4}\n`, bold(slide2.part5)],
  },
];

const PICTURE_WIDTH = 0.67 * screenWidth;
/** On a short screen the whole slide just fits, down to its button. */
const GAPS = IS_SMALL_DEVICE
  ? { aboveTitle: spacing.xs, aboveSlide: spacing.m, inSlide: spacing.s }
  : { aboveTitle: spacing.xl, aboveSlide: 2 * spacing.xl, inSlide: spacing.l };

const createStyleSheet = (_colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor.light;
  return StyleSheet.create({
    background: {
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
      backgroundColor: surfaces.top,
    },
    content: {
      flexGrow: 1,
      alignItems: 'center',
      paddingTop: GAPS.inSlide,
      paddingBottom: insets.bottom + spacing.m,
    },
    badge: { width: 0.25 * screenWidth, height: 24 },
    title: { marginTop: GAPS.aboveTitle, textAlign: 'center', color: text.primary },
    slide: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: GAPS.inSlide,
      marginTop: GAPS.aboveSlide,
    },
    picture: { width: PICTURE_WIDTH, height: PICTURE_WIDTH / 1.4 },
    text: {
      marginHorizontal: spacing.m,
      textAlign: 'center',
      lineHeight: scaleToFontSettings(24),
      color: text.primary,
    },
  });
};
