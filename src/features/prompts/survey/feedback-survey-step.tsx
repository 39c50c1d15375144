import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding, PRIMARY_BUTTON_HEIGHT } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { DRAWER_HORIZONTAL_PADDING } from '@/ui/sheet/drawer-layout';
import { DrawerTemplate } from '@/ui/templates/drawer/drawer-template';
import { useFocusOnAppear } from '@/ui/use-focus-on-appear';
import { useStyles } from '@/ui/use-styles';

import { SurveyOptionList } from './survey-option-list';

type FeedbackSurveyStepProps = HeaderProps & {
  options: string[];
  selectedOptions: string[];
  onToggleOption: (option: string) => void;
  buttonText: string;
  onButtonPress: () => void;
  /** The sheet has been closed. */
  onDismiss: () => void;
};

/** One question in its sheet. The next one takes its place there, and begins at its top. */
export function FeedbackSurveyStep({
  options,
  selectedOptions,
  onToggleOption,
  buttonText,
  onButtonPress,
  onDismiss,
  ...header
}: FeedbackSurveyStepProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <DrawerTemplate
      onCloseOverride={onDismiss}
      drawerContentDisabled={false}
      disableAdjustContentToHeight
      bottomSheetProps={{ enableDynamicSizing: true, backgroundStyle: styles.background }}
      footer={
        <View style={styles.footer}>
          <PrimaryButton
            text={buttonText}
            state={selectedOptions.length > 0 ? 'enabled' : 'disabled'}
            onPress={onButtonPress}
          />
        </View>
      }
    >
      <BottomSheetScrollView
        key={header.title}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Header {...header} />
        <SurveyOptionList options={options} selectedOptions={selectedOptions} onToggle={onToggleOption} />
      </BottomSheetScrollView>
    </DrawerTemplate>
  );
}

type HeaderProps = {
  title: string;
  subtitle: string;
  /** Beside the title. */
  rightComponent: ReactNode;
  /** The drawer itself has the focus then. */
  isFirst: boolean;
};

function Header({ title, subtitle, rightComponent, isFirst }: HeaderProps) {
  const { styles } = useStyles(createStyleSheet);
  const titleRef = useFocusOnAppear(!isFirst);
  return (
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
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { streak, surfaces, text } = commonColor[colorScheme];
  const footerPadding = { paddingTop: spacing.m, paddingBottom: getPageBottomPadding(insets.bottom) };
  return StyleSheet.create({
    background: { backgroundColor: surfaces.surface },
    content: {
      gap: spacing.xl,
      paddingHorizontal: DRAWER_HORIZONTAL_PADDING,
      paddingBottom: footerPadding.paddingTop + PRIMARY_BUTTON_HEIGHT + footerPadding.paddingBottom,
    },
    footer: { ...footerPadding, alignItems: 'center', backgroundColor: surfaces.surface },
    header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
    texts: { flex: 1, gap: spacing.xs },
    titleRow: { flexDirection: 'row', gap: spacing.xs, outlineStyle: 'solid', outlineWidth: 0 },
    accent: { width: 4, borderRadius: 2, backgroundColor: streak.active.primary },
    title: { flex: 1, color: text.primary },
    subtitle: { color: text.secondary },
  });
};
