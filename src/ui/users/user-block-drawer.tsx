import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { watchSession } from '@/api/session-number';
import { overlayController } from '@/foundation/controller-slots';
import { quoteName } from '@/foundation/texts/text-functions';
import { navigateToInformativeDrawerPage } from '@/navigation/page-openers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUserById } from '@/store/users/user-selectors';
import { blockUser, unblockUser } from '@/store/users/user-thunks';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { PrimaryButton } from '../buttons/primary-button';
import { SecondaryButton } from '../buttons/secondary-button';
import { CorvaneText } from '../corvane-text';
import { DialogTitle } from '../dialog';
import { DRAWER_FOOTER_BUTTON_SPACING, DRAWER_FOOTER_TOP_SPACING } from '../sheet/drawer-layout';
import { useStyles } from '../use-styles';

type UserBlockDrawerProps = { userId: number; isBlocked: boolean };

/** Asks before somebody is blocked or let in again. */
export const useOpenUserBlockDrawer = ({ userId, isBlocked }: UserBlockDrawerProps) => ({
  openUserBlockDrawer: () =>
    void navigateToInformativeDrawerPage({
      props: {
        bodyComponent: <UserBlockDrawerBody userId={userId} />,
        buttonComponent: (closeModal) => <UserBlockDrawerButtons {...{ userId, isBlocked, closeModal }} />,
      },
    }),
});

const { blockDrawer, unblockDrawer } = PAGES_STRINGS['bv.UserPage'];

export function UserBlockDrawerBody({ userId }: { userId: number }) {
  const { styles } = useStyles(createStyleSheet);
  const current = useAppSelector(selectUserById(userId));
  // The answer changes the stored user while the drawer still closes; the question stays the one that was asked.
  const [{ blocked, firstName = '', lastName = '', username = '' }] = useState(current);
  const { title, description1, description2 } = blocked ? unblockDrawer : blockDrawer;
  const fullName = `${firstName} ${lastName}`.replace(/\s+/g, ' ').trim();
  return (
    <View style={styles.body}>
      <DialogTitle type="heading-18-semi-bold" style={styles.strong}>
        {title}
      </DialogTitle>
      <CorvaneText type="body-16-regular" style={styles.description}>
        {description1}
        <CorvaneText type="body-16-semi-bold">
          {fullName && `${quoteName(fullName)} `}({quoteName(username)})
        </CorvaneText>
        {description2}
      </CorvaneText>
      <CorvaneText type="body-16-semi-bold" style={[styles.strong, styles.question]}>
        {COMMON_STRINGS.areYouSure}
      </CorvaneText>
    </View>
  );
}

export function UserBlockDrawerButtons({
  userId,
  isBlocked,
  closeModal,
}: UserBlockDrawerProps & { closeModal: () => void }) {
  const { styles } = useStyles(createStyleSheet);
  const dispatch = useAppDispatch();
  const [requestStatus, setRequestStatus] = useState<'loading' | 'success' | 'failure'>();

  function onBlockUserPress() {
    const isSameSession = watchSession();
    const change = isBlocked ? unblockUser : blockUser;
    setRequestStatus('loading');
    void dispatch(
      change({
        userId,
        onRequestSuccess() {
          setRequestStatus('success');
          closeModal();
        },
        onRequestFailure() {
          setRequestStatus('failure');
          // Whoever has pulled the drawer down would believe that it worked.
          if (isSameSession()) overlayController?.showToast({ type: 'error-toast' });
        },
      }),
    );
  }
  return (
    <View style={styles.buttons}>
      <PrimaryButton
        widthType="auto"
        text={isBlocked ? ACTIONS_STRINGS.unblockThem : ACTIONS_STRINGS.blockThem}
        state={requestStatus === 'loading' ? 'loading' : 'enabled'}
        onPress={onBlockUserPress}
        containerStyle={styles.red}
        textStyle={styles.onRed}
      />
      <SecondaryButton text={ACTIONS_STRINGS.nevermind} onPress={closeModal} />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    // Phones keep a line free for the drawer's own title. A browser doesn't, and would cut this one off.
    body: { marginTop: Platform.OS === 'web' ? 0 : -spacing.s },
    strong: { color: text.primary },
    description: { marginTop: spacing.s, color: text.secondary },
    question: { marginTop: spacing.xl },
    buttons: { marginTop: DRAWER_FOOTER_TOP_SPACING, gap: DRAWER_FOOTER_BUTTON_SPACING },
    red: { backgroundColor: commonColor.light.error.primary },
    onRed: { color: commonColor.light.text.inverted },
  });
};
