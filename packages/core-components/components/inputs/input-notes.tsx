import { StyleSheet } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { useLegibleRed } from '../../hooks/use-theme';
import type { ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { CoreText } from '../core-text';
import { ErrorRegion } from './error-region';

export type InputNotesProps = { description?: string; hasError?: boolean; errorMessage?: string; theme?: ThemeName };

/** The lines under a field. The room for its error is always there, so nothing below moves. */
export function InputNotes({ description, hasError, errorMessage, theme }: InputNotesProps) {
  const { styles } = useStyles(createInputNotesStyles, theme);
  const legibleRed = useLegibleRed();
  const shownError = hasError && errorMessage ? errorMessage : undefined;
  return (
    <>
      {!!description && (
        <CoreText variant="body/14-regular" style={styles.description}>
          {description}
        </CoreText>
      )}
      <ErrorRegion message={shownError}>
        <CoreText variant="body/14-regular" style={[styles.error, legibleRed, { opacity: shownError ? 1 : 0 }]}>
          {shownError ?? ' '}
        </CoreText>
      </ErrorRegion>
    </>
  );
}

const createInputNotesStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    description: { marginTop: spacing['spacing-8'], color: colors.text.secondary },
    error: { marginTop: spacing['spacing-8'], color: colors.destructive.primary },
  });
