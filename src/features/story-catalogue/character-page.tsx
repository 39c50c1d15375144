import type { Character } from '@corvane/contract/character';
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { UnlockBurstLottie } from '@/artwork/animations';
import { type LottieHandle, LottiePlayer } from '@/artwork/lottie-player';
import { screenWidth } from '@/foundation/constants';
import { describeDay, readLocalDay } from '@/foundation/texts/date-functions';
import { LIBRARY_TEXTS } from '@/texts/pages/library';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { SceneSheet } from '@/ui/sheet/scene-sheet';
import { useSlot } from '@/ui/sheet/use-slot';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';
import { useStyles } from '@/ui/use-styles';

import { BackOverPicture } from './back-over-picture';
import { CHARACTER_HANDLE_HEIGHT, CharacterBottomSheetHandle } from './character-bottom-sheet-handle';
import { useMakeCorvane } from './use-make-corvane';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.CharacterPage': { character: Character };
  }
}

/** Somebody from history, whom the reader can choose as their guide. */
export function CharacterPage({ character }: { character?: Character }) {
  useCloseIfForgotten(character);
  return character && <CharacterCard character={character} />;
}

function CharacterCard({ character }: { character: Character }) {
  const { styles, screenHeight } = useStyles(createStyleSheet);
  const burst = useRef<LottieHandle>(null);
  const { isChosenCharacter, onMakeCorvane } = useMakeCorvane(character, () => burst.current?.play());
  const Handle = useSlot(() => <CharacterBottomSheetHandle {...{ isChosenCharacter }} onPress={onMakeCorvane} />);
  return (
    <View style={styles.page}>
      <View style={styles.picture}>
        <ImageWrapper source={character.background_image_url} contentFit="cover" style={StyleSheet.absoluteFill} />
        <LottiePlayer ref={burst} source={UnlockBurstLottie} hardwareAccelerationAndroid style={styles.burst} />
        <ImageWrapper source={character.no_background_image_url} contentFit="cover" style={styles.figure} />
        <ImageWrapper source={character.name_image_url} contentFit="contain" style={styles.lettering} />
      </View>
      <BackOverPicture />
      <SceneSheet
        snapPoints={[0.3 * screenHeight, 0.65 * screenHeight]}
        handleComponent={Handle}
        backgroundStyle={styles.sheet}
      >
        <BottomSheetScrollView
          tabIndex={0} // or a keyboard couldn't scroll it
          contentContainerStyle={styles.content}
        >
          <CharacterTexts character={character} />
        </BottomSheetScrollView>
      </SceneSheet>
    </View>
  );
}

function CharacterTexts({ character }: { character: Character }) {
  const { styles } = useStyles(createStyleSheet);
  const { name, short_description, time_period, location, long_description, unlocked_at } = character;
  const unlockedDay = readLocalDay(unlocked_at);
  return (
    <>
      <View>
        <CorvaneText type="heading-24-semi-bold" role="heading" style={styles.text}>
          {name}
        </CorvaneText>
        <CorvaneText type="body-16-semi-bold" style={styles.secondary}>
          {short_description}
        </CorvaneText>
      </View>
      <View>
        <CorvaneText type="subtext-14-allcaps" style={styles.text}>
          {time_period}
        </CorvaneText>
        <CorvaneText type="body-16-semi-bold" style={styles.location}>
          {location}
        </CorvaneText>
      </View>
      <CorvaneText type="body-16-regular" style={styles.text}>
        {long_description}
      </CorvaneText>
      {unlockedDay && (
        <CorvaneText type="subtext-14-regular" style={styles.secondary}>
          {LIBRARY_TEXTS.unlockedOn}
          <CorvaneText type="subtext-14-semi-bold">
            {describeDay(unlockedDay)}, {unlockedDay.getFullYear()}
          </CorvaneText>
        </CorvaneText>
      )}
    </>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text, brand } = commonColor[colorScheme];
  return (screenHeight: number) =>
    StyleSheet.create({
      page: { flex: 1, overflow: 'hidden', backgroundColor: surfaces.surface },
      picture: {
        width: screenWidth,
        height: 0.75 * screenHeight,
        alignItems: 'center',
        justifyContent: 'center',
      },
      burst: { position: 'absolute', width: 2.5 * screenWidth, height: screenHeight },
      figure: { position: 'absolute', bottom: 0, width: 1.2 * screenWidth, height: 1.2 * screenWidth },
      lettering: { position: 'absolute', bottom: 100, width: screenWidth, height: screenWidth / 3 },
      sheet: {
        borderTopLeftRadius: borderRadius.large,
        borderTopRightRadius: borderRadius.large,
        backgroundColor: surfaces.surface,
      },
      content: {
        gap: spacing.xxl,
        paddingTop: 52 - CHARACTER_HANDLE_HEIGHT,
        paddingHorizontal: spacing.xxxl,
        paddingBottom: insets.bottom + 56,
      },
      text: { color: text.primary },
      secondary: { color: text.secondary },
      location: { color: brand.primary },
    });
};
