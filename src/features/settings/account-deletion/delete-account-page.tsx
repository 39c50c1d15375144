import { toggleItem } from '@corvane/core-components/utilities/toggle-item';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { Brenvik404Dark, Brenvik404Light } from '@/artwork/drawings';
import { DeleteAccountReason } from '@/foundation/enumerations';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUserId } from '@/store/profile/profile-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { SettingsScreen } from '../settings-screen';
import { confirmAccountDeletion } from './confirm-account-deletion';
import { DeleteAccountReasonsCard } from './delete-account-reasons-card';

const TEXTS = PAGES_STRINGS['bv.DeleteAccountPage'];

/** Says what a deletion means and asks for the reason. */
export function DeleteAccountPage() {
  const { styles } = useStyles(createStyleSheet);
  const userId = useAppSelector(selectCurrentUserId);
  const [reasons, setReasons] = useState<DeleteAccountReason[]>([]);
  const [explanation, setExplanation] = useState('');
  const reason = getAllReasons(reasons, explanation);

  function toggleReason(toggled: DeleteAccountReason) {
    setReasons(toggleItem(reasons, toggled));
    if (toggled === DeleteAccountReason.SomethingElse) setExplanation('');
  }

  return (
    <SettingsScreen pageName="bv.DeleteAccountPage" title={TEXTS.title} contentStyle={styles.content}>
      <DeleteAccountHeader />
      <DeleteAccountParagraph title={TEXTS.firstParagraph.title} paragraph={TEXTS.firstParagraph.content} />
      <DeleteAccountParagraph title={TEXTS.secondParagraph.title} paragraph={TEXTS.secondParagraph.content} />
      <DeleteAccountReasonsCard
        reasons={reasons}
        onReasonPressed={toggleReason}
        explanation={explanation}
        setExplanation={setExplanation}
        isTextInputEnabled={reasons.includes(DeleteAccountReason.SomethingElse)}
      />
      <DeleteAccountFooter
        isButtonDisabled={!reason.trim()}
        onPress={() => confirmAccountDeletion({ userId, reason })}
      />
    </SettingsScreen>
  );
}

/** In the order in which they are offered. "Something else" speaks through its explanation only. */
const getAllReasons = (reasons: DeleteAccountReason[], explanation: string) =>
  Object.values(DeleteAccountReason)
    .filter((reason) => reason !== DeleteAccountReason.SomethingElse && reasons.includes(reason))
    .map((reason) => `${reason}, `)
    .join('') + explanation.trim();

function DeleteAccountHeader() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const Mascot = colorScheme === 'light' ? Brenvik404Light : Brenvik404Dark;
  return (
    <View style={styles.header}>
      <Mascot />
      <CorvaneText type="body-16-semi-bold" style={styles.headerText}>
        {TEXTS.headerText}
      </CorvaneText>
    </View>
  );
}

function DeleteAccountParagraph({ title, paragraph }: { title: string; paragraph: string }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View>
      <CorvaneText type="body-16-semi-bold" role="heading" style={styles.paragraphTitle}>
        {title}
      </CorvaneText>
      <CorvaneText style={styles.paragraph}>{paragraph}</CorvaneText>
    </View>
  );
}

function DeleteAccountFooter({ isButtonDisabled, onPress }: { isButtonDisabled: boolean; onPress: () => void }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <PrimaryButton
      text={TEXTS.readyText}
      widthType="auto"
      state={isButtonDisabled ? 'disabled' : 'enabled'}
      onPress={onPress}
      containerStyle={styles.button}
      disabledButtonStyle={styles.disabledButton}
      textStyle={isButtonDisabled ? styles.disabledButtonText : styles.buttonText}
    />
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    content: {
      gap: spacing.xl,
      padding: spacing.l,
      paddingBottom: getPageBottomPadding(insets.bottom) + spacing.l,
    },
    header: { alignItems: 'center', gap: spacing.m },
    headerText: { textAlign: 'center', color: text.primary },
    paragraphTitle: { textTransform: 'uppercase', color: text.disabled },
    paragraph: { color: text.primary },
    button: { borderRadius: borderRadius.large, backgroundColor: commonColor.light.error.primary },
    disabledButton: { backgroundColor: 'rgba(212, 76, 58, 0.4)' },
    buttonText: { color: commonColor.dark.text.primary },
    disabledButtonText: { color: 'rgba(255, 255, 255, 0.4)' },
  });
};
