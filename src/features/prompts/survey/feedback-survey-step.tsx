import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { DRAWER_HORIZONTAL_PADDING } from '@/ui/sheet/drawer-layout';
import { useFocusOnAppear } from '@/ui/use-focus-on-appear';
import { useStyles } from '@/ui/use-styles';

import { SurveyOptionList } from './survey-option-list';

type FeedbackSurveyStepProps = {
  title: string;
  subtitle: string;
  /** Beside the title. */
  rightComponent: ReactNode;
  options: string[];
  selectedOptions: string[];
  onToggleOption: (option: string) => void;
  buttonText: string;
  onButtonPress: () => void;
  /** The drawer itself has the focus then. */
  isFirst: boolean;
};

export function FeedbackSurveyStep({
  title,
  subtitle,
  rightComponent,
  options,
  selectedOptions,
  onToggleOption,
  buttonText,
  onButtonPress,
  isFirst,
}: FeedbackSurveyStepProps) {
  const { styles } = useStyles(createStyleSheet);
  const titleRef = useFocusOnAppear(!isFirst);
  return (
    <View style={styles.step}>
      <View style={styles.header}>
        <View style={styles.texts}>
          <View ref={titleRef} tabIndex={-1} style={styles.titleRow}>
            <View style={styles.accent} />
            <DialogTitle type="heading-24-semi-bold" style={styles.title}>
              {title}
            </DialogTitle>
          </View>
          <CorvaneText type="heading-16-semi-bold" style={styles.subtitle}>
            {subtitle}
          </CorvaneText>
        </View>
        {rightComponent}
      </View>
      <SurveyOptionList options={options} selectedOptions={selectedOptions} onToggle={onToggleOption} />
      <PrimaryButton
        text={buttonText}
        state={selectedOptions.length > 0 ? 'enabled' : 'disabled'}
        onPress={onButtonPress}
      />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { streak, text } = commonColor[colorScheme];
  return StyleSheet.create({
    step: {
      gap: spacing.xl,
      paddingHorizontal: DRAWER_HORIZONTAL_PADDING,
      paddingBottom: getPageBottomPadding(insets.bottom),
    },
    header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
    texts: { flex: 1, gap: spacing.xs },
    titleRow: { flexDirection: 'row', gap: spacing.xs, outlineStyle: 'solid', outlineWidth: 0 },
    accent: { width: 4, borderRadius: 2, backgroundColor: streak.active.primary },
    title: { flex: 1, color: text.primary },
    subtitle: { color: text.secondary },
  });
};
