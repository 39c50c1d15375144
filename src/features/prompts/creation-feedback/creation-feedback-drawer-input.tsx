import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { overlayController } from '@/foundation/controller-slots';
import { FeedbackOrigin } from '@/foundation/enumerations';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { CREATION_FEEDBACK_DRAWER_STRINGS } from '@/texts/pages/feedback';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { corvaneTypography } from '@/theme/corvane-typography';
import { borderRadius, spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { useComponentByContextType } from '@/ui/scroll/use-component-by-context-type';
import { useStyles } from '@/ui/use-styles';

import type { CreationFeedbackType } from './creation-feedback-types-list';

/** Where the drawer was opened. A highlight counts only if it was opened there. */
export type FeedbackContext = { origin?: FeedbackOrigin; highlightId?: string; highlightTitle?: string };

type CreationFeedbackDrawerInputProps = FeedbackContext & {
  feedbackType: CreationFeedbackType;
  closeDrawer: () => void;
};

const { placeholder, submitButtonTitle, successMessage } = CREATION_FEEDBACK_DRAWER_STRINGS;

export function CreationFeedbackDrawerInput({
  feedbackType,
  closeDrawer,
  ...context
}: CreationFeedbackDrawerInputProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { TextInputComponent } = useComponentByContextType({ type: 'sheet' });
  const [text, setText] = useState('');
  const isBlank = text.trim() === '';

  function send() {
    if (isBlank) return;
    const properties = { type: feedbackType, text, ...describeContext(context) };
    Analytics.logEvent(Events.creation.sendFeedbackCreation, properties, ['amplitude']);
    overlayController?.showToast({ type: 'success-toast', successText: successMessage });
    closeDrawer();
  }
  return (
    <View style={styles.container}>
      <TextInputComponent
        multiline
        allowFontScaling={false} // its type style has grown already
        returnKeyType="done"
        submitBehavior="submit"
        accessibilityLabel={placeholder[feedbackType]}
        placeholder={placeholder[feedbackType]}
        placeholderTextColor={commonColor[colorScheme].text.secondary}
        value={text}
        onChangeText={setText}
        onSubmitEditing={send}
        style={styles.input}
      />
      <PrimaryButton
        text={submitButtonTitle[feedbackType]}
        state={isBlank ? 'disabled' : 'enabled'}
        containerStyle={styles.button}
        onPress={send}
      />
    </View>
  );
}

function describeContext({ origin, highlightId, highlightTitle }: FeedbackContext) {
  if (!origin) return {};
  const isAboutHighlight = origin === FeedbackOrigin.Highlights && highlightId && highlightTitle;
  return isAboutHighlight ? { origin, highlightId, highlightTitle } : { origin };
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    button: { paddingHorizontal: 0 }, // a small screen has no room to spare
    container: { minHeight: 350, gap: spacing.xl },
    input: {
      ...corvaneTypography['body-16-regular'],
      height: 128,
      padding: spacing.s,
      borderRadius: borderRadius.small,
      textAlignVertical: 'top',
      color: text.primary,
      backgroundColor: surfaces.top,
    },
  });
};
