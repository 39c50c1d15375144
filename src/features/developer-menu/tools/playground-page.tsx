/*
 * Plays a Rive animation at the top of the screen, with a sheet of story text over it and a footer
 * whose buttons step back and forth. The file comes from the stored view object, or from a fixed
 * address if none is usable. It is read once when the page mounts, so a newly saved address takes
 * effect the next time the page opens. The footer reaches the animation through a ref.
 */
import type { RiveHandle } from '@corvane/platform/rive-types';
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_HOSTS } from '@/foundation/build/app-keys';
import { SCREEN_DIMENSIONS_CONTROLLER, STATUS_BAR_HEIGHT } from '@/foundation/constants';
import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { RiveTrigger } from '@/ui/rive/rive-constants';
import { RiveWrapper } from '@/ui/rive/rive-wrapper';
import { ScreenTemplate } from '@/ui/screen-template';
import { useComponentByContextType } from '@/ui/scroll/use-component-by-context-type';
import { SceneSheet } from '@/ui/sheet/scene-sheet';
import { BackIcon } from '@/ui/top-bar/back-icon';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

/**
 * Taken once while the module loads, so the sheet's snap points and the animation's offset don't
 * follow a later change of the screen size.
 */
const { width, height } = SCREEN_DIMENSIONS_CONTROLLER;
const TEST_FILE = `${APP_HOSTS.staticAddress}/test2/2_4_0.riv`;
const STILL_PICTURE = `${APP_HOSTS.staticAddress}/stories/images/6/32/250-1724856523.png`;

/** An address that a developer has stored comes before the test file. */
function getFile() {
  // A missing address becomes an empty text, which fails the test below and leads to the test
  // file.
  const { playgroundRiveUrl = '' } = VIEW_OBJECT_CONTROLLER.getObject();
  return /^https?:\/\//.test(playgroundRiveUrl) ? playgroundRiveUrl : TEST_FILE;
}

/**
 * The other fields of the view object are kept by the spread. Called without an argument, this
 * stores undefined over the old address, and `getFile` then returns the test file.
 */
const storeFile = (playgroundRiveUrl?: string) =>
  VIEW_OBJECT_CONTROLLER.changeObject((view) => ({ ...view, playgroundRiveUrl }));

/** Plays an animation behind a chapter's text, a step at a time. */
export function DeveloperMenuPlaygroundPage() {
  const { styles } = useStyles(createStyleSheet);
  const { closePage } = useClosePage();
  // The bottom inset goes into the footer's padding, which keeps the step buttons clear of the
  // system's home area.
  const { bottom } = useSafeAreaInsets();
  // The input is chosen for use inside a bottom sheet.
  const { TextInputComponent } = useComponentByContextType({ type: 'bottom-sheet' });
  // Empty until the player has set its handle; the optional calls in the footer make an early tap
  // do nothing.
  const rive = useRef<RiveHandle>(null);
  // The function itself is passed, not its result, so React calls it for the first render only.
  // The file then stays the same while the page is open, whatever is saved in the meantime.
  const [file] = useState(getFile);
  // Begins undefined and not with the stored address, so the field opens blank. Saving before
  // typing stores undefined, just as the fallback button does; a text that was typed and then
  // erased is stored as "", with the same outcome.
  const [address, setAddress] = useState<string>();
  return (
    <ScreenTemplate testID="bv.DeveloperMenuPlaygroundPage">
      <RiveWrapper riveUrl={file} imageUrl={STILL_PICTURE} riveRef={rive} containerStyle={styles.animation} />
      <IconButton accessibilityLabel={ACTIONS_STRINGS.back} onPress={closePage} style={styles.back}>
        <BackIcon />
      </IconButton>
      <SceneSheet snapPoints={[0.35 * height, 0.7 * height]}>
        <BottomSheetScrollView contentContainerStyle={styles.sheet}>
          <CorvaneText type="heading-28-extra-bold" role="heading" style={styles.text}>
            The Long Way Home
          </CorvaneText>
          <TextInputComponent
            accessibilityLabel="Address of a Rive file"
            autoCapitalize="none"
            value={address ?? ''}
            onChangeText={setAddress}
            style={styles.input}
          />
          <SecondaryButton text="Save (reload page)" onPress={() => storeFile(address)} />
          <SecondaryButton text="Back to fallback (reload page)" onPress={() => storeFile()} />
          <CorvaneText style={[styles.text, styles.narration]}>
            {'The wind had turned in the night. Nobody had noticed but the helmsman.\n'}
            By morning the coast was gone.
          </CorvaneText>
        </BottomSheetScrollView>
      </SceneSheet>
      <View style={[styles.footer, { paddingBottom: getPageBottomPadding(bottom) }]}>
        <View style={styles.steps}>
          <Step text="PREV" onPress={() => rive.current?.triggerInput(RiveTrigger.TRIGGER_PREV)} />
          <Step text="NEXT" onPress={() => rive.current?.triggerInput(RiveTrigger.TRIGGER_NEXT)} />
        </View>
        <CorvaneText style={styles.stateName}>stateName= </CorvaneText>
      </View>
    </ScreenTemplate>
  );
}

const Step = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <SecondaryButton text={text} textType="heading-20-extra-bold" onPress={onPress} />
);

/**
 * The footer is positioned absolutely and rendered after the sheet, so it covers the sheet's lower
 * end. The sheet's bottom padding of 200 lets the last lines scroll up from behind it. The
 * negative margin pulls the animation upwards in proportion to the screen: at a width of 400 it
 * moves by 104. The snap points scale likewise, to 280 and 560 at a height of 800.
 */
const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    animation: { marginTop: -0.26 * width },
    back: { position: 'absolute', top: STATUS_BAR_HEIGHT + 16, left: 16 },
    sheet: { gap: spacing.s, padding: spacing.m, paddingBottom: 200 },
    text: { color: text.primary },
    input: {
      padding: 8,
      borderRadius: 10,
      fontSize: 16,
      lineHeight: 20,
      color: text.primary,
      backgroundColor: 'rgba(151, 151, 151, 0.25)',
    },
    narration: { marginTop: 24 },
    footer: { position: 'absolute', bottom: 0, width: '100%', backgroundColor: surfaces.background },
    stateName: { paddingHorizontal: 40, color: text.primary },
    steps: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 40, paddingVertical: 20 },
  });
};
