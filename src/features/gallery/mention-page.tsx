import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { MentionTextInput } from '@/ui/mentions/mention-text-input';
import { useHandleMentions } from '@/ui/mentions/use-handle-mentions';
import { useStyles } from '@/ui/use-styles';

/** Spans the screen, as the list of people beside the caret expects it. It finds people for signed-in readers only. */
export function MentionPage({ header }: { header: ReactNode }) {
  const { colorScheme } = useStyles();
  const [text, setText] = useState('See https://corvane.example with ');
  const { onMentionInputChange, MentionComponent } = useHandleMentions({ setText, value: text });
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {header}
        <View style={[styles.field, { borderColor: commonColor[colorScheme].text.disabled }]}>
          <MentionTextInput
            accessibilityLabel="Mention somebody"
            text={text}
            onChangeText={setText}
            onMentionInputChange={onMentionInputChange}
          />
        </View>
      </ScrollView>
      <MentionComponent />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing.m },
  field: { marginTop: spacing.m, padding: spacing.s, borderWidth: 1, borderRadius: spacing.s },
});
