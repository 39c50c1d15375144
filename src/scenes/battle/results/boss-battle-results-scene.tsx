import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { CloseThickSvg, RadialRaysSvg } from '@/artwork/drawings';
import { screenHeight, screenWidth } from '@/foundation/constants';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { PAGE_TOP_PADDING } from '@/ui/buttons/page-paddings';
import { IS_SMALL_DEVICE } from '@/ui/is-small-device';
import { UnderSheets } from '@/ui/sheet/under-sheets';

import { BossBattleQuizReviewBottomSheet } from '../review/boss-battle-quiz-review-bottom-sheet';
import { BATTLE_SCENE_GRADIENT_COLORS } from '../topics/battle-palette';
import { BattleResultContent } from './battle-result-content';
import { BattleResultsFooter } from './battle-results-footer';
import { BattleRiveBanner, ResultAnimation } from './battle-rive-banner';
import { BossBattleScoreBreakdown } from './boss-battle-score-breakdown';
import {
  type BossBattleResultsSceneProps,
  RESULT_FADE_IN_MS,
  useBossBattleResultsScene,
} from './use-boss-battle-results-scene';

/** The end of any battle. It is dark green in all colour schemes. */
export function BossBattleResultsScene(props: BossBattleResultsSceneProps) {
  const { story } = props.storyData;
  const { bossBattleResults, bossBattleQuizzes } = props.bossBattleData;
  const { isFromBattleScene = false, selectedTopic, battleData } = props.multiplayerData ?? {};
  const result = useBossBattleResultsScene(props);
  const { isBossBattleWon } = result;

  return (
    <UnderSheets
      sheets={
        result.shouldRenderQuizReviewSheet && (
          <BossBattleQuizReviewBottomSheet
            bottomSheetRef={result.bottomSheetRef}
            quizReviewItems={bossBattleResults.quizzes}
            bossBattleQuizzes={bossBattleQuizzes}
            story={story}
          />
        )
      }
      style={styles.scene}
    >
      <LinearGradient colors={BATTLE_SCENE_GRADIENT_COLORS} style={StyleSheet.absoluteFill} />
      {isFromBattleScene && (
        <View style={styles.rays}>
          <RadialRaysSvg width={screenWidth} height={screenHeight} />
        </View>
      )}
      <Animated.View entering={FadeIn.duration(RESULT_FADE_IN_MS)} style={styles.content}>
        {isFromBattleScene ? (
          <BattleRiveBanner {...{ isBossBattleWon, selectedTopic }} />
        ) : (
          <ResultAnimation
            name={isBossBattleWon ? 'boss-battle-win-04' : 'boss-battle-lose-03'}
            width={screenWidth - 80}
          />
        )}
        <BattleResultContent {...result} isFromBattleScene={isFromBattleScene} />
        <BossBattleScoreBreakdown {...{ bossBattleResults, story, isFromBattleScene, battleData }} />
      </Animated.View>
      <BattleResultsFooter {...result} isFromBattleScene={isFromBattleScene} />
      <IconButton accessibilityLabel={ACTIONS_STRINGS.close} onPress={result.onClosePageOverride} style={styles.close}>
        <CloseThickSvg width={24} height={24} stroke={commonColor.dark.text.primary} />
      </IconButton>
    </UnderSheets>
  );
}

const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden' },
  rays: { position: 'absolute', top: -0.28 * screenHeight, opacity: 0.2, transform: [{ scale: 4 }] },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
    paddingTop: PAGE_TOP_PADDING + (IS_SMALL_DEVICE ? spacing.s : spacing.xxl),
    paddingBottom: IS_SMALL_DEVICE ? 36 : 72,
  },
  close: { position: 'absolute', top: 60, right: spacing.xxl },
});
