import { StyleSheet } from 'react-native';

import type { StyleContext } from '../../hooks/use-styles';
import { spacing } from '../../tokens/spacing';

export const createCodeVerificationSceneStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    content: { gap: spacing['spacing-16'], paddingBottom: spacing['spacing-24'] },
    descriptionBox: { minHeight: 24, flexShrink: 0 },
    description: { textAlign: 'left', color: colors.text.primary },
    bold: { fontFamily: 'Lexend-Bold' },
    resendRow: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-start', alignItems: 'center' },
    resendQuestion: { color: colors.text.secondary },
    resendLink: { color: colors.cta.primary },
    resendWait: { color: colors.text.disabled },
  });
