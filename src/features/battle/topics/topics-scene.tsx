/*
 * Shows the choice of battle topics inside a sign-in gate. Topics joins the fixed list of topics
 * with the wins of each and with a press that passes the choice to the battle scene's context,
 * then hands the result to TopicCards.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { RadialRaysSvg } from '@/artwork/drawings';
import { BOTTOM_BAR_HEIGHT, screenWidth } from '@/foundation/constants';
import { BATTLE_SCENE_GRADIENT_COLORS } from '@/scenes/battle/topics/battle-palette';
import { BATTLE_TOPICS } from '@/scenes/battle/topics/battle-topics';
import { getBattleHeaderImageSource } from '@/scenes/battle/topics/topic-pictures';
import { useTopicWins } from '@/scenes/battle/topics/use-topic-wins';
import type { ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

import { SignInGate } from '../../sign-in/sign-in-gate';
import { useBattleSceneContext } from '../battle-scene-context';
import { getTabBarHeight } from '../tab-bar-height';
import { TopicCards } from './topic-cards';

/** Battles are for readers with an account. */
export const TopicsScene = ({ isTabFocused }: { isTabFocused: boolean }) => (
  <SignInGate isTabFocused={isTabFocused}>
    <Topics />
  </SignInGate>
);

function Topics() {
  const { styles, screenHeight } = useStyles(createStyleSheet);
  const { selectTopic } = useBattleSceneContext();
  const { getTopicWins } = useTopicWins();
  // The spread comes first so that the fields set here win over those of the same name in a topic.
  const topics = BATTLE_TOPICS.map((topic) => ({
    ...topic,
    topicId: topic.id,
    topicWinsCount: getTopicWins(topic.id),
    onPress: () => selectTopic(topic.id),
  }));
  // Later layers lie over earlier ones: the gradient, the rays, then the header and the cards.
  // Sizes follow the screen: at a height of 800 a card gets 172.
  return (
    <View style={styles.scene}>
      <LinearGradient colors={BATTLE_SCENE_GRADIENT_COLORS} style={styles.background} />
      <View style={styles.rays}>
        <RadialRaysSvg width={screenWidth} height={screenHeight} />
      </View>
      <ImageWrapper source={getBattleHeaderImageSource(null)} contentFit="contain" style={styles.header} />
      <View style={styles.cards}>
        <TopicCards cardSize={0.215 * screenHeight} topics={topics} />
      </View>
    </View>
  );
}

/**
 * The outer call takes the scheme and the insets, the inner one the height. In the background,
 * bottom must follow the spread, which would otherwise set it to 0. The cards' lower margin is the
 * full height of the tab bar, insets included, to keep the last row above it.
 */
const createStyleSheet = (_colorScheme: ColorScheme, insets: EdgeInsets) => (screenHeight: number) =>
  StyleSheet.create({
    scene: { flex: 1, overflow: 'hidden' },
    background: { ...StyleSheet.absoluteFill, bottom: BOTTOM_BAR_HEIGHT },
    rays: {
      position: 'absolute',
      top: -0.32 * screenHeight,
      opacity: 0.2,
      transform: [{ scale: 3.5 }],
      pointerEvents: 'none',
    },
    header: {
      width: 0.85 * screenWidth,
      height: 0.6 * screenWidth,
      flexShrink: 1, // on short screens
      marginTop: 48,
      alignSelf: 'center',
      transform: [{ scale: 1.2 }],
    },
    cards: { marginHorizontal: spacing.xl, marginBottom: getTabBarHeight(insets) },
  });
