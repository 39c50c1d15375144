import { StyleSheet, View } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

type SceneStandInProps = { title: string; actions: Record<string, () => void> };

/** Stand-in: takes the place of a scene that isn't built yet, so that the story goes on. */
export function SceneStandIn({ title, actions }: SceneStandInProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.scene}>
      <CorvaneText type="subtext-14-allcaps" style={styles.note}>
        Not built yet
      </CorvaneText>
      <CorvaneText type="heading-24-semi-bold" role="heading" style={styles.title}>
        {title}
      </CorvaneText>
      {Object.entries(actions).map(([text, onPress]) => (
        <PrimaryButton key={text} text={text} onPress={onPress} />
      ))}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    scene: {
      flex: 1,
      justifyContent: 'center',
      alignItems: 'center',
      gap: spacing.m,
      backgroundColor: surfaces.background,
    },
    note: { color: text.secondary },
    title: { color: text.primary },
  });
};
