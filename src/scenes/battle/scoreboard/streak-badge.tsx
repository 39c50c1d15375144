import { useEffect, useState } from 'react';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { COMMON_STRINGS } from '@/texts/common-strings';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { createStyleSheet } from './scoreboard-layout';

const SHOWN_MS = 2000;
const FADE_MS = 300;

/** Praises each right answer of a streak for a moment. */
export function StreakBadge({ streak }: { streak: number }) {
  const { styles } = useStyles(createStyleSheet);
  const [seenStreak, setSeenStreak] = useState(0);
  useEffect(() => {
    const timer = setTimeout(() => setSeenStreak(streak), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [streak]);
  if (streak === seenStreak) return null;

  return (
    <Animated.View
      entering={FadeIn.duration(FADE_MS)}
      exiting={FadeOut.duration(FADE_MS)}
      style={styles.streakContainer}
    >
      <CorvaneText type="heading-16-extra-bold" numberOfLines={1} style={styles.streakText}>
        {`${streak} ${COMMON_STRINGS.bossBattle.inARow}`}
      </CorvaneText>
    </Animated.View>
  );
}
