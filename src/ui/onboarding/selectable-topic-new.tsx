import { StyleSheet } from 'react-native';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { shadowContainerDark, shadowContainerLight } from '../shadow-presets';
import { useStyles } from '../use-styles';
import { ChipTopic } from './chip-topic';
import { TOPIC_CARD_HEIGHT } from './content/topics';

type SelectableTopicNewProps = {
  /** The id of a topic or of a category. */
  topic: string;
  title: string;
  isSelected: boolean;
  isCategory?: boolean;
  onPress: (id: string) => void;
};

export function SelectableTopicNew({ topic, isSelected, isCategory = false, onPress, title }: SelectableTopicNewProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { surfaces, text, success } = commonColor[colorScheme];
  return (
    <ChipTopic
      topic={topic}
      title={title}
      isCategory={isCategory}
      state={isSelected ? 'active' : 'inactive'}
      activeColors={{ borderColor: success.primary, backgroundColor: success.primary, textColor: text.inverted }}
      inactiveColors={
        isCategory
          ? { borderColor: surfaces.surface, backgroundColor: surfaces.top, textColor: text.primary }
          : { borderColor: surfaces.underground, backgroundColor: surfaces.surface, textColor: text.secondary }
      }
      containerStyle={isCategory ? styles.category : styles.topic}
      onPress={() => {
        AppVibrations.triggerLightVibration();
        onPress(topic);
      }}
    />
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    category: {
      marginBottom: spacing.m,
      borderRadius: TOPIC_CARD_HEIGHT / 2,
      ...(colorScheme === 'light' ? shadowContainerLight : shadowContainerDark),
    },
    topic: { flexDirection: 'row', alignItems: 'center', height: TOPIC_CARD_HEIGHT },
  });
