import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { ChooseTopicsSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { spacing } from '@/theme/spacing';

import { getPageBottomPadding } from '../buttons/page-paddings';
import { Entrance } from '../entrance';
import { useStyles } from '../use-styles';
import { TOPICS_BY_CATEGORY, TOPICS_CATEGORIES, TOPICS_RECORD } from './content/topics';
import { CorvanePromptBubble } from './corvane-prompt-bubble';
import { SelectableTopicNew } from './selectable-topic-new';
import { toggleTopic } from './topic-selection';

type OnboardingChooseTopicsStepProps = {
  /** What was chosen before the app was started anew. */
  initialTopics?: string[];
  /** Told everything that is chosen, in the order in which it was. */
  setTopics: (topics: { id: number; name: string }[]) => void;
  /** Who asks. */
  icon?: ReactElement;
  /** Of `toggleTopic`. */
  repeatsTopics?: boolean;
};

const { title, subtitleV2 } = PAGES_STRINGS['bv.SetupWithLikesPage'].chooseTopics;

/** Every topic under its category. */
export function OnboardingChooseTopicsStep({
  initialTopics = [],
  setTopics,
  icon = <ChooseTopicsSvg />,
  repeatsTopics,
}: OnboardingChooseTopicsStepProps) {
  const { styles } = useStyles(createStyleSheet);
  const [selectedTopicIds, setSelectedTopicIds] = useState(initialTopics);

  function press(pressedId: string) {
    const selected = toggleTopic(selectedTopicIds, pressedId, { repeatsTopics });
    setTopics(selected.map((name, id) => ({ id, name })));
    setSelectedTopicIds(selected);
  }
  const getChipProps = (id: string) => ({ topic: id, isSelected: selectedTopicIds.includes(id), onPress: press });

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <View style={styles.prompt}>
        <CorvanePromptBubble icon={icon} title={title} subtitle={subtitleV2} />
      </View>
      <Entrance from={{ opacity: 0, translateY: -25 }}>
        {TOPICS_CATEGORIES.map((category, index) => (
          <View key={category} role="group" aria-label={TOPICS_RECORD[category].name} style={styles.category}>
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.title}>
              <SelectableTopicNew
                isCategory
                title={`${index + 1}. ${TOPICS_RECORD[category].name}`}
                {...getChipProps(category)}
              />
            </ScrollView>
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.topics}>
              {TOPICS_BY_CATEGORY[category].map((topic) => (
                <SelectableTopicNew key={topic} title={TOPICS_RECORD[topic].name} {...getChipProps(topic)} />
              ))}
            </ScrollView>
          </View>
        ))}
      </Entrance>
    </ScrollView>
  );
}

const createStyleSheet = (_: unknown, insets: EdgeInsets) =>
  StyleSheet.create({
    // Two buttons lie over the foot of the list.
    content: { paddingBottom: getPageBottomPadding(insets.bottom) + 100 },
    prompt: { paddingHorizontal: spacing.xl },
    category: { marginTop: spacing.l },
    title: { paddingHorizontal: spacing.l },
    topics: { gap: 6, marginLeft: spacing.l, paddingHorizontal: spacing.m, paddingBottom: spacing.s },
  });
