/*
 * Draws a round picture with an edit badge, and opens the photo picker when pressed. The frame
 * shows an error disc, the empty state or the picture, depending on the last pick and on whether
 * there is an address. A chosen picture goes straight to the parent through setImage and is not
 * kept here, so the new one appears only when the parent passes a new address.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { EditSvg, ErrorSvg, PersonSvg } from '@/artwork/drawings';
import { chooseByColorScheme } from '@/foundation/color-functions';
import { ACTIVE_OPACITY } from '@/foundation/constants';
import { usePhotoPicker } from '@/foundation/device/use-photo-picker';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { allColors } from '@/theme/all-colors';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { BlurFastImage } from '@/ui/images/blur-fast-image';
import { useStyles } from '@/ui/use-styles';

const TEXTS = PAGES_STRINGS['bv.PersonalInfoPage'];

/**
 * The frame exceeds the picture plus its padding, which leaves a gap around the disc: for small,
 * 140 - 2 * 3 - 120 = 14, so 7 on each side. The badge offsets count from the frame's edges and
 * have to be adjusted along with its size.
 */
const SIZES = {
  small: { frame: 140, padding: 3, picture: 120, badge: { right: 3, bottom: 16 } },
  big: { frame: 160, padding: 6, picture: 140, badge: { right: 12, bottom: 16 } },
};

type ProfileImagePickerProps = {
  /** An address, empty for a user without a picture. */
  image: string;
  imageBlurhash?: string;
  /** Gets the chosen picture as a form to upload. */
  setImage: (picture: FormData) => void;
  /** Tells whether the photo library could be opened. */
  isAndroidPermissionGranted: (isGranted: boolean) => void;
  /**
   * These two are optional extras for the parent. The component updates its own error state first,
   * with or without them.
   */
  onSuccess?: () => void;
  onFailure?: () => void;
  size?: keyof typeof SIZES;
  /** Draws the empty state behind the picture as well. */
  useDefaultImage?: boolean;
};

/** Shows the user's picture, and lets them choose another one. */
export function ProfileImagePicker({
  image,
  imageBlurhash,
  setImage,
  isAndroidPermissionGranted,
  onSuccess,
  onFailure,
  size = 'small',
  useDefaultImage = false,
}: ProfileImagePickerProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  // While this is set, the error disc replaces both the picture and the empty state, even if the
  // user has a picture already.
  const [hasPickFailed, setHasPickFailed] = useState(false);
  const { onPickImagePress } = usePhotoPicker(
    setImage,
    isAndroidPermissionGranted,
    () => {
      // A successful pick is what removes the error disc. Until then it stays, also when the
      // address changes.
      setHasPickFailed(false);
      onSuccess?.();
    },
    () => {
      setHasPickFailed(true);
      onFailure?.();
    },
  );
  const { frame, padding, picture, badge } = SIZES[size];
  // One style for all three states, so that they cover the same circle. It comes last or is
  // combined with extras that do not touch the size.
  const disc = [styles.disc, { width: picture, height: picture }];

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={TEXTS.changePhoto}
      activeOpacity={ACTIVE_OPACITY}
      onPress={() => void onPickImagePress()}
      style={styles.container}
    >
      <View style={[styles.frame, { width: frame, height: frame, padding }]}>
        {hasPickFailed && (
          <View style={[disc, styles.errorDisc]}>
            <ErrorSvg width={40} height={40} fill={red} />
          </View>
        )}
        {!hasPickFailed && (!image || useDefaultImage) && (
          <View style={[disc, styles.emptyDisc, Boolean(image) && styles.behind]}>
            <PersonSvg active width={70} height={70} fill={commonColor[colorScheme].surfaces.underground} />
          </View>
        )}
        {!hasPickFailed && Boolean(image) && (
          <BlurFastImage
            key={image}
            disableOnPress
            imageUrl={image}
            blurhash={imageBlurhash}
            touchableContainerStyle={disc}
            blurhashStyle={disc}
            imageStyle={disc}
          />
        )}
        <View style={[styles.badge, badge]}>
          <EditSvg fill={commonColor[colorScheme].surfaces.top} />
        </View>
      </View>
      {hasPickFailed && <CorvaneText style={styles.error}>{TEXTS.imageError}</CorvaneText>}
    </TouchableOpacity>
  );
}

/**
 * Taken from the light palette in both colour schemes, unlike the error text. It stands below the
 * component that uses it, which works because rendering happens only after the module has been
 * evaluated.
 */
const { primary: red } = commonColor.light.error;

/**
 * The radius of 90 is more than half of the largest picture, 140 / 2 = 70, so every disc is a full
 * circle. The behind style takes the empty state out of the layout, so that the picture lies over
 * it instead of beside it.
 */
const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, error } = commonColor[colorScheme];
  // The badge uses this with the palettes crossed over: a light scheme gets the dark surface and a
  // dark scheme the light one, which keeps the icon visible in the current scheme's own surface
  // colour.
  const choose = (lightOption: string, darkOption: string) =>
    chooseByColorScheme({ colorScheme, lightOption, darkOption });
  return StyleSheet.create({
    container: { alignItems: 'center' },
    frame: { alignItems: 'center', justifyContent: 'center' },
    disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 90, overflow: 'hidden' },
    errorDisc: {
      borderWidth: 2,
      borderColor: red,
      backgroundColor: choose(allColors.red[50], allColors.red[900]),
    },
    emptyDisc: {
      padding: 10,
      borderWidth: 4,
      borderStyle: 'dashed',
      borderColor: surfaces.underground,
      backgroundColor: surfaces.top,
    },
    behind: { position: 'absolute' },
    badge: {
      position: 'absolute',
      padding: 5,
      borderWidth: 2,
      borderRadius: 90,
      borderColor: surfaces.background,
      backgroundColor: choose(commonColor.dark.surfaces.top, commonColor.light.surfaces.top),
    },
    error: { marginBottom: spacing.xs, textAlign: 'center', color: error.text },
  });
};
