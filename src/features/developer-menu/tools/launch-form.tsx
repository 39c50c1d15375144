/*
 * Gives the launch pages of the developer menu a common form: a heading, the page's own fields, a
 * button and a warning below it. The form keeps no values; each page holds its texts in state and
 * acts on them in `onGo`. A numeric field and a lenient number reader complete the set.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { PageName } from '@/foundation/page-names';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { typography } from '@/theme/typography';
import { PrimaryButton, type PrimaryButtonState } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { TextField, type TextFieldProps } from '@/ui/text-field';
import { useStyles } from '@/ui/use-styles';

import { DeveloperPage } from '../kit/developer-page';

type LaunchFormProps = {
  pageName: PageName;
  heading: string;
  children: ReactNode;
  warning: string;
  onGo: () => void;
  /**
   * Left out by pages that check their input on press; a page that must block the button or show
   * progress passes it.
   */
  state?: PrimaryButtonState;
};

/** Asks for what a page needs, and opens it. */
export function LaunchForm({ pageName, heading, children, warning, onGo, state }: LaunchFormProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <DeveloperPage pageName={pageName} contentStyle={styles.page}>
      <CorvaneText role="heading" style={styles.heading}>
        {heading}
      </CorvaneText>
      {children}
      <PrimaryButton text="Go" state={state} onPress={onGo} />
      <CorvaneText type="subtext-14-semi-bold" style={styles.warning}>
        {warning}
      </CorvaneText>
    </DeveloperPage>
  );
}

/** For an id. It takes any text, so that a wrong one can be tried. */
export function NumberField(
  props: Pick<TextFieldProps, 'label' | 'placeholder' | 'value' | 'onChangeText' | 'autoFocus'>,
) {
  // The picked props don't include `style`, so typed callers can't replace the input style by way
  // of the spread.
  const { styles } = useStyles(createStyleSheet);
  return <TextField style={styles.input} {...props} />;
}

/** The whole number that a text begins with. */
export function readNumber(text: string) {
  // Parsing skips leading spaces and stops at the first character that doesn't fit: "12a" gives 12
  // and " 40" gives 40, while "a12" and "" give undefined. "0" gives 0, so callers must compare
  // with undefined rather than test for truth.
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? undefined : number;
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  // In the heading style the colour follows the spread typography, so it wins over a colour from
  // there.
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    page: { gap: spacing.l, paddingHorizontal: spacing.l },
    heading: { ...typography['heading-23-semi-bold'], color: text.primary },
    input: { ...typography['heading-19-regular'], minHeight: 45 },
    warning: { color: text.secondary },
  });
};
