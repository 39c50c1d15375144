import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { GamifiedPrimaryButton, GradientVariant } from '@/scenes/shared/gamified-primary-button';

const { retryBattle, reviewAnswers } = PAGES_STRINGS['bv.StoryPage'].bossBattle;

type BattleResultsFooterProps = {
  isBossBattleWon: boolean;
  isFromBattleScene: boolean;
  onMoveToNexSceneOverride: () => void;
  onRetryBattlePress: () => void;
  onSeeQuizReviewPress: () => void;
};

export function BattleResultsFooter(props: BattleResultsFooterProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.footer}>
      <MainButton {...props} />
      <PressableScale onPress={props.onSeeQuizReviewPress} style={styles.review}>
        <CorvaneText type="heading-18-extra-bold" style={styles.reviewText}>
          {reviewAnswers}
        </CorvaneText>
      </PressableScale>
    </View>
  );
}

function MainButton({
  isBossBattleWon,
  isFromBattleScene,
  onMoveToNexSceneOverride,
  onRetryBattlePress,
}: BattleResultsFooterProps) {
  if (isFromBattleScene) {
    return (
      <PrimaryButton
        colorScheme="dark"
        textType="heading-20-extra-bold"
        text={isBossBattleWon ? COMMON_STRINGS.playAgain : COMMON_STRINGS.tryAgain}
        onPress={onMoveToNexSceneOverride}
      />
    );
  }
  return isBossBattleWon ? (
    <PrimaryButton text={COMMON_STRINGS.continue} onPress={onMoveToNexSceneOverride} />
  ) : (
    <GamifiedPrimaryButton
      text={retryBattle}
      gradientVariant={GradientVariant.BOSS_BATTLE_RESULTS}
      useColorScheme={false}
      onPress={onRetryBattlePress}
    />
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    footer: { alignItems: 'center', gap: spacing.xs, paddingBottom: bottom + spacing.xl },
    review: { padding: spacing.xxs },
    reviewText: { textAlign: 'center', color: commonColor.dark.text.primary },
  });
