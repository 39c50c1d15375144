/*
 * Shows the app's chip in its variants, one below the other, for comparison by eye. The variants
 * are plain prop objects that a single map turns into chips, and only the last one reacts to a
 * press. The topic drawing used inside the chips is exported for other screens as well.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HashtagSvg } from '@/artwork/drawings';
import { allColors } from '@/theme/all-colors';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneChip, type CorvaneChipProps } from '@/ui/corvane-chip';
import { TOPICS_RECORD } from '@/ui/onboarding/content/topics';
import { useStyles } from '@/ui/use-styles';

export function DeveloperMenuChipComponents() {
  const { colorScheme } = useStyles();
  // Belongs to the Pressable sample alone.
  const [isActive, setIsActive] = useState(false);
  const { surfaces, text } = commonColor[colorScheme];
  // One element serves several chips; React allows this because an element is only a description.
  const topic = <TopicIllustration topicName="sports" size={24} />;
  // Titles double as keys and must differ. The undefined weight of the first sample is deliberate
  // input: spread after the default, it replaces semi-bold, whereas a sample that leaves the prop
  // out keeps it.
  const samples: CorvaneChipProps[] = [
    { title: 'Simple Chip', titleWeight: undefined },
    { title: 'Semi Bold Chip' },
    { title: 'NoBackground', disableBackground: true },
    { title: 'Simple Add', rightDetailType: 'add' },
    { title: 'Simple Check', rightDetailType: 'check' },
    { title: 'Simple Dropdown', rightDetailType: 'dropdown' },
    { title: 'Simple Remove', rightDetailType: 'remove' },
    { title: 'Simple More', rightDetailType: 'see-more' },
    { title: 'Simple Numeric', rightDetailType: 'numeric', detailNumber: 20 },
    { title: 'Simple Left', leftComponent: topic },
    { title: 'Simple Both', rightDetailType: 'add', leftComponent: topic },
    { title: 'Topic', rightDetailType: 'numeric', detailNumber: 20, leftComponent: topic },
    {
      title: 'Pressable',
      rightDetailType: 'numeric',
      detailNumber: 20,
      leftComponent: topic,
      state: isActive ? 'active' : 'inactive',
      activeColors: {
        borderColor: commonColor.light.warning.primary,
        backgroundColor: allColors.honeyOrange[colorScheme === 'light' ? 50 : 800],
        textColor: text.primary,
      },
      inactiveColors: { borderColor: surfaces.surface, backgroundColor: surfaces.surface, textColor: text.primary },
      // The samples are rebuilt on each render, so the handler sees the current state and flips
      // it. Active, the chip has honeyOrange 50 behind it in the light scheme and 800 otherwise.
      onPress: () => setIsActive(!isActive),
    },
  ];
  // The spread must follow titleWeight, or no sample could change the weight.
  return (
    <View style={styles.chips}>
      {samples.map((sample) => (
        <CorvaneChip key={sample.title} titleWeight="semi-bold" {...sample} />
      ))}
    </View>
  );
}

/** A topic without a drawing of its own gets a hash. */
export function TopicIllustration({ topicName, size = 120 }: { topicName: string; size?: number }) {
  const { colorScheme } = useStyles();
  // Checks own keys only, so a name such as "constructor", which every plain object inherits, is
  // not taken for a topic.
  const topic = Object.hasOwn(TOPICS_RECORD, topicName)
    ? TOPICS_RECORD[topicName as keyof typeof TOPICS_RECORD]
    : undefined;
  // Size sets both width and height, 120 unless given; the chips ask for 24.
  if (topic) return <topic.Illustration width={size} height={size} />;
  return <HashtagSvg width={size} height={size} fill={commonColor[colorScheme].text.primary} />;
}

/**
 * The start alignment keeps each chip as wide as its content instead of stretching it across the
 * column.
 */
const styles = StyleSheet.create({
  chips: { gap: spacing.m, alignItems: 'flex-start', marginTop: spacing.m, marginHorizontal: 32 },
});
