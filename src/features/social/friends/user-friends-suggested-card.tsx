import { StyleSheet, View } from 'react-native';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

const { suggestedCard } = PAGES_STRINGS['bv.UserFriendsPage'];

export function UserFriendsSuggestedCard({ onPress }: { onPress?: () => void }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.card}>
      <PressableScale
        disabled={!onPress}
        onPress={onPress}
        delayOnPressIn={150}
        delayOnPressOut={200}
        style={styles.row}
      >
        <CorvaneText type="heading-32-regular" aria-hidden>
          🎩
        </CorvaneText>
        <View style={styles.texts}>
          <CorvaneText type="subtext-14-semi-bold" style={styles.text}>
            {suggestedCard.seeSuggested}
          </CorvaneText>
          <CorvaneText type="subtext-14-regular" style={styles.text}>
            {suggestedCard.description}
          </CorvaneText>
        </View>
      </PressableScale>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    card: { borderRadius: borderRadius.medium, backgroundColor: surfaces.top },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
    texts: { flex: 1 },
    text: { color: text.primary },
  });
};
