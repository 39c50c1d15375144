/*
 * Shows the user's picture and a row for each name and the email, all read from the store. A name
 * row opens the editor page with its current text, while the email row only answers with a toast.
 * A newly chosen picture arrives from ProfileImagePicker as a form and is uploaded through a
 * thunk. The permission card appears while access to the photo library is reported as refused.
 */
import { useState } from 'react';
import { StyleSheet, TouchableHighlight, View } from 'react-native';

import { useOnAppStateChangeWritePermissionAndroid } from '@/foundation/device/storage-permissions';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { TOASTS_CONTROLLER } from '@/foundation/toasts-controller';
import { navigateToAlertPage, navigateToEditPersonalInfoPage } from '@/navigation/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateProfilePicture } from '@/store/profile/account-thunks';
import { selectCurrentUser } from '@/store/profile/profile-selectors';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { Separator } from '../separator';
import { SettingsScreen } from '../settings-screen';
import { PermissionRequestCard } from './permission-request-card';
import { ProfileImagePicker } from './profile-image-picker';

const TEXTS = PAGES_STRINGS['bv.PersonalInfoPage'];

/** The user's picture and names. */
export function PersonalInfoPage() {
  const { styles } = useStyles(createStyleSheet);
  const dispatch = useAppDispatch();
  // The empty default for photo is what ProfileImagePicker takes as "no picture". The rest object
  // keeps the other fields of the user, from which nameRow reads by type.
  const { photo = '', photoBlurhash, email, ...names } = useAppSelector(selectCurrentUser);
  // Starts as granted, so the card does not appear before a refusal is known. Two sources write
  // it: the picker after a press, and the app state hook below, which can take the card away once
  // the user returns from the settings.
  const [isPhotoAccessGranted, setIsPhotoAccessGranted] = useState(true);
  useOnAppStateChangeWritePermissionAndroid(setIsPhotoAccessGranted);

  // The event is logged before the answer is known, so it counts attempts. The thunk gets no
  // success handler, only showUploadError.
  function upload(picture: FormData) {
    const properties = { hasPhoto: true, location: 'profile-info-screen' };
    Analytics.logEvent(Events.configuration.updateProfile, properties, ['amplitude']);
    void dispatch(updateProfilePicture(picture, undefined, showUploadError));
  }

  // The type picks the user's value, the placeholder and the screen title together, so these texts
  // need an entry for each of the three types. The label serves both the row and the field in the
  // editor.
  const nameRow = (type: 'firstName' | 'lastName' | 'username', labelTitle: string) => {
    // A name that is not set reaches the editor as empty text, which it compares with to enable
    // saving.
    const props = {
      type,
      labelTitle,
      initialInput: names[type] ?? '',
      placeholderText: TEXTS.placeholder[type],
      screenTitle: TEXTS.screenTitles[type],
    };
    return (
      <PersonalInfoRow
        labelTitle={labelTitle}
        labelText={names[type]}
        onPress={() => void navigateToEditPersonalInfoPage({ props })}
      />
    );
  };

  return (
    <SettingsScreen pageName="bv.PersonalInfoPage" title={TEXTS.title} contentStyle={styles.content}>
      <View style={styles.picture}>
        <ProfileImagePicker
          image={photo}
          imageBlurhash={photoBlurhash}
          setImage={upload}
          isAndroidPermissionGranted={setIsPhotoAccessGranted}
        />
        <CorvaneText type="body-16-semi-bold" style={styles.secondary}>
          {TEXTS.photo}
        </CorvaneText>
      </View>
      {!isPhotoAccessGranted && <PermissionRequestCard />}
      {nameRow('firstName', TEXTS.labelFirstName)}
      {nameRow('lastName', TEXTS.labelLastName)}
      <PersonalInfoRow
        labelTitle={TEXTS.labelEmail}
        labelText={email}
        onPress={() => TOASTS_CONTROLLER.showToast({ type: 'warning-toast', warningText: TEXTS.emailNotEditable })}
      />
      {nameRow('username', TEXTS.labelUsername)}
    </SettingsScreen>
  );
}

/**
 * 413 is the HTTP status for a body that is too large, and gets its own message. Any other status,
 * and null too, shows the general one.
 */
function showUploadError(status: number | null) {
  const { toBig, failed } = COMMON_STRINGS.imageErrors;
  void navigateToAlertPage({ props: status === 413 ? toBig : failed });
}

type PersonalInfoRowProps = { labelTitle: string; labelText?: string; onPress: () => void };

/**
 * A missing value leaves just the leading space, so the row keeps its label and stays pressable. A
 * long value is held to one line and shrinks to fit.
 */
function PersonalInfoRow({ labelTitle, labelText = '', onPress }: PersonalInfoRowProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  return (
    <>
      <Separator />
      <TouchableHighlight
        accessibilityRole="button"
        underlayColor={commonColor[colorScheme].surfaces.surface}
        onPress={onPress}
      >
        <View style={styles.row}>
          <CorvaneText type="body-16-semi-bold" style={styles.secondary}>
            {labelTitle}
          </CorvaneText>
          <CorvaneText
            type="body-16-regular"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.secondary, styles.value]}
          >
            {` ${labelText}`}
          </CorvaneText>
        </View>
      </TouchableHighlight>
    </>
  );
}

/**
 * Shared by the page and its rows, each of which calls useStyles for itself. The value takes all
 * the width beside the label and is aligned right, so values line up at the edge.
 */
const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    content: { paddingTop: spacing.l, paddingBottom: 100 },
    picture: { alignItems: 'center', marginTop: spacing.xxl, marginBottom: spacing.l },
    row: { flexDirection: 'row', marginVertical: spacing.m, paddingHorizontal: spacing.l },
    secondary: { color: commonColor[colorScheme].text.secondary },
    value: { flex: 1, paddingLeft: spacing.s, textAlign: 'right' },
  });
