import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { RemovePhoneNumberFriendsIllustration, RemovePhoneNumberShieldIllustration } from '@/artwork/drawings';
import { overlayController } from '@/foundation/controller-slots';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  deleteCurrentUserPhoneNumber,
  updateCurrentUserUnverifiedPhoneNumber,
} from '@/store/profile/phone-number-thunks';
import { selectCurrentUserId, selectPhoneNumberType, selectProfileProperties } from '@/store/profile/profile-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

import { SettingsScreen } from '../settings-screen';

type RemovePhoneNumberPageProps = { onRemovePhoneNumber?: () => void };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.RemovePhoneNumberPage': RemovePhoneNumberPageProps;
  }
}

const TEXTS = PAGES_STRINGS['bv.RemovePhoneNumberPage'];

/** Says what a removal costs, and removes the account's number. */
export function RemovePhoneNumberPage({ onRemovePhoneNumber }: RemovePhoneNumberPageProps) {
  const { styles } = useStyles(createStyleSheet);
  const { closePage } = useClosePage();
  const { isRemoving, remove } = useRemoval({
    onSuccess() {
      overlayController?.showToast({ type: 'success-toast', successText: TEXTS.successText });
      closePage();
      onRemovePhoneNumber?.();
    },
    onFailure() {
      closePage();
      overlayController?.showToast({ type: 'error-toast', errorText: TEXTS.errorText });
    },
  });

  return (
    <SettingsScreen pageName="bv.RemovePhoneNumberPage" title={TEXTS.title} contentStyle={styles.content}>
      <View style={styles.block}>
        <Paragraph>{TEXTS.subtitle1}</Paragraph>
        <Paragraph>{TEXTS.subtitle2}</Paragraph>
        <Cost drawing={<RemovePhoneNumberShieldIllustration width={40} height={40} />} text={TEXTS.benefit1} />
        <Cost drawing={<RemovePhoneNumberFriendsIllustration width={40} height={40} />} text={TEXTS.benefit2} />
      </View>
      <View style={styles.footer}>
        <Paragraph>{TEXTS.question}</Paragraph>
        <PrimaryButton text={TEXTS.cancel} state={isRemoving ? 'loading' : 'enabled'} onPress={closePage} />
        <SecondaryButton text={TEXTS.remove} textStyle={styles.remove} onPress={remove} />
      </View>
    </SettingsScreen>
  );
}

const selectNumbers = selectProfileProperties(['phoneNumber', 'unverifiedPhoneNumber']);

function useRemoval({ onSuccess, onFailure }: { onSuccess: () => void; onFailure: () => void }) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectCurrentUserId) ?? -1;
  const numberType = useAppSelector(selectPhoneNumberType);
  const { phoneNumber, unverifiedPhoneNumber } = useAppSelector(selectNumbers);
  const [hadBoth] = useState(Boolean(phoneNumber?.trim() && unverifiedPhoneNumber?.trim()));
  const [isRemoving, setIsRemoving] = useState(false);

  const removeVerified = () => void dispatch(deleteCurrentUserPhoneNumber({ onSuccess, onFailure }));
  const removeUnverified = (next: () => void) =>
    void dispatch(
      updateCurrentUserUnverifiedPhoneNumber({ userId, unverifiedPhoneNumber: '', onSuccess: next, onFailure }),
    );

  function remove() {
    if (isRemoving) return;
    setIsRemoving(true);
    if (hadBoth) removeUnverified(removeVerified);
    else if (numberType === 'unverified') removeUnverified(onSuccess);
    else removeVerified();
  }

  return { isRemoving, remove };
}

function Paragraph({ children }: { children: string }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <CorvaneText type="body-16-regular" style={styles.text}>
      {children}
    </CorvaneText>
  );
}

const Cost = ({ drawing, text }: { drawing: ReactNode; text: string }) => (
  <View style={rowStyles.row}>
    {drawing}
    <View style={rowStyles.text}>
      <Paragraph>{text}</Paragraph>
    </View>
  </View>
);

const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  text: { flex: 1 },
});

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    content: {
      flexGrow: 1,
      justifyContent: 'space-between',
      gap: spacing.xl,
      padding: spacing.l,
      paddingBottom: getPageBottomPadding(insets.bottom),
    },
    block: { gap: spacing.m },
    footer: { alignItems: 'center', gap: spacing.m },
    text: { color: commonColor[colorScheme].text.secondary },
    remove: { color: commonColor.light.error.primary },
  });
