import type BottomSheet from '@gorhom/bottom-sheet';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { NewCharacterLetteringLottie, UnlockBurstLottie } from '@/artwork/animations';
import { CloseSvg } from '@/artwork/drawings';
import { type LottieHandle, LottiePlayer } from '@/artwork/lottie-player';
import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { screenWidth } from '@/foundation/constants';
import { fullScreenHeight } from '@/foundation/device/screen-sizes';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

import type { UnlockCharacterSceneProps } from '@/scenes/shared/scene-props';
import { ClaimButtons } from './claim-buttons';
import { MakeCorvaneSheet } from './make-corvane-sheet';
import { useClaimCharacter } from './use-claim-character';
import { useFirstClaimAnimation } from './use-first-claim-animation';

/** Presents a story's hero as newly won. It looks the same in all colour schemes. */
export function UnlockCharacterScene(props: UnlockCharacterSceneProps) {
  const { styles } = useStyles(createStyleSheet);
  const burst = useRef<LottieHandle>(null);
  const sheet = useRef<BottomSheet>(null);
  const firstClaim = useFirstClaimAnimation();
  const { onMakeCorvanePress, onClaimPress } = useClaimCharacter({ ...props, playBurst: () => burst.current?.play() });
  const character = props.storyData.story.main_character;

  useEffect(() => void SoundsAndSoundtracks.getInstance().playEnterUnlockCharacterSound(), []);

  function startFirstClaimAnimation() {
    firstClaim.start();
    sheet.current?.snapToIndex(0);
  }

  return (
    <View style={styles.scene}>
      <Animated.View style={[styles.background, firstClaim.backgroundStyle]}>
        <ImageWrapper source={{ uri: character?.background_image_url }} contentFit="cover" style={styles.square} />
        <LottiePlayer ref={burst} source={UnlockBurstLottie} style={[styles.square, styles.burst]} />
      </Animated.View>
      <Animated.View style={[styles.character, firstClaim.portraitStyle]}>
        <ImageWrapper source={{ uri: character?.no_background_image_url }} contentFit="cover" style={styles.portrait} />
      </Animated.View>

      <Animated.View entering={FadeIn.delay(700).duration(1500)} style={styles.lettering}>
        <Animated.View style={firstClaim.letteringStyle}>
          <LottiePlayer autoPlay source={NewCharacterLetteringLottie} speed={0.2} style={styles.letteringPlayer} />
        </Animated.View>
      </Animated.View>
      <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.75)']} style={styles.shade} />
      <View style={styles.bottom}>
        <Animated.View entering={FadeIn.delay(800).duration(1000)}>
          <Animated.View style={firstClaim.nameStyle}>
            <ImageWrapper
              source={{ uri: character?.name_image_url }}
              accessibilityLabel={character?.name}
              contentFit="contain"
              style={styles.name}
            />
          </Animated.View>
        </Animated.View>
        <Animated.View entering={FadeIn.delay(1000).duration(500)} style={styles.buttons}>
          <ClaimButtons {...{ startFirstClaimAnimation, onMakeCorvanePress, onClaimPress }} />
        </Animated.View>
      </View>

      <MakeCorvaneSheet ref={sheet} onPress={onMakeCorvanePress} />
      <PressableScale
        accessibilityLabel={ACTIONS_STRINGS.close}
        onPress={props.navigation.closePage}
        containerStyle={styles.close}
      >
        <CloseSvg fill={commonColor.white} />
      </PressableScale>
    </View>
  );
}

/** On a short screen the lettering needs room above the head. */
const PORTRAIT_SIZE = Math.min(1.6 * screenWidth, 0.74 * fullScreenHeight);

const createStyleSheet = (_colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    scene: { flex: 1, overflow: 'hidden', backgroundColor: commonColor.black },
    background: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    square: { width: fullScreenHeight, height: fullScreenHeight },
    burst: { position: 'absolute' },
    // Down to the edge: the pictures end in a straight line.
    character: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end' },
    portrait: { width: PORTRAIT_SIZE, height: PORTRAIT_SIZE },
    lettering: { position: 'absolute', top: '10%', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
    letteringPlayer: { width: screenWidth, height: screenWidth / 2 },
    shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 250, pointerEvents: 'none' },
    bottom: {
      position: 'absolute',
      left: spacing.l,
      right: spacing.l,
      bottom: getPageBottomPadding(insets.bottom),
      alignItems: 'center',
      gap: 16,
    },
    name: { width: screenWidth, height: 120, marginBottom: spacing.xxl },
    buttons: { alignItems: 'center', gap: 16 },
    close: { position: 'absolute', top: 68, left: 20 },
  });
