import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { getFullname } from '@/foundation/texts/text-functions';
import { navigateToSettingsPage } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/profile/profile-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { ProgressAvatar } from '@/ui/progress/progress-avatar';
import { useStyles } from '@/ui/use-styles';

import { SignInGate } from '../sign-in/sign-in-gate';

/** Stand-in: the way to the settings, until profiles are built. Somebody without an account can sign in here. */
export const ProfileScene = ({ isTabFocused }: { isTabFocused: boolean }) => (
  <SignInGate isTabFocused={isTabFocused}>
    <OwnProfile />
  </SignInGate>
);

function OwnProfile() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { photo, firstName, lastName, username } = useAppSelector(selectCurrentUser);
  return (
    <View style={styles.scene}>
      <ProgressAvatar size="xxl" photo={photo} progressDisabled />
      <CorvaneText type="heading-28-semi-bold" role="heading" style={styles.name}>
        {getFullname({ firstName, lastName }) || username}
      </CorvaneText>
      <PrimaryButton
        text={PAGES_STRINGS['bv.SettingsPage'].header.title}
        colorScheme={colorScheme}
        onPress={() => void navigateToSettingsPage()}
      />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    scene: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xl,
      paddingTop: insets.top,
      paddingHorizontal: spacing.xl,
      backgroundColor: commonColor[colorScheme].surfaces.background,
    },
    name: { alignSelf: 'stretch', textAlign: 'center', color: commonColor[colorScheme].text.primary },
  });
