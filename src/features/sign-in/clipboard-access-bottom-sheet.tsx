import { showSystemAlert } from '@corvane/platform/system-alert';
import type BottomSheet from '@gorhom/bottom-sheet';
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { COPIED_LINK_TEXTS } from '@/texts/pages/sign-in';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { SceneSheet } from '@/ui/sheet/scene-sheet';
import { useStyles } from '@/ui/use-styles';

import { PasteButton } from './paste-button';

type ClipboardAccessBottomSheetProps = {
  /** Opens and closes it. */
  bottomSheetRef: RefObject<BottomSheet | null>;
  onPasteUrl: (url: string) => void;
};

/** Offers to go on with a sign-in link that was copied. */
export function ClipboardAccessBottomSheet({ bottomSheetRef, onPasteUrl }: ClipboardAccessBottomSheetProps) {
  const { styles } = useStyles(createStyleSheet);
  const close = () => bottomSheetRef.current?.close();

  function takeLink(url: string) {
    close();
    if (url) return onPasteUrl(url);
    showSystemAlert(COPIED_LINK_TEXTS.invalidLink);
  }
  return (
    <SceneSheet
      ref={bottomSheetRef}
      index={-1}
      backdrop="closes"
      enableDynamicSizing
      enableContentPanningGesture={false}
      backgroundStyle={styles.background}
    >
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        <CorvaneText type="heading-24-semi-bold" role="heading" style={styles.title}>
          {COPIED_LINK_TEXTS.title}
        </CorvaneText>
        <ImageWrapper source={PICTURE} style={styles.picture} />
        <CorvaneText type="heading-16-regular" style={styles.text}>
          {COPIED_LINK_TEXTS.text}
        </CorvaneText>
        <PasteButton onPaste={({ nativeEvent }) => takeLink(nativeEvent.url)} style={styles.paste} />
        <SecondaryButton text={COPIED_LINK_TEXTS.otherWay} onPress={close} />
      </BottomSheetScrollView>
    </SceneSheet>
  );
}

const PICTURE = require('../../../assets/images/deep-link-email-login-2.png');

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    background: {
      backgroundColor: surfaces.surface,
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
    },
    content: {
      alignItems: 'center',
      gap: spacing.m,
      paddingTop: spacing.xxxl,
      paddingHorizontal: spacing.xl,
      paddingBottom: getPageBottomPadding(insets.bottom),
    },
    title: { textAlign: 'center', color: text.primary },
    picture: { width: 240, height: 360 },
    text: { textAlign: 'center', color: text.secondary },
    paste: { height: 44 },
  });
};
