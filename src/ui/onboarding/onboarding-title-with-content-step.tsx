import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { getPageBottomPaddingAndButtonHeight } from '../buttons/page-paddings';
import { SecondaryButton } from '../buttons/secondary-button';
import { IS_SMALL_DEVICE } from '../is-small-device';
import { useStyles } from '../use-styles';
import { CorvanePromptBubble, type CorvanePromptBubbleProps } from './corvane-prompt-bubble';

type OnboardingTitleWithContentStepProps = CorvanePromptBubbleProps & {
  content: ReactNode;
  contentAlign: 'flex-start' | 'center';
  /** Offers to answer nothing. */
  onSkipPress?: () => void;
  /** The room for a footer that lies over the step: as much as a single button takes, unless another is given. */
  footerHeight?: number;
};

/** A bubble over what it speaks of. Where both don't fit, they scroll. */
export function OnboardingTitleWithContentStep({
  content,
  contentAlign,
  onSkipPress,
  footerHeight,
  ...bubbleProps
}: OnboardingTitleWithContentStepProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <ScrollView
      tabIndex={0} // or a keyboard couldn't scroll a step without answers
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.scrolled, footerHeight !== undefined && { paddingBottom: footerHeight }]}
    >
      <View style={styles.bubble}>
        <CorvanePromptBubble {...bubbleProps} />
      </View>
      <View style={[styles.content, { justifyContent: contentAlign }]}>{content}</View>
      {onSkipPress && (
        <SecondaryButton
          text={PAGES_STRINGS['bv.SetupWithLikesPage'].notSure}
          textType="body-16-regular"
          textStyle={styles.skip}
          onPress={() => {
            onSkipPress();
            AppVibrations.triggerMediumVibration();
          }}
        />
      )}
    </ScrollView>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    scrolled: { flexGrow: 1, paddingBottom: getPageBottomPaddingAndButtonHeight(insets.bottom) + spacing.m },
    bubble: { paddingHorizontal: IS_SMALL_DEVICE ? spacing.m : spacing.xl },
    content: { flexGrow: 1, alignItems: 'center', width: '100%', paddingVertical: spacing.m },
    skip: { color: commonColor[colorScheme].text.secondary },
  });
