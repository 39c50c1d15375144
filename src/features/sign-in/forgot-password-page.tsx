import { dismissKeyboard } from '@corvane/platform/keyboard';
import { useLiveMessage } from '@corvane/platform/use-live-message';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { sendForgotPasswordEmail } from '@/api/user-calls';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { validateEmail } from '@/foundation/texts/validators';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { ScreenTemplate } from '@/ui/screen-template';
import { TextField } from '@/ui/text-field';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

const { header, content } = PAGES_STRINGS['bv.ForgotPasswordPage'];

/** Has a link to a new password sent. It never tells whether there is an account. */
export function ForgotPasswordPage() {
  const { styles } = useStyles(createStyleSheet);
  const { closePage } = useClosePage();
  const [isSent, setIsSent] = useState(false);

  function close() {
    dismissKeyboard();
    closePage();
  }
  return (
    <ScreenTemplate
      testID="bv.ForgotPasswordPage"
      topbarProps={{ type: 'background-straight', title: header.title, onClose: close }}
    >
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.content}
      >
        {isSent ? (
          <Instructions isAnswer title={content.instructions.title} text={content.instructions.subtitle1} />
        ) : (
          <>
            <Instructions title={content.mainScreen.title} text={content.mainScreen.subTitle} />
            <RequestForm onSent={() => setIsSent(true)} />
          </>
        )}
      </ScrollView>
    </ScreenTemplate>
  );
}

function Instructions({ title, text, isAnswer = false }: { title: string; text: string; isAnswer?: boolean }) {
  const { styles } = useStyles(createStyleSheet);
  const live = useLiveMessage(isAnswer ? `${title}. ${text}` : undefined, 'status');
  return (
    <View {...live} style={styles.instructions}>
      <CorvaneText type="heading-24-semi-bold" role="heading" style={styles.title}>
        {title}
      </CorvaneText>
      <CorvaneText type="heading-16-regular" style={styles.text}>
        {text}
      </CorvaneText>
    </View>
  );
}

function RequestForm({ onSent }: { onSent: () => void }) {
  const [email, setEmail] = useState('');
  const [error, setError] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);

  async function onPressResetPassword() {
    if (!validateEmail(email)) return setError(content.mainScreen.badFormat);
    setIsLoading(true);
    Analytics.logEvent(Events.configuration.resetPasswordRequest, { email }, ['amplitude']);
    try {
      await sendForgotPasswordEmail(encodeURIComponent(email));
      onSent();
    } catch {
      setError(content.mainScreen.error);
      setIsLoading(false);
    }
  }
  return (
    <>
      <TextField
        placeholder={content.mainScreen.email}
        value={email}
        error={error}
        errorType="subtext-12-regular"
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        keyboardType="email-address"
        returnKeyType="done"
        onChangeText={setEmail}
        onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && setError(undefined)}
      />
      <PrimaryButton
        text={content.mainScreen.button}
        widthType="auto"
        state={isLoading ? 'loading' : 'enabled'}
        onPress={onPressResetPassword}
      />
    </>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    content: {
      gap: spacing.xl,
      paddingTop: spacing.xxxl,
      paddingHorizontal: spacing.xl,
      paddingBottom: getPageBottomPadding(insets.bottom),
    },
    instructions: { gap: spacing.s },
    title: { color: text.primary },
    text: { color: text.secondary },
  });
};
